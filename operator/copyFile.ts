import { servedAs } from '@/utils/servedAs';
import type { Bucket } from './connect';

export type File = ReturnType<Bucket['file']>;

/** Copies a stored file into this folder. Its sender chose the stored name: the copy's ending is of a type that no machine runs. */
export async function copyFile(file: File, name: string) {
  const [{ contentType, generation }] = await file.getMetadata();
  const { name: destination } = servedAs(name, contentType);
  await file.download({ destination });
  return { destination, generation: String(generation) };
}
