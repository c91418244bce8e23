import { readPlainly } from '@/services/backend/plainRequests';
import { deviceStore } from '@/services/deviceStore';
import type { NewsBody, NewsItem } from './newsItem';

/** The documents of the articles opened last, so that these can be read again without a connection. */
const KEY = '@keldo_opened_news_v1';
const MOST = 40;

type Kept = [path: string, document: NewsItem | NewsBody];

function readKept(): Kept[] {
  const stored = deviceStore.readValue(KEY);
  return Array.isArray(stored) ? stored : [];
}

/** In a moment: the reader does not wait for it. */
function keep(path: string, document: NewsItem | NewsBody) {
  setTimeout(() => {
    const others = readKept().filter(([other]) => other !== path);
    deviceStore.writeValue(KEY, [...others, [path, document]].slice(-MOST));
  }, 1000);
}

/** Null when there is no such document. Rejects when nobody can tell. */
async function readDocument<Document extends NewsItem | NewsBody>(path: string): Promise<Document | null> {
  try {
    const found = (await readPlainly(path)) as Document | null;
    if (found) keep(path, found);
    return found;
  } catch (error) {
    const kept = readKept().find(([other]) => other === path);
    if (!kept) throw error;
    return kept[1] as Document;
  }
}

export const readNewsItem = (id: string) => readDocument<NewsItem>(`news/${id}`);
export const readNewsBody = (id: string) => readDocument<NewsBody>(`news_bodies/${id}`);
/** One that came with a list, which will hold others some day. */
export const keepNewsItem = (item: NewsItem) => keep(`news/${item.id}`, item);
