/** Values of the device's storage with the time of their writing. No operation ever fails. */
type Stored = { v: unknown; ts?: unknown };

function read(key: string): Stored | null {
  try {
    const stored: unknown = JSON.parse(localStorage.getItem(key) ?? 'null');
    return typeof stored === 'object' && stored && 'v' in stored ? stored : null;
  } catch {
    return null;
  }
}

/** The stored value whatever its age; null when there is none. */
export async function peekCached<Value>(key: string): Promise<Value | null> {
  return (read(key)?.v ?? null) as Value | null;
}

export async function writeCached(key: string, value: unknown): Promise<void> {
  try {
    localStorage.setItem(key, JSON.stringify({ v: value, ts: Date.now() }));
  } catch {
    // It is fetched again next time.
  }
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
  try {
    const stamp = localStorage.getItem(key) ?? '';
    if (/^\d+$/.test(stamp) && Date.now() - Number(stamp) < period) return false;
    localStorage.setItem(key, String(Date.now()));
  } catch {
    // Without storage the work runs each time.
  }
  return true;
}
