import { deviceStore } from '@/services/deviceStore';
import type { NewsItem } from './newsItem';

/** The loaded list, kept on the device for whoever opens it next. */
export type NewsCopy = { data: readonly NewsItem[]; savedAt: number };

const KEY = '@keldo_news_cache_v1';
const VERSION = 6;
const LIFETIME = 86_400_000;

/** Spares reading and parsing the stored text again. */
let held: NewsCopy | null = null;

const isYoung = (savedAt: unknown) => typeof savedAt === 'number' && Date.now() - savedAt <= LIFETIME;

export function readNewsCache(): NewsCopy | null {
  if (held && isYoung(held.savedAt)) return held;
  const { version, ...stored } = (deviceStore.readValue(KEY) ?? {}) as NewsCopy & { version?: number };
  const isValid = version === VERSION && Array.isArray(stored.data) && isYoung(stored.savedAt);
  held = isValid ? stored : null;
  return held;
}

export function writeNewsCache(data: readonly NewsItem[]) {
  held = { data, savedAt: Date.now() };
  deviceStore.writeValue(KEY, { version: VERSION, ...held });
}
