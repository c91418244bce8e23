import type { AccountDocument } from '@/services/account/accountDocument';
import { companyLogoOf } from '@/services/account/accountDocument';
import { readAccount } from '@/services/account/accountStore';
import { deviceStore } from '@/services/deviceStore';
import { asName } from '@/utils/text/asName';
import type { ChatActor } from './chatActor';
import type { ChatSummary } from './chatSummary';
import type { ChatPerson } from './directChat';

const BEGINNING = '@keldo_chat_details_';

/** Who the head of a chat named last. */
export type RoomDetails = {
  appDetails?: ChatSummary;
  otherUserName?: string | null;
  otherUserPhoto?: string | null;
  otherUserId?: string | null;
};

export const readRoomDetails = (id: string) => (deviceStore.readValue(BEGINNING + id) ?? {}) as RoomDetails;

type OlderAccount = AccountDocument & { avatarUrl?: string };
const photoOf = (account: OlderAccount) => account.photoURL || account.avatarUrl || companyLogoOf(account);

/** Before the first word nothing but the screen before tells who the other one of a direct chat is. */
export const rememberPerson = (id: string, { uid, name, photoURL }: ChatPerson) =>
  deviceStore.writeValue(BEGINNING + id, {
    otherUserId: uid,
    otherUserName: name,
    otherUserPhoto: photoURL,
  } satisfies RoomDetails);

/** Of the other one of a direct chat, as this device knows them; without a name if it does not. */
export function rememberedPerson(id: string, uid: string): ChatPerson {
  const { otherUserId, otherUserName, otherUserPhoto } = readRoomDetails(id);
  return otherUserId === uid
    ? { uid, name: asName(otherUserName), photoURL: otherUserPhoto }
    : { uid, name: '', photoURL: null };
}

/** Companies show their account to everybody, seafarers to the companies that know them. */
export async function fetchPerson(uid: string): Promise<ChatPerson | undefined> {
  const account = await readAccount(uid).catch(() => undefined);
  const name = [account?.companyName, account?.name, account?.displayName].find(asName);
  return account && name ? { uid, name, photoURL: photoOf(account) } : undefined;
}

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
