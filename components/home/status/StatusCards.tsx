/*
 * Renders the row of cards on the home that shows what an account still has open: availability,
 * expiry, profile completion and activation. Account and completion come in as props, and each
 * card is shown or left out by a condition on them. Two local flags hold what the reader has done:
 * one opens the profile wizard from the completion card, the other hides the activation card.
 */
import { useState } from 'react';
import { ProfileWizard } from '@/components/profile/wizard/ProfileWizard';
import { onDemand } from '@/components/ui/onDemand';
import type { Profile } from '@/services/account/accountDocument';
import { isCompanyRole } from '@/utils/isCompanyRole';
import type { calculateProfileCompletion } from '@/utils/profile/calculateProfileCompletion';
import type { ActivationCardProps } from './ActivationCard';
import { AvailabilityCard } from './AvailabilityCard';
import { CompletionCard } from './CompletionCard';
import type { ExpiryCardProps } from './ExpiryCard';

// Guests have neither.
export const ExpiryCard = onDemand<ExpiryCardProps>(() => import('./ExpiryCard'));
const ActivationCard = onDemand<ActivationCardProps>(() => import('./ActivationCard'));

type StatusCardsProps = {
  account: Profile | null;
  completion: ReturnType<typeof calculateProfileCompletion>;
};

/** Where the account stands, and what to do about it. */
export function StatusCards({ account, completion }: StatusCardsProps) {
  const [isWizardOpen, setWizardOpen] = useState(false);
  // Lives only in this component's state, so a dismissed card is back after a new mount if its
  // conditions still hold.
  const [isActivationClosed, setActivationClosed] = useState(false);
  const { percent, missingKeys } = completion;
  const isSeafarer = !isCompanyRole(account?.role);
  // Once activationSkipped is truthy the account cannot be null, so the rest reads it without a
  // question mark and ActivationCard can take it as it is.
  const mayActivate = account?.activationSkipped && !account.gemiadamiData;
  // Only an explicit false in availableForWork counts as unavailable; a missing field or a null
  // account counts as available.
  return (
    <div className="flex flex-wrap gap-4 [--n:2] *:min-w-0 *:flex-[1_1_330px] lg:gap-5">
      {isSeafarer && (
        <AvailabilityCard isAvailable={account?.availableForWork !== false} uid={account?.uid} />
      )}
      {isSeafarer && account && <ExpiryCard account={account} />}
      {percent < 100 && <CompletionCard completion={completion} onPress={() => setWizardOpen(true)} />}
      {mayActivate && !isActivationClosed && (
        <ActivationCard account={account} percent={percent} onDismiss={() => setActivationClosed(true)} />
      )}
      <ProfileWizard visible={isWizardOpen} missingKeys={missingKeys} onClose={() => setWizardOpen(false)} />
    </div>
  );
}
