/*
 * Turns an accepted pool invitation into a confirmed interview by collecting its kind, time, place
 * and interviewer in a sheet. What is typed lives in one plan object, which useForm hands to the
 * fields and merges changes back into. On submit, faultsOf checks the plan first; only a plan
 * without faults is trimmed and handed to the company move. The callback given to useCompanyMove
 * tells the parent of the move and then closes the sheet.
 */
import { Anchor, Building2, CalendarCheck, Video } from 'lucide-react';
import { useState } from 'react';
import { type Fault, useForm } from '@/components/core/useForm';
import { Caption } from '@/components/ui/Caption';
import { DateTimeField } from '@/components/ui/fields/DateTimeField';
import { FormSection } from '@/components/ui/fields/FormSection';
import { FormSheet } from '@/components/ui/fields/FormSheet';
import { RadioGroup } from '@/components/ui/fields/RadioGroup';
import { TextField } from '@/components/ui/fields/TextField';
import { eachOpening } from '@/components/ui/overlays/eachOpening';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { SAMPLE_TEXTS } from '@/i18n/sampleTexts';
import { tx, txk } from '@/i18n/tx';
import type { Application } from '@/services/applications/application';
import { confirmPoolInterview, type PoolInterview } from '@/services/applications/confirmPoolInterview';
import { failureText } from '@/services/logging/failureText';
import { doubtfulDates } from '@/utils/dates/interviewDate';
import { useCompanyMove } from '../useCompanyMove';

export type PoolInterviewFormProps = OverlayProps & {
  /**
   * Supplies the suggested date, the name and job in the header, and the subject of the move
   * itself.
   */
  invitation: Application;
  /** The invitation stands elsewhere now, also by somebody else's hand. */
  onMoved: () => void;
};

/**
 * Labels are kept as keys and pass through tx during render, where the options for the radio group
 * are built.
 */
const KINDS = [
  { value: 'online', label: txk('Online'), icon: Video },
  { value: 'office', label: txk('Ofis'), icon: Building2 },
  { value: 'ship', label: txk('Gemi'), icon: Anchor },
] as const;

/**
 * The starting plan; the form copies it and puts the suggested date in place of the empty one.
 */
const EMPTY: PoolInterview = { type: 'online', date: '', location: '', reviewer: '' };

type InterviewFault = Fault<PoolInterview>;
/**
 * Ties one error box to one field. The keyof type makes a misspelled field name fail at compile
 * time.
 */
const fault = (field: keyof PoolInterview, title: string, message: string): InterviewFault => ({
  box: { type: 'error', title, message },
  fields: [field],
});

/** In the order in which they are told. */
function faultsOf({ date, location, reviewer }: PoolInterview): InterviewFault[] {
  // A blank date counts as unreadable without asking doubtfulDates, so an empty field gets the
  // message with the format example. An undefined reason means that there is no doubt about the
  // date.
  const doubt = date.trim() ? doubtfulDates([date])?.reason : 'unreadable';
  // Each check gives false or a fault, and the filter drops the false ones while keeping the
  // order. With a blank date, a blank location and a filled reviewer, the result is the date fault
  // followed by the location fault. The two date checks exclude one another, so a date is told of
  // once at most.
  return [
    doubt === 'unreadable' && fault('date', tx('Tarih formatı hatalı'), tx('Örnek: 15.08.2026 14:00')),
    doubt === 'past' && fault('date', tx('Geçmiş tarih'), tx('Görüşme tarihi bugünden ileride olmalı.')),
    !location.trim() && fault('location', tx('Eksik bilgi'), tx('Görüşme linki veya adres girin.')),
    !reviewer.trim() && fault('reviewer', tx('Eksik bilgi'), tx('Görüşmeyi yapacak yetkiliyi yazın.')),
  ].filter((found) => found !== false);
}

/** Where and when to meet somebody who took up an invitation. */
export default eachOpening(PoolInterviewForm);

/**
 * Hoisting lets the export above wrap this function before its declaration.
 */
function PoolInterviewForm({ invitation, onMoved, ...overlay }: PoolInterviewFormProps) {
  // React reads this initial value on the first render only, so a later change of the invitation
  // does not overwrite what has been typed. Without a suggested date the field starts empty.
  const [plan, setPlan] = useState({ ...EMPTY, date: invitation.suggestedDate ?? '' });
  // Merges into the latest plan instead of the one from this render, so two changes made before
  // the next render both survive.
  const form = useForm(plan, (part) => setPlan((now) => ({ ...now, ...part })));
  const { move, busy } = useCompanyMove(() => {
    onMoved();
    overlay.onClose();
  });
  // The empty default keeps undefined out of the success message; the sheet's header puts a
  // general word in place of an empty name.
  const { candidateName = '', jobTitle } = invitation;

  const confirm = async () => {
    // The first fault is refused in front and the others follow it, so the order of faultsOf
    // decides which one leads. An empty list leaves first undefined and lets the plan through.
    const [first, ...others] = faultsOf(plan);
    if (first) return form.refuse(first, ...others);
    // Trimmed once, because the saved interview and the success message must show the same date.
    const date = plan.date.trim();
    // The checks trim only to look, so spaces around the texts are still in the plan and have to
    // be removed before saving.
    const settled = { ...plan, date, location: plan.location.trim(), reviewer: plan.reviewer.trim() };
    move(invitation, {
      rows: [confirmPoolInterview(settled)],
      done: {
        title: tx('Görüşme kesinleşti'),
        message: tx(
          '{candidateName} ile görüşme {v1} olarak kaydedildi. İletişim bilgileri iki tarafa da açıldı.',
          { candidateName, v1: date },
        ),
      },
      tooLate: tx('Bu adayın durumu son onay için uygun değil. Aday önce görüşme talebini kabul etmelidir.'),
      // A function, since the message depends on the error; the text about unwritten details is
      // passed along as the general wording.
      failureOf: (error) => ({
        title: tx('Kaydedilemedi'),
        message: failureText(error, tx('Görüşme detayları yazılamadı.')),
      }),
    });
  };

  // Changes only the wording of the location field. Link and address share that one field, so
  // switching the kind keeps the text already typed, and office and ship are worded alike.
  const isOnline = plan.type === 'online';
  return (
    <FormSheet
      {...overlay}
      icon={CalendarCheck}
      title={tx('Görüşme detayları')}
      detail={`${candidateName || tx('Aday')} · ${tx(jobTitle || 'İlan')}`}
      submitText={tx('Görüşmeyi kesinleştir')}
      busy={busy}
      cancelDisabled={busy}
      onSubmit={form.submit(confirm)}
    >
      <FormSection>
        <RadioGroup
          layout="tiles"
          tone="accent"
          label={<Caption>{tx('Görüşme türü')}</Caption>}
          options={KINDS.map((kind) => ({ ...kind, label: tx(kind.label) }))}
          {...form.field('type')}
        />
        <DateTimeField
          fromNow
          label={<Caption>{tx('Tarih ve saat')}</Caption>}
          placeholder="15.08.2026 14:00"
          help={tx('Biçim: GG.AA.YYYY SS:DD')}
          {...form.field('date')}
        />
        <TextField
          label={<Caption>{isOnline ? tx('Görüşme linki') : tx('Adres')}</Caption>}
          placeholder={isOnline ? tx(SAMPLE_TEXTS.meetingLink) : tx('Ofis adresi veya liman/gemi')}
          {...form.field('location')}
        />
        <TextField
          label={<Caption>{tx('Görüşmeyi yapacak yetkili')}</Caption>}
          placeholder={tx('Ad Soyad / Ünvan')}
          {...form.field('reviewer')}
        />
        <p className="text-[13px]/5 text-ink-sub">
          {tx('Kaydettiğinizde adaya bildirim gider ve iletişim bilgileri iki tarafa da açılır.')}
        </p>
      </FormSection>
    </FormSheet>
  );
}
