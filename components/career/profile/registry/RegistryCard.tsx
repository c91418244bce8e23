/*
 * Chooses between the first registry query and the view of a stored record with its renewal,
 * depending on whether the account holds gemiadamiData. Once an approved record arrives with the
 * account, the card changes over without a signal from the query.
 */
import { ShieldCheck } from 'lucide-react';
import { FormCard } from '@/components/ui/fields/FormCard';
import type { Profile } from '@/services/account/accountDocument';
import type { CareerProfileState } from '../useCareerProfile';
import { FirstQuery } from './FirstQuery';
import { Renewal } from './Renewal';
import { StoredRecord } from './StoredRecord';
import { useConsent } from './useConsent';
import type { RegistryQuery } from './useRegistryQuery';

type RegistryCardProps = { account: Profile; profile: CareerProfileState; registry: RegistryQuery };

/** What the state knows of the seafarer: asked for once, and renewed a few times a day at most. */
export function RegistryCard({ account, profile, registry }: RegistryCardProps) {
  const record = account.gemiadamiData;
  // Held above both branches, so a tick given in the first query is still there when the card
  // changes to the renewal.
  const consent = useConsent();
  return (
    <FormCard icon={ShieldCheck} title="Gemiadamı Doğrulama" end={<State isVerified={Boolean(record)} />}>
      {record ? (
        <>
          <StoredRecord record={record} />
          <Renewal {...{ account, record, profile, registry, consent }} />
        </>
      ) : (
        <FirstQuery profile={profile} registry={registry} consent={consent} />
      )}
    </FormCard>
  );
}

/**
 * The dot is filled with bg-current, so it takes the green or red that is chosen for the text.
 */
const State = ({ isVerified }: { isVerified: boolean }) => (
  <span
    className={`flex items-center gap-1.5 font-bold text-[11px] tracking-[.05em] ${isVerified ? 'text-ok' : 'text-danger'}`}
  >
    <i className="size-2 rounded-full bg-current" />
    {isVerified ? 'DOĞRULANDI' : 'EKSİK'}
  </span>
);
