import { useEffect, useRef, useState } from 'react';
import { useIsShown, useOnLeave } from '@/router';
import { type Listening, listenToSpeech, mayListen } from '@/services/voice/listenToSpeech';

/** Hands over what is said while it listens. Where the platform cannot, the switch does nothing. */
export function useDictation(language: string, onPhrase: (phrase: string) => void) {
  const isAllowed = useRef(false);
  const current = useRef<Listening>(null);
  const isShown = useIsShown();
  const [isListening, setListening] = useState(false);

  useEffect(() => {
    mayListen().then((allowed) => {
      isAllowed.current = allowed;
    });
    return () => current.current?.cancel();
  }, []);

  const begin = () => {
    const onEnd = () => {
      if (current.current === mine) setListening(false);
    };
    const mine = listenToSpeech(language, { onPhrase, onEnd });
    current.current = mine;
    setListening(true);
  };
  const stop = () => {
    current.current?.stop();
    setListening(false);
  };
  useOnLeave(stop);
  const toggle = async () => {
    isAllowed.current ||= await mayListen();
    if (!isAllowed.current || !isShown()) return;
    if (isListening) return stop();
    try {
      begin();
    } catch {
      // The answer can be typed.
    }
  };
  const cancel = () => {
    current.current?.cancel();
    setListening(false);
  };
  return { isListening, toggle, cancel };
}
