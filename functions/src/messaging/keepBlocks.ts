import type { Application } from '@/services/applications/application';
import type { DirectChat } from '@/services/messaging/directChat';
import { tree } from '../shared/backend';
import { carryOver } from '../shared/carryOver';
import { type Chat, summaryPath } from './chat';

type Summary = Partial<Application> & Partial<DirectChat>;

/** Who may write nothing more, because the other side has said so. */
function blockedIn(id: string, { companyUid, candidateUid, blockedBy = {} }: Summary) {
  const sides = companyUid && candidateUid ? [companyUid, candidateUid] : id.split('_');
  const blocked = sides.filter((uid) => sides.some((other) => other !== uid && blockedBy[other]));
  return Object.fromEntries(blocked.map((uid) => [uid, true]));
}

/** Brings a chat's blocks to its messages: there the access rules refuse what a blocked person writes. */
export const keepBlocks = (chat: Chat) =>
  carryOver(
    summaryPath(chat),
    (summary: Summary | undefined) => blockedIn(chat.id, summary ?? {}),
    (blocked) => tree().ref(`chats/${chat.kind}/${chat.id}/blocked`).set(blocked),
  );
