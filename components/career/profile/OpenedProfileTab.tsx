import type { Profile } from '@/services/account/accountDocument';
import { CareerProfileForm } from './CareerProfileForm';
import { RegistryDialogs } from './registry/RegistryDialogs';
import { useRegistryQuery } from './registry/useRegistryQuery';
import type { CareerProfileState } from './useCareerProfile';
import { useCertificateUpload } from './useCertificateUpload';
import { useProfileStoring } from './useProfileStoring';

export type ProfileTabProps = {
  /** The other tab may be in front: what has been begun here goes on. */
  isShown: boolean;
  account: Profile;
  profile: CareerProfileState;
  /** To be brought into view. */
  card?: string;
  onCardSeen: () => void;
};

export default function OpenedProfileTab({ isShown, account, profile, ...wanted }: ProfileTabProps) {
  const storing = useProfileStoring(account, profile);
  const registry = useRegistryQuery(account, profile);
  const certificateUpload = useCertificateUpload(account);
  return (
    <>
      {isShown && (
        <CareerProfileForm {...{ account, profile, storing, registry, certificateUpload }} {...wanted} />
      )}
      <RegistryDialogs account={account} registry={registry} />
    </>
  );
}
