import { Worker } from 'node:worker_threads';

const PATIENCE = 5_000;

/**
 * The text of a PDF: its lines, each as the cells of a table. Empty for a scan, a broken file and one that takes too
 * much time or memory: therefore it is read in a thread of its own, which can be stopped.
 */
export function readPdfCells(content: Uint8Array): Promise<string[][]> {
  const worker = new Worker(new URL('./ships/pdfWorker.js', import.meta.url), {
    workerData: content,
    resourceLimits: { maxOldGenerationSizeMb: 256 },
    stdout: true, // the reader's remarks on odd files are of no use in the log
    stderr: true,
  });
  return new Promise<string[][]>((resolve) => {
    const timer = setTimeout(() => resolve([]), PATIENCE);
    worker.once('message', resolve);
    worker.once('error', () => resolve([]));
    worker.once('exit', () => {
      clearTimeout(timer);
      resolve([]);
    });
  }).finally(() => worker.terminate());
}
