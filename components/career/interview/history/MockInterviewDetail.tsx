/*
 * Shows one saved interview in a sheet: the summary, strong and weak topics, then the questions
 * with their answers and scores. Older records may lack fields, so texts and lists fall back to
 * empty ones and sections without content vanish. Whether the sheet is open depends on the prop
 * alone, while its content comes through useLastGiven.
 */
import type { CSSProperties, ReactNode } from 'react';
import { useLastGiven } from '@/components/core/useLastGiven';
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { MockInterviewRecord, SavedAnswer } from '@/services/interviews/mockInterview';
import { savedAnswerColor } from '../scoreColors';

/**
 * Characters of an answer that are shown before it is cut.
 */
const ANSWER_START = 100;

type MockInterviewDetailProps = {
  /** Null closes it. */
  interview: MockInterviewRecord | null;
  onClose: () => void;
};

/** A saved interview: what it was worth, why, and each answer. */
export function MockInterviewDetail({ interview, onClose }: MockInterviewDetailProps) {
  // The empty object stands in when there has been no interview at all. The defaults keep
  // "undefined" out of the heading: a record with only the grade A reads "• A • /100".
  const {
    position = '',
    grade = '',
    overallScore = '',
    summaryFeedback,
    strongTopics,
    weakTopics,
    questions = [],
  } = useLastGiven(interview) ?? {};
  return (
    <Sheet
      open={interview !== null}
      onClose={onClose}
      title="Mülakat Detayı"
      detail={`${position} • ${grade} • ${overallScore}/100`}
      height="max-h-[85%]"
      width={640}
    >
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: without it no key scrolls */}
      <article tabIndex={0} aria-label="Mülakat sonucu" className="space-y-3 outline-offset-4">
        {summaryFeedback && (
          <Box title="📋 Genel Değerlendirme">
            <p className="whitespace-pre-line">{summaryFeedback}</p>
          </Box>
        )}
        <Topics title="✓ Güçlü Konular" topics={strongTopics} />
        <Topics title="▲ Gelişim Alanları" topics={weakTopics} />
        <h3 className="pt-3 font-bold text-body">Sorular & Değerlendirmeler</h3>
        <ol className="space-y-3">
          {questions.map((saved, at) => (
            <Answer key={saved.question} number={at + 1} saved={saved} />
          ))}
        </ol>
      </article>
    </Sheet>
  );
}

const Box = ({ title, children }: { title: string; children: ReactNode }) => (
  <section className="rounded-2xl bg-surface-hover p-4">
    <h3 className="font-bold text-[14.5px]/5">{title}</h3>
    <div className="mt-1.5 text-ink-sub text-sm/5.5">{children}</div>
  </section>
);

/**
 * Missing topics count as none. The comparison matters: a bare length of 0 would be printed by
 * React, while false draws nothing.
 */
const Topics = ({ title, topics = [] }: { title: string; topics?: readonly string[] }) =>
  topics.length > 0 && (
    <Box title={title}>
      <ul>
        {topics.map((topic) => (
          <li key={topic}>• {topic}</li>
        ))}
      </ul>
    </Box>
  );

function Answer({ number, saved }: { number: number; saved: SavedAnswer }) {
  // Without an answer the line still stands, with nothing after "C:".
  const { question, answer = '', evaluation } = saved;
  // An answer that was never evaluated counts as 0, in the figure and in its colour.
  const score = evaluation?.overall ?? 0;
  // Exactly 100 characters stay whole; 101 are cut to 100 and get the dots.
  const start = answer.length > ANSWER_START ? `${answer.slice(0, ANSWER_START)}...` : answer;
  return (
    <li className="rounded-2xl border border-line p-4">
      <div className="flex items-baseline gap-3">
        <h4 className="min-w-0 flex-1 text-pretty font-semibold text-[15px]/5.5">
          {number}. {question}
        </h4>
        <b
          className="font-extrabold text-[color-mix(in_srgb,var(--score)_45%,var(--ink))] text-lg tabular-nums"
          style={{ '--score': savedAnswerColor(score) } as CSSProperties}
        >
          {score}
        </b>
      </div>
      <p className="mt-2 text-sm/5.5">C: {start}</p>
      {evaluation?.feedback && (
        <p className="mt-2 whitespace-pre-line text-ink-sub text-sm/5.5">💡 {evaluation.feedback}</p>
      )}
    </li>
  );
}
