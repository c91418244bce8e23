import type { AccountDocument } from '@/services/account/accountDocument';
import { companyLogoOf } from '@/services/account/accountDocument';
import { readAccount } from '@/services/account/accountStore';
import { deviceStore } from '@/services/deviceStore';
import { asName } from '@/utils/text/asName';
import type { ChatActor } from './chatActor';
import type { ChatSummary } from './chatSummary';

const BEGINNING = '@keldo_chat_details_';

/** What the head of an application's chat showed last. */
export type RoomDetails = {
  appDetails?: ChatSummary;
  otherUserName?: string | null;
  otherUserPhoto?: string | null;
  otherUserId?: string | null;
};

export const readRoomDetails = (id: string) => (deviceStore.readValue(BEGINNING + id) ?? {}) as RoomDetails;

type OlderAccount = AccountDocument & { avatarUrl?: string };
const photoOf = (account: OlderAccount) => account.photoURL || account.avatarUrl || companyLogoOf(account);

export const otherOfApplication = ({ companyUid, candidateUid }: ChatSummary, { side }: ChatActor) =>
  side === 'candidate' ? companyUid : candidateUid;

/** Asks who is at the other end of an application, and remembers it for the next opening. */
export async function fetchRoomDetails(
  id: string,
  summary: ChatSummary,
  me: ChatActor,
): Promise<RoomDetails> {
  const otherUserId = otherOfApplication(summary, me);
  const account = otherUserId ? await readAccount(otherUserId).catch(() => undefined) : undefined;
  const known = readRoomDetails(id);
  const nameThere = me.side === 'candidate' ? summary.companyName : summary.candidateName;
  const details = {
    appDetails: summary,
    otherUserId,
    otherUserName: [account?.name, account?.displayName, nameThere].find(asName) ?? null,
    otherUserPhoto: account ? photoOf(account) || null : (known.otherUserPhoto ?? null),
  };
  deviceStore.writeValue(BEGINNING + id, details);
  return details;
}
