import { useEffect, useState } from 'react';
import { onDemand } from '@/components/ui/onDemand';
import { useCloseOnLeave } from '@/components/ui/overlays/useCloseOnLeave';
import type { JobPost } from '@/services/jobs/jobPost';
import type { IlanPaylasimSayfasiProps } from './IlanPaylasimSayfasi';
import { registerSharingHost } from './ilanPaylasimSayfasiniAc';

const IlanPaylasimSayfasi = onDemand<IlanPaylasimSayfasiProps>(async () => ({
  default: (await import('./IlanPaylasimSayfasi')).IlanPaylasimSayfasi,
}));

/** Shows the share sheet for whichever screen asks for it; the root layout mounts it once. */
export function IlanPaylasimHost() {
  const [shared, setShared] = useState<{ job: JobPost; isOpen: boolean }>();
  useEffect(() => registerSharingHost((job) => setShared({ job, isOpen: true })), []);
  // The job stays while the sheet moves out.
  const close = () => setShared((last) => last && { ...last, isOpen: false });
  useCloseOnLeave({ open: shared?.isOpen ?? false, onClose: close });
  if (!shared) return null;
  return <IlanPaylasimSayfasi ilan={shared.job} acik={shared.isOpen} onKapat={close} />;
}
