import { quietly } from './quietly';

const PAUSE = 5000;

/** Repeats an attempt until it succeeds: as soon as the browser reports a line, and every few seconds besides. */
export function keepTrying(attempt: () => Promise<unknown>): () => void {
  const tryAgain = () => void attempt().then(stop, quietly);
  const timer = setInterval(tryAgain, PAUSE);
  addEventListener('online', tryAgain);
  function stop() {
    clearInterval(timer);
    removeEventListener('online', tryAgain);
  }
  return stop;
}

/** For code without which a page stands still: asks for it until it comes. */
export const untilLoaded = <Code>(load: () => Promise<Code>, onFailure: (error: unknown) => void = quietly) =>
  new Promise<Code>((resolve) => {
    const attempt = () => load().then(resolve);
    attempt().catch((error) => {
      onFailure(error);
      keepTrying(attempt);
    });
  });
