import { useCompanyUid } from '@/components/core/CompanyScreen';
import { useKeptFresh } from '@/components/core/useKeptFresh';
import { useLoaded } from '@/services/backend/useLoaded';
import { readPoolInvitations } from '@/services/talentPool/poolReads';

const LIFETIME = 5000;

/** Read, not followed: `reload` after each change of one's own. */
export function useSentInvitations() {
  const sent = useLoaded(useCompanyUid(), readPoolInvitations);
  useKeptFresh(sent.value, sent.reload, LIFETIME);
  return sent;
}
