/*
 * Shows one candidate in a sheet: photo, name and rank at the top, then facts, summary, profile
 * sections and the company's notes, with the invitation button in the footer. The panel itself
 * keeps only whether the composed CV is open; the candidate, the invited state and the act of
 * inviting belong to the parent. A failure while ProfileSections renders is caught by a boundary
 * around it alone, so that the notes and the invitation remain usable.
 */
import { FileUser, MapPin, Target } from 'lucide-react';
import { useState } from 'react';
import { ErrorBoundary } from '@/components/core/ErrorBoundary';
import { Button } from '@/components/ui/Button';
import { Fact } from '@/components/ui/figures/Fact';
import { eachOpening } from '@/components/ui/overlays/eachOpening';
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { tx } from '@/i18n/tx';
import type { PoolCandidate } from '@/services/talentPool/poolCandidate';
import { formatExpiry } from '@/utils/dates/crewDates';
import { rankDisplayName } from '@/utils/ranks/rankDisplayName';
import { RegistryCvModal } from '../registryCv/RegistryCvModal';
import { CandidateName } from './CandidateName';
import { CandidatePhoto } from './CandidatePhoto';
import { InviteButton } from './InviteButton';
import { PoolNotes } from './PoolNotes';
import { ProfileSections, Section } from './ProfileSections';

export type CandidateProfilePanelProps = OverlayProps & {
  candidate: PoolCandidate;
  isInvited: boolean;
  onInvite: (candidate: PoolCandidate) => void;
};

/** All that a company may know before the two have met. */
export default eachOpening(CandidateProfilePanel);

/**
 * Must stay a function declaration: eachOpening receives it further up, which works only because
 * declarations are hoisted.
 */
function CandidateProfilePanel({ candidate, isInvited, onInvite, ...overlay }: CandidateProfilePanelProps) {
  const [isCvOpen, setCvOpen] = useState(false);
  // The id is also the key of PoolNotes, so a change of candidate starts the notes anew instead of
  // carrying one person's state over to the next.
  const { id, position = '', availableForWork, availableFrom, goal, location } = candidate;
  // An empty summary falls back to the bio as well, not only a missing one.
  const summary = candidate.summary || candidate.bio;
  const readyFrom = formatExpiry(availableFrom);
  return (
    <Sheet
      {...overlay}
      width={760}
      mark={<CandidatePhoto candidate={candidate} className="mr-2 size-16 text-h3" />}
      title={<CandidateName candidate={candidate} nameless={tx('Aday')} />}
      detail={rankDisplayName(position) + (availableForWork === true ? tx(' · Müsait') : '')}
      footer={
        <InviteButton
          size="lg"
          tone="accent"
          className="w-full"
          isInvited={isInvited}
          onClick={() => {
            // The sheet is asked to close before the parent hears of the invitation, so that
            // whatever onInvite opens follows the closing. Once isInvited is set, InviteButton
            // drops this handler and the sheet stays.
            overlay.onClose();
            onInvite(candidate);
          }}
        />
      }
    >
      <Button tone="plain" icon={FileUser} className="w-full" onClick={() => setCvOpen(true)}>
        {tx('Keldo Özgeçmişini Aç')}
      </Button>
      <p className="mt-4 flex flex-wrap gap-1.5 empty:hidden">
        {goal && <Fact icon={Target}>{tx('Hedef: {goal}', { goal: tx(goal) })}</Fact>}
        {location && <Fact icon={MapPin}>{location}</Fact>}
        {readyFrom && <Fact>{tx('{availFrom} itibarıyla müsait', { availFrom: readyFrom })}</Fact>}
      </p>
      {summary && (
        <Section title={tx('Özet')}>
          <p className="wrap-anywhere whitespace-pre-line text-[15px]/6">{summary}</p>
        </Section>
      )}
      <ErrorBoundary of={[candidate]} instead={tx('Bu adayın profili şu anda gösterilemiyor.')}>
        <ProfileSections candidate={candidate} />
      </ErrorBoundary>
      <Section title={tx('Şirket Notları')}>
        <PoolNotes key={id} seafarerUid={id} />
      </Section>
      <RegistryCvModal open={isCvOpen} onClose={() => setCvOpen(false)} user={candidate} />
    </Sheet>
  );
}
