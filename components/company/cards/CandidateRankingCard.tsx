/*
 * Shows how the assistant ranks the applicants of a post: a block for each person, then an overall
 * verdict. The data comes untyped from the answer, so its fields are optional and have fallbacks
 * or are left out. Permission to see posts decides on the links: without it the post's id is held
 * back from the blocks, which then cannot be pressed, and the footer button goes too.
 */
import { Users } from 'lucide-react';
import { ChatMarkdown } from '@/components/conversation/markdown/ChatMarkdown';
import { useIsPermitted } from '@/components/core/useIsPermitted';
import { Button } from '@/components/ui/Button';
import { Pressable } from '@/components/ui/Pressable';
import { tx } from '@/i18n/tx';
import { joinFilled } from '@/utils/text/joinFilled';
import { CardFrame } from './CardFrame';
import type { CardProps } from './cardProps';

/**
 * The shape expected of one entry in the answer. Nothing checks it at run time, so a new field
 * should be optional as well.
 */
type Candidate = {
  /**
   * The number shown in the circle; when missing, the place in the list counted from 1 stands in
   * for it.
   */
  rank?: number;
  name?: string;
  currentPosition?: string;
  /**
   * Shown as it comes, with "/100" behind it.
   */
  score?: number;
  recommendation?: string;
  summary?: string;
  strengths?: readonly string[];
  concerns?: readonly string[];
  /**
   * Narrows the link to this person's application; without it the link leads to the post.
   */
  applicationId?: string;
};
type Ranking = {
  jobId?: string;
  jobTitle?: string;
  vesselName?: string;
  overallAnalysis?: string;
  rankedCandidates?: readonly Candidate[];
};

/**
 * Serves both for places after the medals and for recommendations that have no colour of their
 * own.
 */
const GREY = 'bg-surface-hover text-ink-sub';
/**
 * The keys are the words as the answer gives them, before translation. They must match to the
 * letter: the lookup uses the raw word and `tx` is applied just to what is displayed. An unknown
 * word falls back to grey.
 */
const RECOMMENDATION_COLORS: Partial<Record<string, string>> = {
  'Kesinlikle Öner': 'bg-emerald-50 text-emerald-800 dark:bg-emerald-500/15 dark:text-emerald-300',
  Önerilir: 'bg-blue-50 text-blue-800 dark:bg-blue-500/15 dark:text-blue-300',
  Değerlendirin: 'bg-amber-50 text-amber-900 dark:bg-amber-500/15 dark:text-amber-300',
  'Düşük Öncelik': GREY,
};
/**
 * Gold, silver and bronze by index in the list, not by the candidate's `rank`. A first entry with
 * rank 2 would read "#2" on gold, and the fourth entry, index 3, finds no medal and turns grey.
 */
const MEDALS = ['bg-amber-400 text-amber-950', 'bg-slate-300 text-slate-900', 'bg-[#c98a5a] text-[#2e1504]'];

export function CandidateRankingCard({ data }: CardProps) {
  const seesPosts = useIsPermitted('jobs');
  // A cast, not a check. The default keeps both the count in the band and the list working when no
  // candidates came.
  const { jobId, jobTitle, vesselName, overallAnalysis, rankedCandidates = [] } = data as Ranking;
  // One value carries the permission down: where it is undefined, a block has no address, is
  // disabled and leaves out its line about the profile.
  const shownJobId = seesPosts ? jobId : undefined;
  return (
    <CardFrame
      wide
      icon={Users}
      title={tx('Aday Değerlendirmesi')}
      tone="indigo"
      mark={tx('{candidatesSayisi} Aday', { candidatesSayisi: rankedCandidates.length })}
      footer={
        seesPosts && (
          <Button tone="plain" href="/(company)/company-jobs">
            {tx('📋 İlanlara Git')}
          </Button>
        )
      }
    >
      <p className="font-semibold">{joinFilled([tx(jobTitle), vesselName], ' · ')}</p>
      <div className="mt-3 divide-y divide-line">
        {rankedCandidates.map((candidate, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two people may have one name
          <CandidateBlock key={place} candidate={candidate} place={place} jobId={shownJobId} />
        ))}
      </div>
      {overallAnalysis && (
        <div className="rounded-xl bg-surface-hover p-3.5">
          <h3 className="mb-1 font-bold text-[13px]/5">{tx('Genel Değerlendirme')}</h3>
          <ChatMarkdown text={overallAnalysis} />
        </div>
      )}
    </CardFrame>
  );
}

/** The post's applicants, with this one open where the answer names the application. */
function addressOf(jobId: string | undefined, { applicationId }: Candidate) {
  if (!jobId) return undefined;
  // Spreading an undefined or empty id adds nothing, so the query holds no blank parameter. Post
  // "a1" with application "b2" gives "jobId=a1&applicationId=b2"; without the application just
  // "jobId=a1". URLSearchParams also escapes the values.
  const query = new URLSearchParams({ jobId, ...(applicationId && { applicationId }) });
  return `/(company)/company-jobs?${query}`;
}

type CandidateBlockProps = { candidate: Candidate; place: number; jobId: string | undefined };

/**
 * The whole block is one pressable, so its inside is built from spans shown as blocks rather than
 * from paragraphs and lists. The indent of the lower part lines it up with the name, past the
 * circle. The small lines hide their wrapper when there are neither strengths nor concerns.
 */
const CandidateBlock = ({ candidate, place, jobId }: CandidateBlockProps) => (
  <Pressable
    href={addressOf(jobId, candidate)}
    disabled={!jobId}
    className="group block w-full py-3.5 text-left first:pt-1"
  >
    <span className="flex items-center gap-3">
      <span
        className={`grid size-9 shrink-0 place-items-center rounded-full font-extrabold text-sm ${MEDALS[place] ?? GREY}`}
      >
        #{candidate.rank ?? place + 1}
      </span>
      <span className="min-w-0 flex-1">
        <b className="block truncate font-bold text-[15px]/5">{candidate.name}</b>
        <span className="block truncate text-[13px]/5 text-ink-sub">{tx(candidate.currentPosition)}</span>
      </span>
      <b className="shrink-0 font-extrabold text-h4 tabular-nums">
        {candidate.score}
        <span className="font-medium text-[12px] text-ink-sub">/100</span>
      </b>
    </span>
    <span className="mt-2 block pl-12">
      {candidate.recommendation && (
        <span
          className={`mb-1.5 inline-block rounded-md px-2 py-0.5 font-bold text-[12px]/4 ${RECOMMENDATION_COLORS[candidate.recommendation] ?? GREY}`}
        >
          {tx(candidate.recommendation)}
        </span>
      )}
      <span className="block">{candidate.summary}</span>
      <span className="mt-1 block space-y-0.5 text-[13px]/5 empty:hidden">
        {candidate.strengths?.map((text) => (
          <span key={text} className="block text-ok">
            ✓ {text}
          </span>
        ))}
        {candidate.concerns?.map((text) => (
          <span key={text} className="block text-warn">
            ⚠ {text}
          </span>
        ))}
      </span>
      {jobId && (
        <span className="mt-1.5 block font-semibold text-[13px]/5 text-accent-ink group-hover:underline">
          {tx('> Profili Görüntüle')}
        </span>
      )}
    </span>
  </Pressable>
);
