/*
 * Warns when a paste would exceed the field's `maxLength`, reckoned from its state before the
 * paste.
 */
import type { ClipboardEvent } from 'react';
import { showNotice } from '@/components/ui/notices';
import { tx } from '@/i18n/tx';
import { yerelKod } from '@/i18n/yerelKod';

/** For `onPaste` of a field with a `maxLength`: browsers cut without a word. */
export function tellOfCutPaste({ currentTarget, clipboardData }: ClipboardEvent<HTMLTextAreaElement>) {
  const { maxLength, value, selectionStart, selectionEnd } = currentTarget;
  // Pasted text replaces the selection: 95 characters, 10 selected and 20 pasted give 105.
  const length = value.length - (selectionEnd - selectionStart) + clipboardData.getData('text').length;
  // `maxLength` is -1 where no limit is set.
  if (maxLength < 0 || length <= maxLength) return;
  const most = maxLength.toLocaleString(yerelKod());
  showNotice(tx('Metnin tamamı sığmadı: en fazla {most} karakter.', { most }), { tone: 'warn' });
}
