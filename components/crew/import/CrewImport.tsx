import { useEffect, useEffectEvent, useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useBusy } from '@/components/core/useBusy';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { tx, txk } from '@/i18n/tx';
import { readSpreadsheet } from '@/services/crew/import/readSpreadsheet';
import type { SheetAnswer, SheetFault } from '@/services/crew/import/sheetAnswer';
import { tellInBox } from '@/services/messageBox';
import type { CrewFields } from '@/utils/crew/crewRecord';
import { ImportSteps } from './ImportSteps';
import { Working } from './Working';

export type ImportFile = { content: Blob; isDropped?: boolean };
export type CrewImportProps = OverlayProps & { file?: ImportFile };

const FAULTS: Record<SheetFault, string> = {
  empty: txk('Dosya boş veya okunamadı.'),
  unreadable: txk('Excel dosyası okunamadı.'),
  locked: txk('Dosya parola korumalı. Parolasını kaldırıp yeniden deneyin.'),
  tooLarge: txk('Dosya çok büyük: en çok 10 MB ve 5.000 kişi aktarılabilir.'),
  tooSlow: txk('Dosyanın okunması çok uzun sürdü. Yalnızca personel listesini içeren bir dosya deneyin.'),
};

/** Most files are read before anybody would notice it. */
const UNNOTICED = 400;

/** From a spreadsheet to the summary. Each further file begins anew, one that cannot be read changes nothing. */
export default function CrewImport({ open, onClose, file }: CrewImportProps) {
  const { showAlert } = useAlert();
  const saving = useBusy();
  const [isSlow, setSlow] = useState(false);
  const [sheet, setSheet] = useState<{ turn: number; people: CrewFields[]; unread: string[] }>();

  const tell = (fault: SheetFault, isDropped?: boolean) => {
    const message = tx(FAULTS[fault]);
    if (isDropped) void showAlert({ type: 'error', title: tx('Hata'), message, confirmText: tx('Tamam') });
    else tellInBox(fault === 'empty' ? message : tx('Hata: {mesaj}', { mesaj: message }));
  };

  const take = useEffectEvent((answer: SheetAnswer, isDropped?: boolean) => {
    if ('people' in answer) return setSheet({ turn: (sheet?.turn ?? 0) + 1, ...answer });
    tell(answer.fault, isDropped);
    if (!sheet) onClose();
  });
  const isSaving = useEffectEvent(() => saving.busy);
  useEffect(() => {
    if (!file || isSaving()) return;
    let isLatest = true;
    const timer = setTimeout(setSlow, UNNOTICED, true);
    readSpreadsheet(file.content).then((answer) => {
      if (!isLatest) return;
      clearTimeout(timer);
      setSlow(false);
      take(answer, file.isDropped);
    });
    return () => {
      isLatest = false;
      clearTimeout(timer);
      setSlow(false);
    };
  }, [file]);

  const close = () => {
    setSheet(undefined);
    onClose();
  };
  return (
    <>
      <Working open={open && isSlow} title={tx('Excel dosyası okunuyor')} />
      {sheet && (
        <ImportSteps
          key={sheet.turn}
          start={sheet.people}
          unread={sheet.unread}
          saving={saving}
          onClose={close}
        />
      )}
    </>
  );
}
