/*
 * Draws one candidate of the pool as a card: photo, name and rank, then a line on papers, a line
 * on the CV and two buttons. Both buttons hand the whole candidate back to the parent, which owns
 * the invited state. The two lines come from endingPapers and cvLine and are left out when those
 * have nothing to say.
 */
import { FileCheck2, FileClock, Sparkles } from 'lucide-react';
import { memo } from 'react';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { tx } from '@/i18n/tx';
import type { PoolCandidate } from '@/services/talentPool/poolCandidate';
import { rankDisplayName } from '@/utils/ranks/rankDisplayName';
import { cvLine } from '../cvLine';
import { CandidateName } from './CandidateName';
import { CandidatePhoto } from './CandidatePhoto';
import { endingPapers } from './candidateFacts';
import { InviteButton } from './InviteButton';

type PoolCandidateCardProps = {
  candidate: PoolCandidate;
  isInvited: boolean;
  onProfile: (candidate: PoolCandidate) => void;
  onInvite: (candidate: PoolCandidate) => void;
};

/**
 * memo compares the props shallowly, so the card is spared a render only if the parent keeps the
 * same candidate object and the same two functions between renders.
 */
export const PoolCandidateCard = memo(
  ({ candidate, isInvited, onProfile, onInvite }: PoolCandidateCardProps) => {
    const cv = cvLine(candidate);
    return (
      <Card as="article" size="sm" padding="none" className="flex flex-col p-4 min-[1400px]:p-5">
        <div className="flex items-center gap-3.5">
          <CandidatePhoto candidate={candidate} />
          <div className="min-w-0 flex-1">
            <h3 className="wrap-break-word line-clamp-2 font-bold text-body">
              <CandidateName candidate={candidate} nameless={tx('İsimsiz Aday')} />
            </h3>
            <p className="truncate text-ink-sub text-sm">{rankDisplayName(candidate.position || '-')}</p>
          </div>
        </div>
        <div className="mt-3.5 mb-4 space-y-1.5 text-[13px]/5">
          <Papers ending={endingPapers(candidate)} />
          {cv && (
            <p className="flex items-center gap-2 text-violet-700 dark:text-violet-300">
              <Sparkles aria-hidden className="size-4 shrink-0" />
              <span className="truncate">{cv}</span>
            </p>
          )}
        </div>
        <div className="mt-auto flex flex-wrap gap-2">
          <Button tone="plain" className="grow px-3!" onClick={() => onProfile(candidate)}>
            {tx('Profil')}
          </Button>
          <InviteButton
            isInvited={isInvited}
            className="grow-[9] bg-accent-soft! px-3! text-accent-ink! hover:bg-surface-selected!"
            onClick={() => onInvite(candidate)}
          />
        </div>
      </Card>
    );
  },
);

/**
 * Three cases: undefined shows nothing, 0 says that the papers are in date, and 2 warns that two
 * papers have less than 90 days left.
 */
function Papers({ ending }: { ending: number | undefined }) {
  // Compared with undefined rather than tested for falsiness, since 0 is an answer of its own and
  // must still show its line.
  if (ending === undefined) return null;
  const Mark = ending > 0 ? FileClock : FileCheck2;
  return (
    <p className={`flex items-center gap-2 font-medium ${ending > 0 ? 'text-warn' : 'text-ok'}`}>
      <Mark aria-hidden className="size-4 shrink-0" />
      {ending > 0 ? tx('{crit} belgesi 90 günden az', { crit: ending }) : tx('Belge süreleri geçerli')}
    </p>
  );
}
