import { isDeepStrictEqual } from 'node:util';
import { db } from './backend';

/**
 * Brings what follows from a document to a place outside the document store. Events may come twice and in any order, so
 * it goes by what the document says now. No transaction covers both places: it looks again after writing.
 */
export async function carryOver<Document, Result>(
  path: string,
  resultOf: (stored: Document | undefined) => Result,
  write: (result: Result) => Promise<unknown>,
): Promise<void> {
  const read = async () => resultOf((await db.doc(path).get()).data() as Document | undefined);
  for (;;) {
    const result = await read();
    await write(result);
    if (isDeepStrictEqual(await read(), result)) return;
  }
}
