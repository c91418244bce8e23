import { useEffect, useState, useSyncExternalStore } from 'react';
import { SpeechReader } from '@/services/news/SpeechReader';

/** Reads aloud until it is stopped or the screen is closed. */
export function useListening() {
  const [reader] = useState(() => new SpeechReader());
  const state = useSyncExternalStore(reader.subscribe, reader.getState, reader.getState);
  useEffect(() => reader.stop, [reader]);
  return { ...state, reader };
}
export type ListeningState = ReturnType<typeof useListening>;
