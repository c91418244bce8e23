/*
 * Sends an applicant written interview questions, either the set that belongs to a rank or up to
 * five of the company's own. The window keeps the mode, the chosen rank, the own questions and the
 * ship conditions side by side, and only on submit does the mode decide which of them are sent.
 * launchAsyncInterview checks, sends through moveAsCompany, remembers the conditions and closes,
 * in that order. Saved question sets can fill the list of own questions, which stays open to
 * editing.
 */
import { BookOpen, Send } from 'lucide-react';
import { useState } from 'react';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { useForm } from '@/components/core/useForm';
import { Button } from '@/components/ui/Button';
import { Caption } from '@/components/ui/Caption';
import { Chip } from '@/components/ui/Chip';
import { CloseButton } from '@/components/ui/CloseButton';
import { FieldGroup } from '@/components/ui/fields/FieldGroup';
import { FormSection } from '@/components/ui/fields/FormSection';
import { FormSheet } from '@/components/ui/fields/FormSheet';
import { ModeSwitch } from '@/components/ui/ModeSwitch';
import { eachOpening } from '@/components/ui/overlays/eachOpening';
import { tx, txk } from '@/i18n/tx';
import { rankOf } from '@/services/applications/applicant';
import { moveAsCompany } from '@/services/applications/companyMoves';
import { INTERVIEW_QUESTIONS } from '@/services/applications/interviewQuestions';
import { launchInterview } from '@/services/applications/launchInterview';
import { useLive } from '@/services/backend/useLive';
import { interviewTemplatesSource } from '@/services/interviewTemplates/interviewTemplatesSource';
import type { ApplicantWindowProps } from '../applicants/applicantWindow';
import { tellOutcome } from '../tellOutcome';
import { useInterviewMemory } from './InterviewMemory';
import { nobodyToAsk } from './planFaults';
import { NO_QUESTIONS, QuestionList, writtenQuestions } from './QuestionList';
import { SavedQuestions } from './SavedQuestions';
import { ShipConditions } from './ShipConditions';

/** Ranks with questions of Keldo's own. */
const ASYNC_INTERVIEW_RANKS = Object.keys(INTERVIEW_QUESTIONS);
/**
 * The labels go through tx only when the switch is drawn, so this list can be built once, outside
 * the component.
 */
const MODES = [
  { value: 'template', label: txk('Hazır Şablon') },
  { value: 'custom', label: txk('Özel Sorular') },
] as const;
/**
 * Derived from MODES, so a mode added there is allowed here as well: 'template' | 'custom' now.
 */
type Mode = (typeof MODES)[number]['value'];

/** Sends questions that the seafarer answers in writing. */
export default eachOpening(AsyncInterviewModal);

function AsyncInterviewModal({ open, onClose, applicant }: ApplicantWindowProps) {
  const applicantRank = rankOf(applicant);
  // Switching modes loses nothing that was typed, since own and rank live here and not in the
  // parts that come and go.
  const [mode, setMode] = useState<Mode>('custom');
  // The template to send, changed by the chips. The saved sets go on using applicantRank, so
  // picking another chip does not change what they are sorted out by.
  const [rank, setRank] = useState(applicantRank);
  // An empty list counts like a missing one, and the form then begins with NO_QUESTIONS. It is
  // read once; later changes to the application do not overwrite what is being typed.
  const [own, setOwn] = useState(() => {
    const { customQuestions } = applicant.application; // written with the request
    return { questions: customQuestions?.length ? customQuestions : NO_QUESTIONS };
  });
  const form = useForm(own, (part) => setOwn({ ...own, ...part }));
  const [memory, remember] = useInterviewMemory();
  // A working copy. Changes reach the shared memory only after a successful send, so a cancelled
  // window leaves the next one as it was.
  const [conditions, setConditions] = useState(memory.conditions);

  const launchAsyncInterview = async () => {
    // Comes before the check of the questions: without a user id there is nobody to answer,
    // however good the questions are.
    if (!applicant.application.candidateUid) return form.refuse(nobodyToAsk());
    const isCustom = mode === 'custom';
    // Questions typed before a switch to the template mode are left out here, though they stay in
    // the form.
    const questions = isCustom ? writtenQuestions(own.questions) : [];
    // Only the custom mode needs a question. In the template mode the list is empty by design and
    // the rank stands for the questions.
    if (isCustom && questions.length === 0)
      return form.refuse({
        box: {
          type: 'warning',
          cancelText: null,
          title: tx('Soru Gerekli'),
          message: tx('En az bir soru girmelisiniz.'),
        },
        fields: ['questions'],
      });
    // Just one of the first two carries something. With mode 'template' and rank "Kaptan" this is
    // interviewTemplate "Kaptan" and customQuestions []; with 'custom' it is an empty template and
    // the written questions. The conditions go along in both cases.
    const interview = {
      interviewTemplate: isCustom ? '' : rank,
      customQuestions: questions,
      culturalMatrix: conditions,
    };
    await form.run(async () => {
      // The returned text is what tellOutcome tells on success. It is returned only after the move
      // has been awaited, so a failed move cannot be announced as sent.
      const hasServed = await tellOutcome(async () => {
        await moveAsCompany(applicant.application, [launchInterview(interview)]);
        return tx('Asenkron mülakat isteği gönderildi ✅');
      });
      // A failed send leaves the window open with everything typed, ready for another try.
      if (!hasServed) return;
      remember({ conditions });
      onClose();
    });
  };

  return (
    <FormSheet
      open={open}
      onClose={onClose}
      width={640}
      icon={BookOpen}
      title={tx('Asenkron Mülakat Başlat')}
      detail={tx('Aday müsait olduğunda yanıtlayacak')}
      submitText={tx('Mülakatı Başlat')}
      submitIcon={Send}
      busy={form.busy}
      cancelDisabled={form.busy}
      onSubmit={form.submit(launchAsyncInterview)}
    >
      <FormSection>
        <ModeSwitch
          label={tx('Asenkron Mülakat Soruları')}
          items={MODES.map((one) => ({ ...one, label: tx(one.label) }))}
          value={mode}
          onChange={setMode}
        />
        {mode === 'template' ? (
          <>
            <Hint>
              {tx(
                'Sistem, rütbeye özel standardize teknik sorular sunar. Aday yalnızca saf teknik sinyal verir — "Bize kendinizden bahsedin" gibi belirsiz sorular yoktur.',
              )}
            </Hint>
            <FieldGroup label={<Caption>{tx('Soru Şablonu (Rütbe)')}</Caption>}>
              <div className="flex flex-wrap gap-2">
                {ASYNC_INTERVIEW_RANKS.map((one) => (
                  <Chip
                    key={one}
                    size="sm"
                    tone="accent"
                    selected={one === rank}
                    onClick={() => setRank(one)}
                  >
                    {one}
                  </Chip>
                ))}
              </div>
            </FieldGroup>
          </>
        ) : (
          <>
            <SavedQuestionsFolder rank={applicantRank} onChoose={(questions) => setOwn({ questions })} />
            <Hint>
              {tx('Adaya göndermek istediğiniz soruları yazın. En az 1, en fazla 5 soru ekleyebilirsiniz.')}
            </Hint>
            <QuestionList questions={own.questions} {...form.field('questions')} most={5} />
          </>
        )}
      </FormSection>
      <ShipConditions conditions={conditions} onChange={setConditions} />
    </FormSheet>
  );
}

const Hint = ({ children }: { children: string }) => (
  <p className="font-normal text-ink-sub text-row">{children}</p>
);

type FolderProps = { rank: string; onChoose: (questions: string[]) => void };

/** The saved sets, behind a button. Without any there is none. */
function SavedQuestionsFolder({ rank, onChoose }: FolderProps) {
  // The sets belong to the company, not to the applicant. The rank is only passed on to
  // SavedQuestions.
  const { items: templates } = useLive(interviewTemplatesSource, useCompanyUid());
  // Starts closed each time the custom mode is entered, because the template mode unmounts this
  // component.
  const [isOpen, setOpen] = useState(false);
  if (templates.length === 0) return null;
  if (!isOpen)
    return (
      <Button tone="plain" className="w-full border-line-strong! border-dashed" onClick={() => setOpen(true)}>
        {tx('📂 Kaydedilmiş Şablondan Yükle')}
      </Button>
    );
  return (
    <div>
      <p className="mb-1 flex items-center justify-between text-ink-sub">
        <Caption>{tx('Şablon Seç')}</Caption>
        <CloseButton className="-mr-1 bg-transparent" onClick={() => setOpen(false)} />
      </p>
      <SavedQuestions
        templates={templates}
        rank={rank}
        onChoose={(questions) => {
          // Replaces the whole list of own questions; nothing is appended. The folder then closes,
          // so that the list below it is what the user sees next.
          onChoose(questions);
          setOpen(false);
        }}
      />
    </div>
  );
}
