import { deviceStore } from '@/services/deviceStore';
import type { NewsItem } from './newsItem';

/** The loaded list, kept on the device for whoever opens it next. */
export type NewsCopy = { data: readonly NewsItem[]; savedAt: number };

const KEY = '@keldo_news_cache_v1';
const VERSION = 6;
const LIFETIME = 86_400_000;

/** Spares reading and parsing the stored text again. */
let held: NewsCopy | null = null;

const isYoung = ({ savedAt }: NewsCopy) => Date.now() - savedAt <= LIFETIME;

function readStored(): NewsCopy | null {
  const { version, data, savedAt } = (deviceStore.readValue(KEY) ?? {}) as Record<string, unknown>;
  return version === VERSION && Array.isArray(data) && typeof savedAt === 'number' ? { data, savedAt } : null;
}

export function readNewsCache(): NewsCopy | null {
  if (held && isYoung(held)) return held;
  const stored = readStored();
  if (!stored || !isYoung(stored)) return null;
  held = stored;
  return held;
}

/** Whatever its age: for days without a connection. */
export const readOldNews = () => held ?? readStored();

export function writeNewsCache(data: readonly NewsItem[]) {
  held = { data, savedAt: Date.now() };
  deviceStore.writeValue(KEY, { version: VERSION, ...held });
}
