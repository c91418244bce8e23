import { useEffect, useState } from 'react';

/** A promise that is kept once `isDone` is true. */
export function useOnce(isDone: boolean): Promise<void> {
  const [{ promise, keep }] = useState(() => {
    let keep = () => {};
    const promise = new Promise<void>((resolve) => {
      keep = resolve;
    });
    return { promise, keep };
  });
  useEffect(() => {
    if (isDone) keep();
  }, [isDone, keep]);
  return promise;
}
