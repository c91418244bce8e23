/*
 * Ties a SpeechReader to the screen, so that its changes redraw the page and leaving stops the
 * voice.
 */
import { useState, useSyncExternalStore } from 'react';
import { showNotice } from '@/components/ui/notices';
import { useOnLeave } from '@/router';
import { SpeechReader } from '@/services/news/SpeechReader';

const tellOfNoVoice = () =>
  showNotice('Ses kaydı şu an alınamadı, bu cihazda da okuyacak bir ses yok.', { tone: 'warn' });

/** Reads aloud until it is stopped or the screen is left. */
export function useListening() {
  // Created in the initialiser so that later renders keep the same reader, and with it the
  // playback.
  const [reader] = useState(() => new SpeechReader(tellOfNoVoice));
  const state = useSyncExternalStore(reader.subscribe, reader.getState, reader.getState);
  useOnLeave(reader.stop);
  return { ...state, reader };
}
export type ListeningState = ReturnType<typeof useListening>;
