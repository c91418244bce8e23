import type { AccountDocument } from '@/services/account/accountDocument';
import type { Application } from '@/services/applications/application';
import { addOpenAccounts, type KnownAccounts } from '@/services/applications/readApplicants';
import { auth } from '@/services/backend/auth';

export type ApplicantCard = { name?: string; photoURL?: string | null };

const cardOf = ({ name, photoURL, avatarUrl }: AccountDocument & { avatarUrl?: string }): ApplicantCard => ({
  name,
  photoURL: photoURL || avatarUrl,
});

/** By id, as far as the company may read their accounts. */
export async function readApplicantCards(applications: readonly Application[]) {
  const accounts: KnownAccounts = new Map();
  await addOpenAccounts(applications, accounts, await auth.currentUser?.getIdToken());
  return new Map([...accounts].map(([uid, account]) => [uid, cardOf(account)]));
}
