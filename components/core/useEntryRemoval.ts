import { useEffect, useRef } from 'react';
import { contentOf } from '@/utils/contentOf';
import { useAlert } from './alerts/AlertProvider';

/** Asks before an entry goes that is long to type again. The list may have changed by the time of the answer. */
export function useEntryRemoval<Entry>(list: readonly Entry[], store: (list: Entry[]) => unknown) {
  const { showAlert } = useAlert();
  const latest = useRef({ list, store });
  useEffect(() => {
    latest.current = { list, store };
  });
  return async (entry: Entry, name: string) => {
    const isSure = await showAlert({
      type: 'confirm',
      title: 'Kaydı Sil',
      message: `“${name}” kaydı silinecek. Emin misin?`,
      confirmText: 'Sil',
      cancelText: 'Vazgeç',
    });
    if (!isSure) return;
    const { list, store } = latest.current;
    const place = list.findIndex((one) => contentOf(one) === contentOf(entry));
    if (place >= 0) store(list.toSpliced(place, 1));
  };
}
