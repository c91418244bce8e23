/*
 * Copies the two sides of an application into the realtime tree, where `isPartyOf` looks them up,
 * and clears the chat when there are no such sides. Creation and deletion share one handler that
 * takes nothing but the id from the event.
 */
import { onDocumentCreated, onDocumentDeleted } from 'firebase-functions/firestore';
import type { Application } from '@/services/applications/application';
import type { ChatParties } from '@/services/messaging/chatParties';
import { following, tree } from '../shared/backend';
import { carryOver } from '../shared/carryOver';
import { removeThread } from './removeThread';

/**
 * Both sides are needed; with one missing the application counts as having no parties.
 */
const partiesOf = ({ companyUid, candidateUid }: Partial<Application> = {}): ChatParties | undefined =>
  companyUid && candidateUid ? { companyUid, candidateUid } : undefined;

async function removeChat(id: string): Promise<void> {
  // The parties go first, so `isPartyOf` already refuses both sides while messages and files are
  // being removed.
  await tree().ref(`chatParties/${id}`).remove();
  await removeThread({ kind: 'application', id });
}

const keepChat = ({ params: { id } }: { params: { id: string } }) =>
  carryOver(`applications/${id}`, partiesOf, (parties) =>
    parties ? tree().ref(`chatParties/${id}`).set(parties) : removeChat(id),
  );

const APPLICATION = following('applications/{id}');

/** The chat of an application is open to its two sides as long as the application is there. */
export const openApplicationChat = onDocumentCreated(APPLICATION, keepChat);
export const removeApplicationChat = onDocumentDeleted(APPLICATION, keepChat);
