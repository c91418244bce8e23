import { CareerProfileForm, type CareerProfileFormProps } from './CareerProfileForm';
import { RegistryDialogs } from './registry/RegistryDialogs';
import { useRegistryQuery } from './registry/useRegistryQuery';
import { useCertificateUpload } from './useCertificateUpload';
import { useProfileStoring } from './useProfileStoring';

export type ProfileTabProps = Pick<CareerProfileFormProps, 'account' | 'profile' | 'card' | 'onCardSeen'> & {
  /** The other tab may be in front: what has been begun here goes on. */
  isShown: boolean;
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
