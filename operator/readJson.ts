import { readFile } from 'node:fs/promises';
import { UsageError } from './command';

/** What a file holds that staff have named. */
export async function readJson(file: string): Promise<unknown> {
  const text = await readFile(file, 'utf8').catch(() => {
    throw new UsageError(`The file "${file}" cannot be read.`);
  });
  try {
    return JSON.parse(text);
  } catch {
    throw new UsageError('The file is no valid JSON.');
  }
}
