import type { SheetAnswer } from './sheetAnswer';

/** A crew list of thousands of people has less than one. */
const MOST_BYTES = 10_000_000;
/** What takes longer is no crew list. */
const PATIENCE = 10_000;

/** Reads the people out of a spreadsheet beside the page, which stays free whatever is in the file. */
export async function readSpreadsheet(file: Blob): Promise<SheetAnswer> {
  if (file.size > MOST_BYTES) return { fault: 'tooLarge' };
  // Fails for a file that another program holds, or on a drive that is gone.
  const content = await file.arrayBuffer().catch(() => undefined);
  if (!content) return { fault: 'unreadable' };
  const bytes = new Uint8Array(content);
  const worker = new Worker(new URL('./sheetWorker.ts', import.meta.url), { type: 'module' });
  const answer = await new Promise<SheetAnswer>((resolve) => {
    setTimeout(resolve, PATIENCE, { fault: 'tooSlow' });
    worker.onmessage = ({ data }) => resolve(data);
    worker.onerror = () => resolve({ fault: 'unreadable' });
    worker.postMessage(bytes, [bytes.buffer]);
  });
  worker.terminate();
  return answer;
}
