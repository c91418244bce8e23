import { useState } from 'react';
import { LoadFailed } from '@/components/ui/lists/LoadFailed';
import { onDemand } from '@/components/ui/onDemand';
import { CareerProfileSkeleton } from './CareerProfileSkeleton';
import type { ProfileTabProps } from './OpenedProfileTab';

const OpenedProfileTab = onDemand<ProfileTabProps>(
  () => import('./OpenedProfileTab'),
  <LoadFailed title="Profil yüklenemedi." />,
  ({ isShown }) => isShown && <CareerProfileSkeleton />,
);

/** The career screen's second tab. Once opened it stays: a query or an upload goes on while the mentor is in front. */
export function ProfileTab(props: ProfileTabProps) {
  const [wasShown, setWasShown] = useState(props.isShown);
  if (props.isShown && !wasShown) setWasShown(true);
  return wasShown && <OpenedProfileTab {...props} />;
}
