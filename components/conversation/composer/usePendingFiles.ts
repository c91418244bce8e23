import { useCallback, useRef, useState } from 'react';

export type PendingFile<Stored = unknown> = {
  id: string;
  file: File;
  status: 'uploading' | 'ready' | 'error';
  /** 0 to 100. */
  progress: number;
  /** What the upload gave; set when ready. */
  stored?: Stored;
};

type Upload<Stored> = (file: File, onProgress: (percent: number) => void) => Promise<Stored>;

/**
 * Files that are uploaded while their message is written. Each goes by itself; one that is removed meanwhile does not
 * come back, a failed one stays until it is removed or uploaded again.
 */
export function usePendingFiles<Stored>(upload: Upload<Stored>) {
  const [files, setFiles] = useState<readonly PendingFile<Stored>[]>([]);
  const count = useRef(0);
  const change = (id: string, fields: Partial<PendingFile<Stored>>) =>
    setFiles((all) => all.map((one) => (one.id === id ? { ...one, ...fields } : one)));

  const begin = ({ id, file }: PendingFile) =>
    upload(file, (progress) => change(id, { progress })).then(
      (stored) => change(id, { status: 'ready', progress: 100, stored }),
      () => change(id, { status: 'error' }),
    );

  /** Settles when each has been stored or has failed. */
  const add = async (added: readonly File[]) => {
    const pending = added.map((file) => ({
      id: `file-${++count.current}`,
      file,
      status: 'uploading' as const,
      progress: 0,
    }));
    setFiles((all) => [...all, ...pending]);
    await Promise.all(pending.map(begin));
  };
  const retry = (id: string) => {
    const failed = files.find((one) => one.id === id && one.status === 'error');
    if (!failed) return;
    change(id, { status: 'uploading', progress: 0 });
    void begin(failed);
  };
  const remove = useCallback((id: string) => setFiles((all) => all.filter((one) => one.id !== id)), []);
  const clear = useCallback(() => setFiles([]), []);
  /** Those of a message that could not be sent. */
  const putBack = useCallback(
    (unsent: readonly PendingFile<Stored>[]) => setFiles((all) => [...unsent, ...all]),
    [],
  );
  return { files, add, retry, remove, clear, putBack };
}
