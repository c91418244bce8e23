import { tx } from '@/i18n/tx';
import type { LoadedList } from '@/utils/loading';
import { useOnline } from './useOnline';

type EmptyTextProps = { list: LoadedList<unknown>; nothing: string };

/** For a picker without choices: that there are none is said only once it is known. */
export function EmptyText({ list: { status }, nothing }: EmptyTextProps) {
  const isOnline = useOnline();
  if (status === 'ready') return nothing;
  if (status === 'failed') return tx('Bilgiler yüklenemedi.');
  return isOnline ? tx('Yükleniyor...') : tx('İnternet bağlantısı yok');
}
