import { tx } from '@/i18n/tx';
import type { LoadedList } from '@/utils/loading';

/** For a picker without choices: that there are none is said only once it is known. */
export function emptyText({ status }: LoadedList<unknown>, nothing: string): string {
  if (status === 'ready') return nothing;
  return status === 'failed' ? tx('Bilgiler yüklenemedi.') : tx('Yükleniyor...');
}
