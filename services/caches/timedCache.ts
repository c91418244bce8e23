import { deviceStore } from '@/services/deviceStore';

/** Values of the device's storage with the time of their writing. No operation ever fails. */
type Stored = { v: unknown; ts?: unknown };

function read(key: string): Stored | null {
  const stored = deviceStore.readValue(key);
  return typeof stored === 'object' && stored && 'v' in stored ? stored : null;
}

/** The stored value whatever its age; null when there is none. */
export async function peekCached<Value>(key: string): Promise<Value | null> {
  return (read(key)?.v ?? null) as Value | null;
}

export async function writeCached(key: string, value: unknown): Promise<void> {
  deviceStore.writeValue(key, { v: value, ts: Date.now() });
}

/** The stored value while it is younger than `maxAge` (ms), else a fetched one, else the old one. */
export async function getCachedOrFetch<Value>(
  key: string,
  maxAge: number,
  fetchValue: () => Promise<Value>,
): Promise<Value | null> {
  const stored = read(key);
  if (stored && typeof stored.ts === 'number' && Date.now() - stored.ts < maxAge) return stored.v as Value;
  try {
    const value = await fetchValue();
    await writeCached(key, value);
    return value;
  } catch {
    return (stored?.v ?? null) as Value | null;
  }
}

/** True once per period (ms), also across restarts. The work counts as run even if it then fails. */
export async function shouldRunThrottled(key: string, period: number): Promise<boolean> {
  const stamp = deviceStore.read(key) ?? '';
  if (/^\d+$/.test(stamp) && Date.now() - Number(stamp) < period) return false;
  deviceStore.write(key, String(Date.now()));
  return true;
}
