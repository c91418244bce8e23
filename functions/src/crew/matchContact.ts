import type { AccountDocument } from '@/services/account/accountDocument';
import type { ContactItem, MatchedAccount, MatchOrder } from '@/services/crew/matchedAccount';
import { accountInShape } from '@/utils/profile/accountInShape';
import { phoneKey } from '@/utils/text/phoneDigits';

export type KnownAccount = AccountDocument & { uid: string };

export const emailKey = (email: string | null | undefined) => (email ?? '').trim().toLowerCase();

const KEYS = {
  email: ({ email }: { email?: string | null }) => emailKey(email),
  phone: ({ phone }: { phone?: string }) => phoneKey(phone),
};
const ORDERS = { 'email-first': ['email', 'phone'], 'phone-first': ['phone', 'email'] } as const;

/** What a crew record takes over, and nothing else that the account holds. */
function shownPartOf(
  account: KnownAccount,
  { email = '', phone = '' }: ContactItem,
): Omit<MatchedAccount, 'matchedBy'> {
  const { uid, name = '', position = '', rank = '', photoURL, gemiadamiData } = account;
  const certificates = gemiadamiData?.trainingCertificates ?? [];
  const entries = Object.entries(accountInShape(account).documents ?? {}).flatMap(([key, entry]) => {
    const { expiryDate, verificationStatus } = entry ?? {};
    return expiryDate ? [[key, { expiryDate, verificationStatus }]] : [];
  });
  return {
    // Contact data go back as they came: who knows a number must not learn the address.
    ...{ uid, name, position, rank, photoURL: photoURL ?? '', email, phone },
    ...(gemiadamiData && {
      gemiadamiData: {
        walletInfo: { dateOfExpiry: gemiadamiData.walletInfo?.dateOfExpiry },
        trainingCertificates: certificates.map(({ name, stcwRule, dateOfExpiry }) => ({
          ...{ name, stcwRule, dateOfExpiry },
        })),
      },
    }),
    documents: Object.fromEntries(entries),
  };
}

/**
 * The account that fits somebody's contact data, by the one of them that comes first. A number that several accounts have
 * is an agent's, or a family's, and tells nobody's.
 */
export function matchContact(
  item: ContactItem,
  order: MatchOrder,
  accounts: readonly KnownAccount[],
): MatchedAccount | null {
  for (const matchedBy of ORDERS[order]) {
    const keyOf = KEYS[matchedBy];
    const key = keyOf(item);
    const [found, ...others] = key ? accounts.filter((account) => keyOf(account) === key) : [];
    if (found && others.length === 0) return { ...shownPartOf(found, item), matchedBy };
  }
  return null;
}
