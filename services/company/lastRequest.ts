import { auth } from '@/services/backend/auth';
import { forgetDeletedAccount } from '@/services/profile/forgetDeletedAccount';
import { FUNCTIONS_REGION, firebaseConfig, localBackend } from '@/services/settings';
import { quietly } from '@/utils/quietly';

const { projectId } = firebaseConfig;
const ADDRESS = localBackend
  ? `${localBackend.url}/${projectId}/${FUNCTIONS_REGION}/deleteMyAccount`
  : `https://${FUNCTIONS_REGION}-${projectId}.cloudfunctions.net/deleteMyAccount`;

/** Removes the account by a request that outlives its page: the functions' client would still ask for a token then. */
export async function prepareRemoval(uid: string) {
  const token = await auth.currentUser?.getIdToken();
  return () => {
    fetch(ADDRESS, {
      method: 'POST',
      keepalive: true,
      headers: { 'content-type': 'application/json', authorization: `Bearer ${token}` },
      body: JSON.stringify({ data: { registration: 'left' } }),
    }).catch(quietly);
    void forgetDeletedAccount(uid);
  };
}
