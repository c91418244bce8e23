/*
 * Fetches a link for a stored file and opens it, while openedType tells which paper is waiting.
 */
import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { openPaper } from '@/components/core/openPaper';
import { useIsShown } from '@/router';
import { getSecureDocumentUrl } from '@/services/documents/getSecureDocumentUrl';
import type { DocumentTypeId } from '@/utils/documents/documentTypes';

/** Opens stored files by links that soon end. */
export function useSecureView(uid: string) {
  const { showAlert } = useAlert();
  const isShown = useIsShown();
  const [openedType, setOpenedType] = useState<DocumentTypeId | null>(null);

  // Silent once the screen is no longer shown, like the opening below, so a slow answer does not
  // disturb another screen.
  const fail = (message: string) => {
    if (isShown()) void showAlert({ type: 'error', title: 'Hata', message });
  };
  async function openSecureDocument(typeId: DocumentTypeId) {
    setOpenedType(typeId);
    try {
      const url = await getSecureDocumentUrl(uid, typeId);
      if (!url) fail('Belge açılamadı.');
      else if (isShown()) openPaper(url);
    } catch {
      fail('Belgeye erişilemedi. Lütfen tekrar deneyin.');
    }
    // Clears only its own mark: if B was clicked while A was loading, openedType is B and the end
    // of A leaves it alone.
    setOpenedType((last) => (last === typeId ? null : last));
  }
  return { openedType, openSecureDocument };
}
