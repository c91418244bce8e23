import { useCallback, useEffect, useRef } from 'react';

const MOST_RETRIES = 3;
const PAUSE = 15_000;

/** Loads a banner again that failed to load: attach `ref` to it and pass it the two handlers. */
export function useBannerAdRetry<Failure = Error>(onFailure: (error: Failure) => void) {
  const ref = useRef<{ load: () => void }>(null);
  const retries = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const onAdFailedToLoad = useCallback(
    (error: Failure) => {
      onFailure(error);
      if (retries.current >= MOST_RETRIES) return;
      retries.current++;
      timer.current = setTimeout(() => ref.current?.load(), PAUSE);
    },
    [onFailure],
  );
  const onAdLoaded = useCallback(() => {
    retries.current = 0;
  }, []);
  return { ref, onAdFailedToLoad, onAdLoaded };
}
