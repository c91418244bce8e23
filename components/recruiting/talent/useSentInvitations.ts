import { useCallback, useEffect, useState } from 'react';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import type { Application } from '@/services/applications/application';
import { readPoolInvitations } from '@/services/talentPool/poolReads';

/** Read, not followed: `reload` after each change of one's own. None until the first read is over; one that fails leaves the last ones. */
export function useSentInvitations() {
  const companyUid = useCompanyUid();
  const [invitations, setInvitations] = useState<readonly Application[]>();
  const reload = useCallback(
    () => readPoolInvitations(companyUid).then(setInvitations, () => setInvitations((last = []) => last)),
    [companyUid],
  );
  useEffect(() => void reload(), [reload]);
  return { invitations, reload };
}
