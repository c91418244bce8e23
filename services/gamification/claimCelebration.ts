import { deviceStore } from '@/services/deviceStore';

const keyOf = (uid: string) => `keldo_celebrated_${uid}`;
/** By then every window has heard of what another one stores. */
const HEARD = 5000;

/**
 * Whether this window is the one to celebrate a reward: every open window learns of it at the same time, and the first
 * to ask has it.
 */
export async function claimCelebration(uid: string, reward: string): Promise<boolean> {
  const claim = () => {
    const stored = deviceStore.readValue(keyOf(uid));
    const celebrated: unknown[] = Array.isArray(stored) ? stored : [];
    if (celebrated.includes(reward)) return false;
    deviceStore.writeValue(keyOf(uid), [...celebrated, reward]);
    return true;
  };
  // Only pages that came over an encrypted line, or from this machine, have locks.
  if (!navigator.locks) return claim();
  return new Promise((answer) => {
    const hold = (lock: Lock | null) => {
      const isOurs = lock !== null && claim();
      answer(isOurs);
      return isOurs && new Promise((release) => setTimeout(release, HEARD));
    };
    navigator.locks
      .request(`${keyOf(uid)}:${reward}`, { ifAvailable: true }, hold)
      .catch(() => answer(claim()));
  });
}
