import {
  deleteField,
  doc,
  type FieldValue,
  getDoc,
  limitToLast,
  orderBy,
  query,
  serverTimestamp,
  writeBatch,
} from 'firebase/firestore';
import { messagesOf, sessionsOf } from '@/services/assistants/chatSessions';
import { db } from '@/services/backend/db';
import { readDocs } from '@/services/backend/readDocs';
import { deviceStore } from '@/services/deviceStore';
import { meterQuery } from '@/services/meters/readMeter';
import { chunkArray } from '@/utils/chunkArray';
import { beginningOf } from '@/utils/text/beginningOf';
import type { AssistantMessage, Said } from './assistantMessage';
import { newId } from './StaffTalk';
import { deviceKey, LONGEST_TITLE } from './storedTalk';

const MOST_MESSAGES = 200;
const MOST_WRITES = 450;
const MOST_OLD = 60;

export type StoredTalk = {
  said: readonly Said[];
  /** Of the next message. */
  nextSeq: number;
  /** There may be older messages. */
  isCut: boolean;
  /** Older versions kept the messages in the conversation's own document: they have to be written anew. */
  isOld: boolean;
};

/** The newest messages, the oldest first. */
export async function readTalk(uid: string, session: string): Promise<StoredTalk> {
  const newest = query(messagesOf(uid, session), orderBy('seq'), limitToLast(MOST_MESSAGES));
  const { docs } = await readDocs(newest);
  meterQuery('Staff assistant · messages', docs);
  if (docs.length > 0) {
    const said = docs.map((stored) => {
      const { seq, createdAt, ...message } = stored.data();
      return { ...message, id: stored.id } as Said;
    });
    const nextSeq = Number(docs.at(-1)!.get('seq')) + 1;
    return { said, nextSeq, isCut: docs.length === MOST_MESSAGES, isOld: false };
  }
  const old: unknown = (await getDoc(doc(sessionsOf(uid), session))).get('messages');
  const said = (Array.isArray(old) ? old : []).map((message: AssistantMessage) => ({
    ...message,
    id: newId(),
  }));
  return { said, nextSeq: 0, isCut: false, isOld: true };
}

export type TalkChange = {
  session: string;
  isNew: boolean;
  /** Left out, it stays. */
  title?: string;
  added: readonly Said[];
  /** Ids. */
  removed: readonly string[];
  /** Of the first one added. */
  seq: number;
};

/** The answered promise waits for the server; without a connection the device keeps the change until then. */
export async function storeTalk(uid: string, change: TalkChange): Promise<void> {
  const { session, isNew, title, added, removed, seq } = change;
  const now = serverTimestamp();
  const place = doc(sessionsOf(uid), session);
  const messages = messagesOf(uid, session);
  const writes = [
    ...removed.map((id) => ({ id, fields: null })),
    ...added.map(({ id, progress, ...message }, index) => ({
      id,
      // Through JSON: the store refuses fields without a value.
      fields: { ...JSON.parse(JSON.stringify(message)), seq: seq + index, createdAt: now },
    })),
  ];
  const commits = chunkArray(writes, MOST_WRITES).map((some, index) => {
    const batch = writeBatch(db);
    if (index === 0) {
      const fields: Record<string, string | FieldValue> = { lastUpdatedAt: now, messages: deleteField() };
      if (title) fields.title = title;
      if (isNew) Object.assign(fields, { context: 'company', createdAt: now });
      batch.set(place, fields, { merge: true });
    }
    for (const { id, fields } of some) {
      if (fields) batch.set(doc(messages, id), fields);
      else batch.delete(doc(messages, id));
    }
    return batch.commit();
  });
  await Promise.all(commits);
}

/** What an earlier version, or a page that was loaded anew, has left on the device joins the others. */
export async function storeLeftTalk(uid: string): Promise<void> {
  const legacyKey = deviceKey(uid);
  const store = async (key: string) => {
    const left = deviceStore.readValue(key);
    const change = key === legacyKey ? legacyTalk(left) : (left as TalkChange | null);
    if (change) await storeTalk(uid, change);
    deviceStore.remove(key);
  };
  await Promise.all(deviceStore.keysOf(legacyKey).map(store));
}

function legacyTalk(old: unknown): TalkChange | undefined {
  const said = (Array.isArray(old) ? old : []) as AssistantMessage[];
  const first = said.find(({ sender }) => sender === 'user');
  if (!first) return undefined;
  return {
    session: 'company_chat', // always the same: without a connection the move is tried again
    isNew: true,
    title: beginningOf(first.text || 'Önceki Sohbet', LONGEST_TITLE),
    added: said.slice(-MOST_OLD).map((message, index) => ({ ...message, id: String(index) })),
    removed: [],
    seq: 0,
  };
}
