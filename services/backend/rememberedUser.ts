import type { Auth } from 'firebase/auth';
import { deviceStore } from '@/services/deviceStore';
import { quietly } from '@/utils/quietly';

/** What the sign-in service tells of a user, as far as pages go by it. */
type Told = {
  email?: string;
  emailVerified?: boolean;
  displayName?: string;
  photoUrl?: string;
  providerUserInfo?: readonly Provider[];
};
type Provider = { providerId: string };

const contentOf = (...content: unknown[]) => JSON.stringify(content.map((part) => part ?? ''));
const idsOf = (providers: readonly Provider[] = []) => providers.map(({ providerId }) => providerId).sort();

const REFUSED = 400;

async function takeUp(auth: Auth, answer: Response) {
  await auth.authStateReady();
  const user = auth.currentUser;
  const { users: [told] = [] }: { users?: Told[] } = await answer.json();
  if (!user || user !== auth.currentUser) return;
  if (answer.status === REFUSED) return auth.signOut();
  if (!told) return;
  const { email, emailVerified, displayName, photoURL, providerData } = user;
  const known = contentOf(email, emailVerified, displayName, photoURL, idsOf(providerData));
  const now = contentOf(
    told.email,
    told.emailVerified,
    told.displayName,
    told.photoUrl,
    idsOf(told.providerUserInfo),
  );
  // Only then: every list on the page begins again with it.
  if (now !== known) await user.reload();
}

/** Who has not confirmed the address may have done so elsewhere: that decides who is let in, and is waited for. */
function isTrusted() {
  const users = deviceStore.keysOf('firebase:authUser:').map((key) => deviceStore.readValue(key));
  return users.length > 0 && users.every((user) => (user as { emailVerified?: boolean }).emailVerified);
}

/**
 * At each start the sign-in client asks the backend about the user whom it remembers, and nobody is signed in before the
 * answer: a whole way over the line ahead of everything that somebody wants to see. When the line is gone it goes on
 * with that user at once. So it is told that, and the answer counts when it comes.
 */
export function trustRememberedUser(auth: Auth) {
  if (!isTrusted()) return;
  const { fetch } = globalThis;
  globalThis.fetch = (request, options) => {
    const answer = fetch(request, options);
    if (!String(request).includes('/accounts:lookup?')) return answer;
    answer.then((found) => takeUp(auth, found)).catch(quietly);
    return Promise.reject(new TypeError('not waited for'));
  };
  void auth.authStateReady().finally(() => {
    globalThis.fetch = fetch;
  });
}
