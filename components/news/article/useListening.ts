import { useState, useSyncExternalStore } from 'react';
import { useOnLeave } from '@/router';
import { SpeechReader } from '@/services/news/SpeechReader';

/** Reads aloud until it is stopped or the screen is left. */
export function useListening() {
  const [reader] = useState(() => new SpeechReader());
  const state = useSyncExternalStore(reader.subscribe, reader.getState, reader.getState);
  useOnLeave(reader.stop);
  return { ...state, reader };
}
export type ListeningState = ReturnType<typeof useListening>;
