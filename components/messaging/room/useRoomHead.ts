import { useEffect, useState } from 'react';
import { tx } from '@/i18n/tx';
import type { ChatRoom } from '@/services/messaging/ChatRoom';
import type { ChatActor } from '@/services/messaging/chatActor';
import type { ChatSummary } from '@/services/messaging/chatSummary';
import { otherIn } from '@/services/messaging/chatThread';
import type { ChatPerson } from '@/services/messaging/directChat';
import {
  fetchPerson,
  fetchRoomDetails,
  otherOfApplication,
  type RoomDetails,
  readRoomDetails,
} from '@/services/messaging/roomDetails';
import { contentOf } from '@/utils/contentOf';
import { asName } from '@/utils/text/asName';

export type RoomHead = {
  title: string;
  /** Nobody has told yet whom the chat is with, or nobody knows. */
  isNameless?: boolean;
  subtitle: string;
  isSupport: boolean;
  /** Who is at the other end; nobody in the support chat. */
  other?: ChatPerson;
};

/** Whom a room is with. `opener` is what the screen before knew of a person, `known` all there is to know. */
export function useRoomHead(
  room: ChatRoom,
  summary: ChatSummary | null | undefined,
  opener?: ChatPerson,
  known?: RoomHead,
): RoomHead {
  const { kind, chatId } = room.thread;
  const isApplication = kind === 'application';
  const [details, setDetails] = useState<RoomDetails>(() => (isApplication ? readRoomDetails(chatId) : {}));
  const parties = summary && `${summary.companyUid} ${summary.candidateUid}`;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the people of an application are asked for once
  useEffect(() => {
    if (!isApplication || !summary || known) return;
    let isOver = false;
    void fetchRoomDetails(chatId, summary, room.me).then((found) => !isOver && setDetails(found));
    return () => {
      isOver = true;
    };
  }, [room, parties]);

  const [person, setPerson] = useState<ChatPerson>();
  const found = headOf(room, summary ?? details.appDetails, details, person ?? opener);
  const stranger = kind === 'direct' && summary !== undefined && found.isNameless && found.other?.uid;
  useEffect(() => {
    if (!stranger) return;
    let isOver = false;
    void fetchPerson(stranger).then((known) => !isOver && setPerson(known));
    return () => {
      isOver = true;
    };
  }, [stranger]);
  // The inbox may not have heard yet what the chat itself remembers.
  const isFoundFirst = known?.isNameless && !found.isNameless;
  const head = isFoundFirst ? { ...found, subtitle: known.subtitle } : (known ?? found);
  // Every message changes the summary, but hardly ever who somebody is: the rows must not be drawn anew for it.
  const [shown, setShown] = useState(head);
  const hasChanged = contentOf(shown) !== contentOf(head);
  if (hasChanged) setShown(head);
  return hasChanged ? head : shown;
}

function headOf(
  { thread: { kind, chatId }, me }: ChatRoom,
  chat: ChatSummary | undefined,
  details: RoomDetails,
  opener?: ChatPerson,
): RoomHead {
  if (kind === 'support')
    return { title: tx('Keldo Resmî Destek'), subtitle: tx('Sistem Yöneticisi'), isSupport: true };
  const other =
    kind === 'direct' ? personIn(chat, otherIn(chatId, me.uid), opener) : partyOf(chat, me, details);
  const name = other?.name;
  return {
    title: name || tx('Kullanıcı'),
    isNameless: !name,
    subtitle: (kind === 'application' && (chat?.jobTitle || chat?.position)) || tx('Direkt İletişim'),
    isSupport: false,
    other,
  };
}

function personIn(chat: ChatSummary | undefined, uid?: string, opener?: ChatPerson) {
  if (!uid) return opener;
  const known = chat?.participantInfo?.[uid];
  return {
    uid,
    name: asName(known?.name) || asName(opener?.name),
    photoURL: known?.photoURL || opener?.photoURL || null,
  };
}

/** The application names both sides; the other one's account, once it is read, knows better. */
function partyOf(
  chat: ChatSummary | undefined,
  me: ChatActor,
  { otherUserId, otherUserName, otherUserPhoto }: RoomDetails,
): ChatPerson | undefined {
  const uid = (chat && otherOfApplication(chat, me)) ?? otherUserId;
  if (!uid) return undefined;
  const name = otherUserName || (me.side === 'candidate' ? chat?.companyName : chat?.candidateName);
  return { uid, name: asName(name), photoURL: otherUserPhoto };
}
