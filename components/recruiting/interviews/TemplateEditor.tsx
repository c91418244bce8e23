/*
 * Creates or edits a question set in a sheet. The fields write into a local draft, submit checks
 * it with faultsOf, and a draft without faults is trimmed and handed to the store, which is
 * imported on demand. The state at opening is kept beside the draft, because the store is given it
 * when an existing set is saved. The sheet closes only after the save has resolved; a failure is
 * shown in the form and leaves the draft as it was.
 */
import { useRef, useState } from 'react';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { type Fault, useForm } from '@/components/core/useForm';
import { RankPicker } from '@/components/crew/form/RankPicker';
import { FormSection } from '@/components/ui/fields/FormSection';
import { FormSheet } from '@/components/ui/fields/FormSheet';
import { useSavingCode } from '@/components/ui/onDemand';
import { eachOpening } from '@/components/ui/overlays/eachOpening';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { tx } from '@/i18n/tx';
import type { InterviewTemplate } from '@/services/interviewTemplates/interviewTemplate';
import { NO_QUESTIONS, QuestionList, writtenQuestions } from './QuestionList';

/** Without a template it makes a new one. */
export type TemplateEditorProps = OverlayProps & { template?: InterviewTemplate };

type Draft = { position: string; questions: string[] };

/**
 * Further arguments name the fields to mark. With none, as after a failed save, the message stands
 * for the form as a whole.
 */
const faultOf = (message: string, ...fields: (keyof Draft)[]): Fault<Draft> => ({
  box: { type: 'error', title: tx('Hata'), message },
  fields,
});

/**
 * Both checks run, so both faults can be told at once; the position comes first. Rows of mere
 * spaces do not count as questions.
 */
function faultsOf({ position, questions }: Draft): Fault<Draft>[] {
  const faults: Fault<Draft>[] = [];
  if (!position.trim()) faults.push(faultOf(tx('Pozisyon adı girin.'), 'position'));
  if (writtenQuestions(questions).length === 0)
    faults.push(faultOf(tx('En az 1 soru ekleyin.'), 'questions'));
  return faults;
}

const loadSaving = () => import('@/services/interviewTemplates/interviewTemplateStore');

/**
 * Works above the declaration only because function declarations are hoisted; as a const arrow,
 * TemplateEditor could not be read here yet.
 */
export default eachOpening(TemplateEditor);

function TemplateEditor({ open, onClose, template }: TemplateEditorProps) {
  const companyUid = useCompanyUid();
  // Has no setter: it must stay what the sheet opened with, even if the template prop changes
  // meanwhile. A set without questions opens with the blank rows.
  const [before] = useState<Draft>({
    position: template?.position ?? '',
    questions: template?.questions?.length ? template.questions : NO_QUESTIONS,
  });
  const [draft, setDraft] = useState(before);
  // Merges into the latest state and not into the draft of this render, so two changes in quick
  // succession both survive.
  const form = useForm(draft, (part) => setDraft((last) => ({ ...last, ...part })));
  useSavingCode(loadSaving);
  const newId = useRef<string>(null); // of two tries one template

  const saveInterviewTemplate = async () => {
    // The list is ordered, so first is undefined exactly when there is no fault.
    const [first, ...others] = faultsOf(draft);
    if (first) return form.refuse(first, ...others);
    await form.run(async () => {
      try {
        // Inside the try, so that a failed import is told in the form just like a failed save.
        const store = await loadSaving();
        // Assigned once and kept in the ref: a second try after a failure writes under the same
        // id. When an existing set is edited, its own id takes precedence below.
        newId.current ??= store.newTemplateId(companyUid);
        const written = { position: draft.position.trim(), questions: writtenQuestions(draft.questions) };
        // The last argument is undefined for a new set and the opening state for an existing one.
        await store.saveInterviewTemplate(
          companyUid,
          template?.id ?? newId.current,
          written,
          template && before,
        );
        onClose();
      } catch {
        await form.refuse(faultOf(tx('Kaydedilemedi.')));
      }
    });
  };

  return (
    <FormSheet
      open={open}
      onClose={onClose}
      width={640}
      title={template ? tx('Şablonu Düzenle') : tx('Yeni Şablon Oluştur')}
      submitText={tx('Kaydet')}
      busy={form.busy}
      cancelDisabled={form.busy}
      onSubmit={form.submit(saveInterviewTemplate)}
    >
      <RankPicker label={tx('Pozisyon *')} placeholder={tx('Pozisyon Seç...')} {...form.field('position')} />
      <FormSection title={tx('Mülakat Soruları *')} className="mt-7 border-0! pt-0!">
        <QuestionList {...form.field('questions')} questions={draft.questions} most={10} />
      </FormSection>
    </FormSheet>
  );
}
