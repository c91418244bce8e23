import type { DocumentSnapshot } from 'firebase-admin/firestore';
import { onDocumentWritten } from 'firebase-functions/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { DocumentChange } from '@/services/storedDocument';
import { isCompanyRole } from '@/utils/isCompanyRole';
import { auth, following } from '../shared/backend';
import { carryOver } from '../shared/carryOver';
import { isAddressShut, shutAddress, shutAddresses } from '../shared/shutAddresses';
import { remove } from './deletion/untilNone';
import { unlessGone } from './unlessGone';

type Account = AccountDocument | undefined;

/** Staff who are out with their company have done nothing. */
const isBanned = (account: Account) => account?.status === 'banned' && !account.bannedWithCompany;

async function shut(uid: string, { role, email }: AccountDocument): Promise<void> {
  const record = await auth.getUser(uid).catch(unlessGone);
  // A sign-in can take on a stranger's address, but not confirm it. A seafarer's account keeps the one of the registration;
  // in the others anything may stand.
  const address = record?.emailVerified || isCompanyRole(role) ? record?.email : (email ?? record?.email);
  if (address) await shutAddress(address).set({ uid });
}

/** An account that was written anew by the same id says nothing of the ban of the one before. */
const isStillThere = async ({ ref, createTime }: DocumentSnapshot) =>
  createTime !== undefined && (await ref.get()).createTime?.isEqual(createTime);

/**
 * Whoever is banned does not come back with the same address. That outlives sign-in and account; Keldo's staff open the
 * address again.
 */
export const keepAddressShut = onDocumentWritten(
  following('users/{uid}'),
  async ({ params: { uid }, data }) => {
    const [before, after]: Account[] = [data?.before.data(), data?.after.data()];
    // A company can take a member's account away and write a new one for the same sign-in.
    if (!before && after && (await isAddressShut((await auth.getUser(uid).catch(unlessGone))?.email)))
      await data!.after.ref.update({ status: 'banned' } satisfies DocumentChange<AccountDocument>);
    if (!after || isBanned(before) === isBanned(after)) return;
    await carryOver(
      `users/${uid}`,
      (account: Account) => account && isBanned(account),
      async (isShut) => {
        if (isShut) await shut(uid, after);
        else if (isShut === false && (await isStillThere(data!.after)))
          await remove(shutAddresses.where('uid', '==', uid));
      },
    );
  },
);
