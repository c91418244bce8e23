/*
 * Searches the talent pool by position and keeps each answer in a map, under a key made of the
 * folded text and the availability filter. `shown` points at the entry on display, `awaited` at
 * the search under way, and the ref `latest` decides whether an arriving answer may still change
 * the display. Further pages are merged into the entry they belong to, so going back to an earlier
 * search brings back all its loaded rows.
 */
import { useRef, useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useBusy } from '@/components/core/useBusy';
import { tx } from '@/i18n/tx';
import { useIsShown } from '@/router';
import { failureText } from '@/services/logging/failureText';
import type { PoolCandidate, PoolPage, PoolQuestion } from '@/services/talentPool/poolCandidate';
import { searchTalentPool } from '@/services/talentPool/talentPool';
import { codeOf } from '@/utils/errorFields';
import { poolPositions } from '@/utils/ranks/poolPositions';
import { foldSearch } from '@/utils/text/normalizeSearch';

type Found = PoolPage & { question: PoolQuestion };
type Search = { key: string; label: string };

const NOBODY: readonly PoolCandidate[] = [];

const keyOf = (text: string, onlyAvailable: boolean) => `${foldSearch(text)}|${onlyAvailable}`;

/** Searches of the talent pool, each asked once as long as the screen is there. */
export function usePoolSearch() {
  const { showAlert } = useAlert();
  const isShown = useIsShown();
  const [answers, setAnswers] = useState<ReadonlyMap<string, Found>>(new Map());
  const [awaited, setAwaited] = useState<Search>();
  const [shown, setShown] = useState<Partial<Search>>({});
  const { busy: loadingMore, run } = useBusy();
  const latest = useRef<string>(undefined);
  const failedAt = useRef<string>(undefined);
  // Each key contains a `|`, so the empty string finds no entry: without a shown key there are no
  // rows and no cursor.
  const found = answers.get(shown.key ?? '');

  // Copies the map that is current at the time of the update, so answers arriving close together
  // do not overwrite one another.
  const keep = (key: string, answer: Found) => setAnswers((known) => new Map(known).set(key, answer));

  const searchPool = async (text: string, onlyAvailable: boolean) => {
    const label = text.trim();
    if (!label)
      return void showAlert({
        type: 'info',
        title: tx('Pozisyon seçin'),
        message: tx('Aramak için bir rütbe seçin veya pozisyon adı yazın.'),
      });
    const search = { key: keyOf(label, onlyAvailable), label };
    if (awaited?.key === search.key) return;
    latest.current = search.key; // the answer to an earlier one is kept, not shown
    if (answers.has(search.key)) {
      // A search still under way has just been overtaken and will return early without touching
      // `awaited`, so it has to be cleared here.
      setAwaited(undefined);
      return setShown(search);
    }
    setAwaited(search);
    const question = { positions: poolPositions(label), onlyAvailable };
    try {
      keep(search.key, { ...(await searchTalentPool(question)), question });
      if (latest.current !== search.key) return;
      setShown(search);
    } catch (error) {
      if (latest.current !== search.key) return;
      // Drops the key but keeps the label: the rows vanish, while the label still names the last
      // search that succeeded.
      setShown(({ label }) => ({ label }));
      if (isShown())
        void showAlert({
          type: 'error',
          title: tx('Arama başarısız'),
          message:
            codeOf(error) === 'functions/permission-denied'
              ? tx('Aday havuzuna erişim yetkiniz yok.')
              : failureText(error, tx('Havuz sorgulanamadı.')),
        });
    }
    setAwaited(undefined);
  };

  /** `byItself`: nobody has pressed. What has failed then waits for a press. */
  const loadMorePool = (byItself = false) => {
    const { key } = shown;
    const cursor = found?.nextCursor;
    // Cursors are compared by value: after a failure at cursor b, automatic calls stop there, but
    // a press goes through, and once it brings a new cursor automatic loading works again.
    if (!key || !cursor || awaited || (byItself && failedAt.current === cursor)) return;
    void run(async () => {
      try {
        const { rows, nextCursor } = await searchTalentPool({ ...found.question, cursor });
        const known = new Set(found.rows.map(({ id }) => id));
        // Stored under the key from the start of the call, so a page that arrives after another
        // search was shown still joins its own list. Rows a and b followed by a page with b and c
        // give a, b, c.
        keep(key, {
          ...found,
          rows: [...found.rows, ...rows.filter(({ id }) => !known.has(id))],
          nextCursor,
        });
      } catch (error) {
        failedAt.current = cursor;
        if (isShown())
          void showAlert({
            type: 'error',
            title: tx('Daha fazla aday yüklenemedi'),
            message: failureText(error, tx('Lütfen tekrar deneyin.')),
          });
      }
    });
  };

  return {
    searchPool,
    loadMorePool,
    rows: found?.rows ?? NOBODY,
    hasMore: Boolean(found?.nextCursor),
    /** Of the last search that came through. */
    label: shown.label,
    searching: awaited !== undefined,
    loadingMore,
  };
}
export type PoolSearch = ReturnType<typeof usePoolSearch>;
