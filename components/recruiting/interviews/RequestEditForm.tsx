/*
 * Edits an interview request whose working copy, plan, is held by the caller; each change goes up
 * through onChange as a part of the plan. On submit the dates are checked in two steps, blanks
 * first and then dateFault, and a refusal ends the submit before anything is sent. Only then does
 * the update run, with the form marked busy, and the form closes if it went through.
 */
import { Save } from 'lucide-react';
import { useForm } from '@/components/core/useForm';
import { Button } from '@/components/ui/Button';
import { Caption } from '@/components/ui/Caption';
import { CloseButton } from '@/components/ui/CloseButton';
import { TextField } from '@/components/ui/fields/TextField';
import { takeFocus } from '@/components/ui/takeFocus';
import { tx } from '@/i18n/tx';
import type { Application } from '@/services/applications/application';
import { moveAsCompany } from '@/services/applications/companyMoves';
import type { InterviewPlan } from '@/services/applications/interviewPlan';
import { updateRequest } from '@/services/applications/interviewRequest';
import { tellOutcome } from '../tellOutcome';
import { InterviewDates } from './InterviewDates';
import { dateFault } from './planFaults';

type RequestEditFormProps = {
  application: Application;
  /** The request as it was when the form opened. */
  before: InterviewPlan;
  /**
   * The edited state. It is kept apart from before because updateRequest is given both.
   */
  plan: InterviewPlan;
  onChange: (part: Partial<InterviewPlan>) => void;
  onClose: () => void;
};

/** Changes a request that the seafarer has not answered yet. */
export function RequestEditForm({ application, before, plan, onChange, onClose }: RequestEditFormProps) {
  const form = useForm(plan, onChange);

  // Handed to form.submit, so pressing Enter in a field and pressing the button take the same
  // path.
  const updateInterviewDetails = async () => {
    // Collects the place of each blank date as a field name: ['15.06.2026 14:00', ' '] gives
    // ['dates.1']. A blank is refused here and not silently dropped, so the user either fills the
    // field or removes it.
    const empty = plan.dates.flatMap((date, at) => (date.trim() ? [] : [`dates.${at}` as const]));
    if (empty.length > 0)
      return form.refuse({
        box: tx('Lütfen tüm alternatif tarih alanlarını doldurun veya boş olanları kaldırın.'),
        fields: empty,
      });
    // Reached only when no date is blank, so what dateFault names in its message is text that the
    // user can recognise.
    const fault = dateFault(plan);
    if (fault) return form.refuse(fault);
    await form.run(async () => {
      // The text returned inside is the success message. It is reached only after moveAsCompany
      // has resolved; a rejection skips it and is left to tellOutcome.
      const hasServed = await tellOutcome(async () => {
        await moveAsCompany(application, [updateRequest(plan, before)]);
        return tx('Görüşme talebi başarıyla güncellendi!');
      });
      // Without a truthy outcome the form stays open, and what was typed is still in plan for
      // another try.
      if (hasServed) onClose();
    });
  };

  return (
    <form
      ref={takeFocus}
      tabIndex={-1}
      noValidate
      className="space-y-4 outline-none"
      onSubmit={form.submit(updateInterviewDetails)}
    >
      <header className="flex items-center justify-between gap-3">
        <h4 className="font-semibold text-body">{tx('📝 Talebi Güncelle')}</h4>
        <CloseButton className="-mr-1.5" onClick={onClose} />
      </header>
      <InterviewDates
        label={tx('TARİH / SAAT')}
        addText={tx('Tarih Ekle')}
        placeholder={(n) => tx('Tarih {n}', { n })}
        dates={plan.dates}
        onChange={(dates) => onChange({ dates })}
        errorOf={form.errorOf}
      />
      <TextField
        label={<Caption>{tx('KONUM / LİNK')}</Caption>}
        placeholder={tx('Link veya adres')}
        {...form.field('location')}
      />
      <TextField
        label={<Caption>{tx('YETKİLİ')}</Caption>}
        placeholder={tx('Görüşmeci adı')}
        {...form.field('reviewer')}
      />
      <div className="grid grid-cols-[minmax(0,1fr)_minmax(0,2fr)] gap-2.5">
        <Button tone="plain" className="h-12" onClick={onClose}>
          {tx('İptal')}
        </Button>
        <Button tone="accent" type="submit" icon={Save} busy={form.busy} className="h-12">
          {form.busy ? tx('Güncelleniyor...') : tx('Güncelle')}
        </Button>
      </div>
    </form>
  );
}
