/*
 * Lets a company attach written questions to an interview request. The parent holds the Extra
 * value and gets a new one with every change; this component keeps no state of its own. A saved
 * set is copied into the same list that is used for typing, and extraQuestions later turns the
 * value into what the request carries, or into undefined if there is nothing to send.
 */
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { FormSection } from '@/components/ui/fields/FormSection';
import { EmptyText } from '@/components/ui/lists/EmptyText';
import { ModeSwitch } from '@/components/ui/ModeSwitch';
import { Notice } from '@/components/ui/Notice';
import { tx, txk } from '@/i18n/tx';
import { txj } from '@/i18n/txj';
import { useLive } from '@/services/backend/useLive';
import { interviewTemplatesSource } from '@/services/interviewTemplates/interviewTemplatesSource';
import { NO_QUESTIONS, QuestionList, writtenQuestions } from './QuestionList';
import { SavedQuestions } from './SavedQuestions';

const SOURCES = [
  { value: 'none', label: txk('Gönderme') },
  { value: 'saved', label: txk('📂 Şablondan Seç') },
  { value: 'typed', label: txk('✏️ Elle Yaz') },
] as const;

/**
 * The questions may be filled while source is 'none': the switch changes the source alone, so
 * going back to 'typed' brings the earlier list into sight again.
 */
export type Extra = { source: (typeof SOURCES)[number]['value']; questions: string[] };
export const NO_EXTRA: Extra = { source: 'none', questions: NO_QUESTIONS };

/** None: what an earlier request asked stays. */
export const extraQuestions = ({ source, questions }: Extra) => {
  // The source is asked first, because a list left over from before the switch to 'none' must not
  // be sent.
  const written = source === 'none' ? [] : writtenQuestions(questions);
  // Undefined and not an empty list, so that "nothing to ask" cannot be taken for "ask nothing
  // from now on".
  return written.length > 0 ? written : undefined;
};

type ExtraQuestionsProps = { extra: Extra; onChange: (extra: Extra) => void; rank: string };

/** A few questions that come along with an interview request. */
export function ExtraQuestions({ extra, onChange, rank }: ExtraQuestionsProps) {
  // The whole loaded list is kept, not just its items, because EmptyText and the hint on where to
  // create templates depend on its status.
  const templates = useLive(interviewTemplatesSource, useCompanyUid());
  const { source, questions } = extra;
  // Whatever is sent along is in sight.
  const hasList = source === 'typed' || extraQuestions(extra) !== undefined;
  // The list shows for 'typed' even when empty, since there must be a place to write. For 'saved'
  // it shows only once there are written questions, and for 'none' it is hidden. Choosing a set
  // changes the source to 'typed', so the picker gives way to the editable list.
  return (
    <FormSection title={tx('Asenkron Mülakat Soruları')}>
      <Notice emoji="💡">
        {txj(
          'Bu alan yüz yüze görüşmenizi {vurgu} Görüşme talebini kabul eden aday, belirlediğiniz tarihte sizinle bire bir görüşmeye devam eder. Asenkron sorular yalnızca adayı önceden daha iyi tanımak için ek bir araçtır.',
          { vurgu: <Strong key="vurgu">{tx('etkilemez.')}</Strong> },
        )}
      </Notice>
      <ModeSwitch
        label={tx('Asenkron Mülakat Soruları')}
        items={SOURCES.map((one) => ({ ...one, label: tx(one.label) }))}
        value={source}
        onChange={(next) => onChange({ ...extra, source: next })}
      />
      {source === 'saved' &&
        (templates.items.length > 0 ? (
          <SavedQuestions
            templates={templates.items}
            rank={rank}
            onChoose={(chosen) => onChange({ source: 'typed', questions: chosen })}
          />
        ) : (
          <p className="text-center font-normal text-ink-sub text-row">
            <EmptyText list={templates} nothing={tx('Henüz şablon yok.')} />
            <br />
            {templates.status === 'ready' &&
              txj('{sekme} sekmesinden oluşturun.', {
                sekme: <Strong key="sekme">{tx('🎯 Mülakat')}</Strong>,
              })}
          </p>
        ))}
      {hasList && (
        <QuestionList
          questions={questions}
          onChange={(next) => onChange({ ...extra, questions: next })}
          most={10}
        />
      )}
    </FormSection>
  );
}

/**
 * Also used by InterviewRequest. Inside txj it needs a key, as it becomes one of several pieces of
 * a sentence.
 */
export const Strong = ({ children }: { children: string }) => (
  <b className="font-semibold text-ink">{children}</b>
);
