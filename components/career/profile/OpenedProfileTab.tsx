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
};

export default function OpenedProfileTab({ isShown, account, profile }: ProfileTabProps) {
  const storing = useProfileStoring(account, profile);
  const registry = useRegistryQuery(account, profile);
  const certificateUpload = useCertificateUpload(account);
  return (
    <>
      {isShown && <CareerProfileForm {...{ account, profile, storing, registry, certificateUpload }} />}
      <RegistryDialogs account={account} registry={registry} />
    </>
  );
}
