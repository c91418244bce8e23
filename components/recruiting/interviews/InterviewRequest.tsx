/*
 * Sends an applicant a proposal for a meeting, or fixes the meeting if isToBeSettled says that it
 * is due. Both use the same plan, checks and form; they differ in the wording, in the number of
 * times offered and in the move that is sent. On submit the plan is checked, blank times are
 * dropped and the earliest is worked out, then the server's time is fetched and the move made.
 * Only after success does the plan go into the shared memory, from which the next window may
 * begin.
 */
import { Anchor, Send } from 'lucide-react';
import { useState } from 'react';
import { useForm } from '@/components/core/useForm';
import { useLastGiven } from '@/components/core/useLastGiven';
import { Caption } from '@/components/ui/Caption';
import { FieldGroup } from '@/components/ui/fields/FieldGroup';
import { FormSection } from '@/components/ui/fields/FormSection';
import { FormSheet } from '@/components/ui/fields/FormSheet';
import { Switch } from '@/components/ui/fields/Switch';
import { TextField } from '@/components/ui/fields/TextField';
import { eachOpening } from '@/components/ui/overlays/eachOpening';
import { SAMPLE_TEXTS } from '@/i18n/sampleTexts';
import { tx, txk } from '@/i18n/tx';
import { txj } from '@/i18n/txj';
import { rankOf } from '@/services/applications/applicant';
import { moveAsCompany } from '@/services/applications/companyMoves';
import { isToBeSettled } from '@/services/applications/interview';
import { type InterviewPlan, planOf } from '@/services/applications/interviewPlan';
import { requestInterview, settleInterview } from '@/services/applications/interviewRequest';
import { askServerTime } from '@/services/backend/serverTime';
import { parseInterviewDate } from '@/utils/dates/interviewDate';
import type { ApplicantWindowProps } from '../applicants/applicantWindow';
import { tellOutcome } from '../tellOutcome';
import { ExtraQuestions, extraQuestions, NO_EXTRA, Strong } from './ExtraQuestions';
import { InterviewDates } from './InterviewDates';
import { InterviewKind } from './InterviewKind';
import { useInterviewMemory } from './InterviewMemory';
import { nobodyToAsk, requestFaults } from './planFaults';

/**
 * The keys are also the keys of plan.requirements, so a paper added here needs its place there
 * too.
 */
const PAPERS = {
  seamanBook: txk('Gemi Adamı Cüzdanı'),
  passport: txk('Pasaport'),
  healthReport: txk('Sağlık Raporu'),
  stcw: txk('STCW Sertifikaları'),
} as const;
/**
 * Object.keys is typed as string[]; the cast restores the exact names, which plan.requirements is
 * indexed by.
 */
const PAPER_NAMES = Object.keys(PAPERS) as (keyof typeof PAPERS)[];

/** The sign before the text stands alone at the left. */
const HANGING = 'pl-[1.6em] -indent-[1.6em]';

/** Proposes an interview, or settles it where the seafarer has agreed to one already. */
export default eachOpening(InterviewRequest);

function InterviewRequest({ open, onClose, applicant, post }: ApplicantWindowProps) {
  const { application, name } = applicant;
  const [memory, remember] = useInterviewMemory();
  // Chosen once, when the window is mounted. An earlier request comes back as planOf gives it;
  // otherwise the remembered plan is used. For settling, its times shrink to one: the seafarer's
  // suggested date, else the first remembered one, else an empty line. With suggestion "A" and
  // remembered ["B", "C"] the form begins with ["A"].
  const [plan, setPlan] = useState(() => {
    if (application.handshakeDetails) return planOf(application); // a request that lapsed, as it stood at last
    return isToBeSettled(application)
      ? { ...memory.plan, dates: [application.suggestedDate ?? memory.plan.dates[0] ?? ''] }
      : memory.plan;
  });
  // Unlike the plan, these are not remembered: questions for one applicant do not turn up in the
  // next one's window.
  const [extra, setExtra] = useState(NO_EXTRA);
  // Builds on the latest state, so two changes made before the next render both hold.
  const change = (part: Partial<InterviewPlan>) => setPlan((last) => ({ ...last, ...part }));
  const form = useForm(plan, change);
  // The answer to the press must not change the words of the window that goes.
  const isSettling = useLastGiven(open && !form.busy ? isToBeSettled(application) : null);

  const sendInterviewRequest = async () => {
    // Checked before the plan, as no correction in the form could help when there is no user to
    // ask.
    if (!application.candidateUid) return form.refuse(nobodyToAsk());
    // All faults are handed to refuse, the first one apart from the rest. An empty result lets the
    // request go on.
    const [first, ...others] = requestFaults(plan);
    if (first) return form.refuse(first, ...others);
    // Lines left blank are allowed and simply not sent: ["A", " "] becomes ["A"].
    const dates = plan.dates.filter((date) => date.trim());
    // The non-null mark relies on requestFaults having turned away times that cannot be parsed.
    // That check must stay ahead of this line.
    const times = dates.map((date) => parseInterviewDate(date)!.getTime());
    // The times stay in the order entered, so earliest is worked out separately: with the 15th on
    // the first line and the 12th on the second, it is the 12th. At least one time must be left,
    // for Math.min of nothing is Infinity and gives an invalid date.
    const planned = {
      plan: { ...plan, dates },
      earliest: new Date(Math.min(...times)),
      customQuestions: extraQuestions(extra),
    };
    await form.run(async () => {
      const send = async () => {
        // Asked for at each send, so the moves do not depend on the clock of this device. As it
        // happens inside send, a failure to get the time is told like a failed move.
        const request = { ...planned, now: await askServerTime() };
        if (isSettling) {
          await moveAsCompany(application, [settleInterview(request)]);
          return tx('{name} ile görüşme kesinleşti. İletişim bilgileri artık görünür.', { name });
        }
        await moveAsCompany(application, [requestInterview(request)]);
        return tx('{name} adayına görüşme talebi gönderildi!', { name });
      };
      // The second argument puts the reason of a failure into a sentence about the application.
      const hasServed = await tellOutcome(send, (message) =>
        tx('Başvuru güncellenemedi: {message}', { message }),
      );
      if (!hasServed) return;
      // Keeps the plan as it stands in the form, with any blank lines, and not the trimmed copy
      // that was sent.
      remember({ plan });
      onClose();
    });
  };

  // Changes only the caption and the sample text. An online link and an address share the field
  // location, so what was typed stays when the kind is switched.
  const isOnline = plan.type === 'online';
  // When settling, the notes on the time limit are left out, since there is no proposal left to
  // answer. Without addText, InterviewDates offers no button for further times, which keeps the
  // plan at the single one it began with.
  return (
    <FormSheet
      open={open}
      onClose={onClose}
      width={640}
      icon={Anchor}
      title={isSettling ? tx('Görüşme Detaylarını Belirle') : tx('Görüşme Talebi Gönder')}
      detail={`${name} · ${post.title ?? ''}`}
      submitText={isSettling ? tx('Görüşmeyi Kesinleştir') : tx('Görüşme Talebi Gönder')}
      submitIcon={Send}
      busy={form.busy}
      cancelDisabled={form.busy}
      onSubmit={form.submit(sendInterviewRequest)}
    >
      <FormSection>
        {!isSettling && (
          <ul className="space-y-2.5 rounded-xl bg-surface-hover px-4 py-3.5 font-normal text-ink-sub text-row">
            <li className={HANGING}>
              {txj(
                '⏱️ Aday bu talebi yanıtlamak için {sure} süresine sahip. Süre dolduğunda talep otomatik kapanır. Adaya 24 saat kala hatırlatma gönderilir.',
                { sure: <Strong key="sure">{tx('72 saat')}</Strong> },
              )}
            </li>
            <li className={HANGING}>
              {tx('🔒 Aday kabul ederse, seçilen görüşme tarihine kadar diğer şirketlere başvuru yapamaz.')}
            </li>
          </ul>
        )}
        <InterviewKind value={plan.type} onChange={(type) => change({ type })} />
        <InterviewDates
          label={isSettling ? tx('Tarih ve saat') : tx('Alternatif Tarih / Saat')}
          addText={isSettling ? undefined : tx('Ekle')}
          placeholder={(v1) => tx('Seçenek {v1}: Örn. 15.03.2026 14:00', { v1 })}
          dates={plan.dates}
          onChange={(dates) => change({ dates })}
          errorOf={form.errorOf}
        />
        <TextField
          label={<Caption>{isOnline ? tx('Görüşme Linki') : tx('Adres / Koordinat')}</Caption>}
          placeholder={
            isOnline ? tx(SAMPLE_TEXTS.meetingLink) : tx('Örn: Karaköy Liman Kapısı No:3, İstanbul')
          }
          {...form.field('location')}
        />
        <TextField
          label={<Caption>{tx('Görüşmeye Katılacak Yetkili(ler)')}</Caption>}
          placeholder={tx(SAMPLE_TEXTS.interviewer)}
          {...form.field('reviewer')}
        />
        <FieldGroup label={<Caption>{tx('Görüşmede İstenen Belgeler')}</Caption>}>
          <div className="divide-y divide-line">
            {PAPER_NAMES.map((paper) => (
              <Switch
                key={paper}
                className="min-h-13!"
                checked={plan.requirements[paper]}
                onChange={(isWanted) => change({ requirements: { ...plan.requirements, [paper]: isWanted } })}
              >
                {tx(PAPERS[paper])}
              </Switch>
            ))}
          </div>
        </FieldGroup>
      </FormSection>
      <ExtraQuestions extra={extra} onChange={setExtra} rank={rankOf(applicant)} />
    </FormSheet>
  );
}
