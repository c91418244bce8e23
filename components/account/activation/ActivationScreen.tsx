import { SeaChart } from '@/components/account/signIn/SeaChart';
import { useOwnProfile } from '@/components/core/useOwnProfile';
import type { Profile } from '@/services/account/accountDocument';
import { ActivationWelcome } from './ActivationWelcome';
import { IdentityCard } from './IdentityCard';
import { RegistryQuery } from './RegistryQuery';
import { useActivation } from './useActivation';

/** Where a new seafarer's account is confirmed by the state registry. Seafarers read Turkish: nothing is translated. */
export function ActivationScreen() {
  const profile = useOwnProfile();
  return (
    <main className="relative isolate flex min-h-full flex-col px-4 pt-4 pb-[calc(40px+var(--foot-taken))] md:px-8 md:pt-6">
      <SeaChart />
      {profile && <ActivationSteps profile={profile} />}
    </main>
  );
}

function ActivationSteps({ profile }: { profile: Profile }) {
  const activation = useActivation(profile);
  const { step, found, busy, finishActivation } = activation;
  if (step === 'loading') return <RegistryQuery isDone={found !== null} />;
  if (step === 'identity-card' && found)
    return <IdentityCard record={found.record} busy={busy} onFinish={finishActivation} />;
  return <ActivationWelcome activation={activation} hasStoredIdentity={Boolean(profile.tckn)} />;
}
