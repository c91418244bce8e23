import { useState } from 'react';

export type LevelRise = { oldLevel: number; newLevel: number };

/** A rise since the first level that was seen here, until it is dropped. A paused one is noticed afterwards. */
export function useLevelRise(level: number | undefined, isPaused: boolean) {
  const [seen, setSeen] = useState<number>();
  const [rise, setRise] = useState<LevelRise | null>(null);
  if (level !== undefined && level !== seen && !isPaused) {
    setSeen(level);
    if (seen !== undefined && level > seen) setRise({ oldLevel: rise?.oldLevel ?? seen, newLevel: level });
  }
  return [rise, () => setRise(null)] as const;
}
