/*
 * Puts the two ways of entering ships into one sheet: reading them from files, or filling in the
 * form. The open state, tab, draft and files all come from the caller as props, and only the busy
 * state lives here. The form is unmounted on the other tab, yet loses nothing, as what was typed
 * is in the draft. Both ways save under the same busy state, which also holds the sheet while a
 * write runs.
 */
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { useBusy } from '@/components/core/useBusy';
import { ModeSwitch } from '@/components/ui/ModeSwitch';
import { eachOpening } from '@/components/ui/overlays/eachOpening';
import { Sheet } from '@/components/ui/overlays/Sheet';
import { tx } from '@/i18n/tx';
import { failureText } from '@/services/logging/failureText';
import { tellInBox } from '@/services/messageBox';
import type { ShipParticulars } from '@/utils/ships/shipParticulars';
import type { ParticularsFile } from '../uploader/particularsFile';
import { ShipParticularsUploader } from '../uploader/ShipParticularsUploader';
import { ManualForm } from './ManualForm';
import { ParticularsIntro } from './ParticularsIntro';
import { addShipsFromParticulars } from './saveShip';
import type { ShipSheetState } from './useShipSheet';

/** Adds ships from their particulars or by hand, and edits one. */
export default eachOpening(ShipSheet);

function ShipSheet({ open, tab, setTab, draft, change, handedFiles, keepFiles, onClose }: ShipSheetState) {
  const companyUid = useCompanyUid();
  // A draft that carries a ship is an edit: the file tab is then disabled and the uploader gets no
  // files handed to it.
  const isEdit = draft.ship !== undefined;
  const saving = useBusy();

  // Runs inside saving.run, which the uploader's onSave starts with the same two arguments.
  const saveSheets = async (
    saved: ShipParticulars | readonly ShipParticulars[],
    others: readonly ParticularsFile[],
  ) => {
    // Makes one list of both forms: a single sheet becomes [a], and the list [a, b] stays [a, b].
    const sheets = [saved].flat() as ShipParticulars[];
    try {
      await addShipsFromParticulars(companyUid, sheets);
    } catch (error) {
      const hata = failureText(error);
      // Returns before closing, so the files and what was read from them are still there for
      // another try.
      return tellInBox(tx('Toplu kayıt sırasında bir hata oluştu: {hata}', { hata }));
    }
    onClose();
    // Reached only after a successful save: the files that the uploader passed as the second
    // argument go back to the caller's state.
    keepFiles(others);
    // Counts the sheets that were sent, so a single one reports 1.
    tellInBox(tx('{successCount} gemi başarıyla filoya eklendi 🚢', { successCount: sheets.length }));
  };

  return (
    <Sheet
      open={open}
      onClose={onClose}
      insist
      held={saving.busy}
      flush
      tall
      width={1296}
      title={
        <ModeSwitch
          label={tx('Gemi Kartları')}
          items={[
            { value: 'pdf', label: tx('PDF ile Yükle (Otomatik)'), disabled: isEdit },
            { value: 'manual', label: isEdit ? tx('Düzenle') : tx('Manuel Giriş') },
          ]}
          value={tab}
          onChange={setTab}
          className="max-w-120 tracking-normal"
        />
      }
    >
      {/* Stays while the other tab is shown, and with it the files and what was read from them. */}
      <div className={tab === 'pdf' ? 'flex min-h-0 flex-1 flex-col' : 'hidden'}>
        <ShipParticularsUploader
          onSave={(...saved) => saving.run(() => saveSheets(...saved))}
          onCancel={() => setTab('manual')}
          initialFiles={isEdit ? undefined : handedFiles}
          intro={<ParticularsIntro />}
        />
      </div>
      {tab === 'manual' && (
        <ManualForm open={open} draft={draft} onChange={change} onClose={onClose} saving={saving} />
      )}
    </Sheet>
  );
}
