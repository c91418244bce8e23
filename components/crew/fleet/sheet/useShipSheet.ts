import { useState } from 'react';
import { useDroppedFile } from '@/components/core/useDroppedFile';
import { tx } from '@/i18n/tx';
import { tellInBox } from '@/services/messageBox';
import type { Ship } from '@/services/ships/ship';
import type { ShipForm } from '@/utils/ships/shipRecord';
import type { HandedFile, ParticularsFile } from '../uploader/particularsFile';
import { draftOf, NEW_SHIP, type ShipDraft } from './shipDraft';

export type ShipSheetTab = 'pdf' | 'manual';

type State = {
  /** Grows with each form that opens or closes: a late answer belongs to the one in which it was asked for. */
  turn: number;
  draft: ShipDraft;
  /** Its window was closed. It still shows while that moves out; whatever comes next begins anew. */
  isOver: boolean;
};
export type DraftChange = { photo?: File; form?: Partial<ShipForm> };

const changed = ({ turn, draft }: State, { form, ...rest }: DraftChange): State => ({
  turn,
  draft: { ...draft, ...rest, form: { ...draft.form, ...form } },
  isOver: false,
});

/** The window that adds and edits ships: what is in it, and what opens it. */
export function useShipSheet() {
  const [open, setOpen] = useState(false);
  const [tab, setTab] = useState<ShipSheetTab>('pdf');
  const [handedFiles, setHandedFiles] = useState<readonly (HandedFile | ParticularsFile)[]>([]);
  const [state, setState] = useState<State>({ turn: 0, draft: NEW_SHIP, isOver: false });

  const begin = (draft: ShipDraft, tab: ShipSheetTab) => {
    setState(({ turn }) => ({ turn: turn + 1, draft, isOver: false }));
    setTab(tab);
    setOpen(true);
  };
  const { turn } = state;
  const takeDropped = (change: DraftChange) =>
    setState((last) => {
      if (last.turn !== turn) return last;
      return changed(last.isOver ? { ...last, draft: NEW_SHIP } : last, change);
    });

  useDroppedFile(async (file, kind) => {
    if (kind === 'pdf') {
      setHandedFiles((files) => [...files, file]);
      takeDropped({});
      setTab('pdf');
      setOpen(true);
    } else if (kind === 'image') {
      const { shipPhotoOfDrop } = await import('./shipPhotoFile');
      await shipPhotoOfDrop(file).then(
        (photo) => takeDropped({ photo }),
        () => tellInBox(tx('Hata'), tx('Görsel işlenirken bir hata oluştu.')),
      );
    }
  });

  return {
    open,
    tab,
    setTab,
    draft: state.draft,
    /** A late answer to a form that is closed changes nothing. */
    change: (change: DraftChange) => setState((last) => (last.isOver ? last : changed(last, change))),
    handedFiles,
    /** Files whose ships are still to be added: they wait for the next time. */
    keepFiles: setHandedFiles,
    add: () => begin(NEW_SHIP, 'pdf'),
    edit: (ship: Ship) => begin(draftOf(ship), 'manual'),
    onClose: () => {
      setOpen(false);
      if (tab === 'pdf' || !state.draft.ship) setHandedFiles([]); // who edits a ship has not seen them
      setState(({ turn, draft }) => ({ turn: turn + 1, draft, isOver: true }));
    },
  };
}
export type ShipSheetState = ReturnType<typeof useShipSheet>;
