import {
  collection,
  type DocumentData,
  documentId,
  type FieldPath,
  getDocs,
  type QueryConstraint,
  type QueryDocumentSnapshot,
  query,
  where,
} from 'firebase/firestore';
import { chunkArray } from '@/utils/chunkArray';
import { db } from './db';

type Answer = {
  values: string[];
  docs: QueryDocumentSnapshot<DocumentData>[];
  /** By the device, which does not know all that there is. */
  isRemembered: boolean;
};

/** One query per chunk, all at once. A chunk whose query fails is missing from the answers. */
async function askInChunks(
  collectionName: string,
  field: string | FieldPath,
  values: readonly unknown[],
  constraints: readonly QueryConstraint[] = [],
): Promise<Answer[]> {
  const texts = new Set(values.filter((value): value is string => typeof value === 'string' && value !== ''));
  const answers = await Promise.allSettled(
    chunkArray([...texts]).map(async (chunk) => {
      const chunkQuery = query(collection(db, collectionName), where(field, 'in', chunk), ...constraints);
      const { docs, metadata } = await getDocs(chunkQuery);
      return { values: chunk, docs, isRemembered: metadata.fromCache };
    }),
  );
  return answers.flatMap((answer) => (answer.status === 'fulfilled' ? [answer.value] : []));
}

/**
 * Id to fields; null for an id that the backend does not know. One that could not be asked for is absent: neither a failed
 * query nor the device's memory is such an answer. Never fails.
 */
export async function fetchDocsOrNull(
  collectionName: string,
  ids: readonly unknown[],
): Promise<Map<string, DocumentData | null>> {
  const answers = await askInChunks(collectionName, documentId(), ids);
  const found = new Map<string, DocumentData | null>();
  for (const { values, docs, isRemembered } of answers) {
    if (!isRemembered) for (const id of values) found.set(id, null);
    for (const doc of docs) found.set(doc.id, doc.data());
  }
  return found;
}

/** The constraints hold within each chunk of 30 values: a limit of n gives up to n documents per chunk. */
export async function queryDocsByFieldIn(
  collectionName: string,
  field: string,
  values: readonly unknown[],
  constraints: readonly QueryConstraint[] = [],
): Promise<QueryDocumentSnapshot<DocumentData>[]> {
  return (await askInChunks(collectionName, field, values, constraints)).flatMap(({ docs }) => docs);
}

export async function groupDocsByFieldIn(
  collectionName: string,
  field: string,
  values: readonly unknown[],
  constraints: readonly QueryConstraint[] = [],
): Promise<Map<string, DocumentData[]>> {
  const groups = new Map<string, DocumentData[]>();
  for (const doc of await queryDocsByFieldIn(collectionName, field, values, constraints)) {
    const value: unknown = doc.get(field);
    if (typeof value !== 'string') continue;
    groups.set(value, [...(groups.get(value) ?? []), doc.data()]);
  }
  return groups;
}
