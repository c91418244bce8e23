import { useState } from 'react';
import { useDroppedFile } from '@/components/core/useDroppedFile';
import { tx } from '@/i18n/tx';
import { tellInBox } from '@/services/messageBox';
import type { Ship } from '@/services/ships/ship';
import type { HandedFile } from '../uploader/particularsFile';
import { draftOf, NEW_SHIP, type ShipDraft } from './shipDraft';

export type ShipSheetTab = 'pdf' | 'manual';

/** The window that adds and edits ships: what is in it, and what opens it. */
export function useShipSheet() {
  const [open, setOpen] = useState(false);
  const [tab, setTab] = useState<ShipSheetTab>('pdf');
  const [handedFiles, setHandedFiles] = useState<readonly HandedFile[]>([]);
  const [draft, setDraft] = useState(NEW_SHIP);
  // What was closed still shows while the window moves out; whatever comes next begins anew.
  const [isOver, setOver] = useState(false);

  const begin = (next: ShipDraft, tab: ShipSheetTab) => {
    setDraft(next);
    setOver(false);
    setTab(tab);
    setOpen(true);
  };
  const change = (part: Partial<ShipDraft>) => {
    setDraft((last) => ({ ...(isOver ? NEW_SHIP : last), ...part }));
    setOver(false);
  };

  useDroppedFile(async (file, kind) => {
    if (kind === 'pdf') {
      setHandedFiles((files) => [...files, file]);
      change({});
      setTab('pdf');
      setOpen(true);
    } else if (kind === 'image') {
      const { shipPhotoOfDrop } = await import('./shipPhotoFile');
      await shipPhotoOfDrop(file).then(
        (photo) => change({ photo }),
        () => tellInBox(tx('Hata'), tx('Görsel işlenirken bir hata oluştu.')),
      );
    }
  });

  return {
    open,
    tab,
    setTab,
    draft,
    change,
    handedFiles,
    forgetFiles: () => setHandedFiles([]),
    add: () => begin(NEW_SHIP, 'pdf'),
    edit: (ship: Ship) => begin(draftOf(ship), 'manual'),
    onClose: () => {
      setOpen(false);
      setOver(true);
    },
  };
}
export type ShipSheetState = ReturnType<typeof useShipSheet>;
