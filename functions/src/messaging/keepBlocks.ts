import type { Application } from '@/services/applications/application';
import type { DirectChat } from '@/services/messaging/directChat';
import { tree } from '../shared/backend';
import { carryOver } from '../shared/carryOver';
import type { Chat } from './chat';

type Summary = Partial<Application> & Partial<DirectChat>;

/** Who may write nothing more, because the other side has said so. */
function blockedIn(id: string, { companyUid, candidateUid, blockedBy = {} }: Summary) {
  const sides = companyUid && candidateUid ? [companyUid, candidateUid] : id.split('_');
  const blocked = sides.filter((uid) => sides.some((other) => other !== uid && blockedBy[other]));
  return Object.fromEntries(blocked.map((uid) => [uid, true]));
}

/** Brings a chat's blocks to its messages: there the access rules refuse what a blocked person writes. */
export const keepBlocks = ({ kind, id }: Chat, collection: string) =>
  carryOver(
    `${collection}/${id}`,
    (summary: Summary | undefined) => blockedIn(id, summary ?? {}),
    (blocked) => tree().ref(`chats/${kind}/${id}/blocked`).set(blocked),
  );
