import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDroppedFile } from '@/components/core/useDroppedFile';
import { pause } from '@/utils/pause';
import type { Particular } from '@/utils/ships/shipParticulars';
import {
  cleanParticular,
  fromHanded,
  fromPicked,
  type HandedFile,
  type ParticularsFile,
  readParticulars,
} from './particularsFile';

const PAUSE = 1_000;
const NONE: readonly (HandedFile | ParticularsFile)[] = [];

/** The uploader's files, which of them is chosen, and how they are read. */
export function useParticularsFiles(initialFiles = NONE) {
  const [files, setFiles] = useState<readonly ParticularsFile[]>([]);
  const [chosenId, setChosenId] = useState<string>();
  // Phones show one of the two.
  const [pane, setPane] = useState<'list' | 'detail'>('list');
  const latest = useRef(files);
  useEffect(() => {
    latest.current = files;
    return () => {
      latest.current = []; // who reads one file after the other stops
    };
  }, [files]);

  const change = (id: string, part: Partial<ParticularsFile>) =>
    setFiles((list) => list.map((file) => (file.id === id ? { ...file, ...part } : file)));

  const take = (handed: typeof NONE) => {
    const added = handed
      .filter(({ name }) => !files.some((file) => file.name === name))
      .map((file) => ('status' in file ? file : fromHanded(file)));
    if (!added.length) return;
    setFiles([...files, ...added]);
    setChosenId(chosenId ?? added[0]!.id);
  };
  const takeHanded = useEffectEvent(take);
  useEffect(() => takeHanded(initialFiles), [initialFiles]);

  useDroppedFile((file, kind) => {
    if (kind === 'spreadsheet') return;
    const dropped = fromHanded(file);
    setFiles((list) => [...list, dropped]);
    setChosenId(dropped.id);
  });

  const analyze = async (file: ParticularsFile) => {
    change(file.id, { status: 'analyzing', error: undefined });
    change(file.id, await readParticulars(file));
  };

  return {
    files,
    chosen: files.find(({ id }) => id === chosenId),
    ready: files.filter(({ status }) => status === 'success'),
    pane,
    choose: (id: string) => {
      setChosenId(id);
      setPane('detail');
    },
    backToList: () => setPane('list'),
    add: (picked: readonly File[]) => {
      const added = picked.map(fromPicked);
      setFiles((list) => [...list, ...added]);
      if (chosenId || !added[0]) return;
      setChosenId(added[0].id);
      setPane('detail');
    },
    remove: (id: string) => {
      setFiles((list) => list.filter((file) => file.id !== id));
      if (id === chosenId) setChosenId(undefined);
    },
    edit: ({ id, data }: ParticularsFile, name: Particular, value: string) =>
      change(id, { data: { ...data, [name]: cleanParticular(name, value) } }),
    analyze,
    analyzeAll: async () => {
      let shown: string | undefined;
      for (const { id } of files.filter(({ status }) => status === 'pending')) {
        const file = latest.current.find((one) => one.id === id);
        if (file?.status !== 'pending') continue; // removed, or read by its own button meanwhile
        setChosenId(id);
        shown = id;
        await analyze(file);
        await pause(PAUSE);
      }
      // One that failed cannot be saved; but whoever has opened another file meanwhile goes on reading it.
      const readable = latest.current.filter(({ status }) => status === 'success');
      const isReadable = readable.some(({ id }) => id === shown);
      setChosenId((last) => (last !== shown || isReadable ? last : (readable[0]?.id ?? last)));
    },
  };
}
