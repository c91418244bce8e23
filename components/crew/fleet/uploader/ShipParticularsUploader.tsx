import type { ReactNode } from 'react';
import { useBusy } from '@/components/core/useBusy';
import { Button } from '@/components/ui/Button';
import { tx } from '@/i18n/tx';
import { pickFiles } from '@/services/pickFile';
import type { ShipParticulars } from '@/utils/ships/shipParticulars';
import { FileDetail } from './FileDetail';
import { FileList } from './FileList';
import { NoFiles } from './NoFiles';
import { type HandedFile, otherThan, type ParticularsFile } from './particularsFile';
import { useParticularsFiles } from './useParticularsFiles';

type ShipParticularsUploaderProps = {
  /** Gets the chosen file's record, or those of all files that were read; and the other files. */
  onSave: (
    sheets: ShipParticulars | readonly ShipParticulars[],
    others: readonly ParticularsFile[],
  ) => Promise<void>;
  /** Leads to the manual form. */
  onCancel: () => void;
  /** Dropped on the screen before this was open, or left from the last time. */
  initialFiles?: readonly (HandedFile | ParticularsFile)[];
  /** Over the files; phones leave it out beside an open file. */
  intro?: ReactNode;
};

const ACCEPT = 'application/pdf,image/*';

/** Files with ships' particulars at the left, what was read from the chosen one at the right. Fills a `flush` sheet. */
export function ShipParticularsUploader({
  onSave,
  onCancel,
  initialFiles,
  intro,
}: ShipParticularsUploaderProps) {
  const { files, chosen, ready, pane, ...list } = useParticularsFiles(initialFiles);
  const picking = useBusy();
  const saving = useBusy();
  const pick = () => picking.run(async () => list.add(await pickFiles(ACCEPT)));
  const save = (saved: readonly ParticularsFile[]) =>
    saving.run(() => {
      const [first = {}, ...further] = saved.map(({ data = {} }) => data);
      return onSave(further.length ? [first, ...further] : first, otherThan(saved, files));
    });
  const isInDetail = pane === 'detail' && chosen !== undefined;
  const listOnly = isInDetail ? 'max-md:hidden' : '';
  const detailOnly = isInDetail ? '' : 'max-md:hidden';

  return (
    <div className="flex min-h-0 flex-1 flex-col">
      <div className="flex min-h-0 flex-1 flex-col overflow-y-auto overscroll-contain px-inset pt-3 pb-6">
        {intro && <div className={`mb-6 ${listOnly}`}>{intro}</div>}
        {files.length === 0 ? (
          <NoFiles
            accept={ACCEPT}
            picking={picking.busy}
            onPick={pick}
            onFiles={list.add}
            onCancel={onCancel}
          />
        ) : (
          <div data-filled className="grid gap-8 md:grid-cols-[minmax(0,1fr)_minmax(0,2fr)]">
            <div className={`min-w-0 ${listOnly}`}>
              <FileList
                files={files}
                chosenId={chosen?.id}
                onChoose={list.choose}
                onRemove={list.remove}
                onAdd={pick}
                adding={picking.busy}
              />
            </div>
            <div className={`min-w-0 ${detailOnly}`}>
              {chosen ? (
                <FileDetail
                  file={chosen}
                  onBack={list.backToList}
                  onAnalyze={() => list.analyze(chosen)}
                  onAnalyzeAll={
                    files.some(({ status }) => status === 'pending') ? list.analyzeAll : undefined
                  }
                  onEdit={(name, value) => list.edit(chosen, name, value)}
                />
              ) : (
                <p className="grid min-h-80 place-content-center text-center text-body text-ink-sub">
                  {tx('İşlem yapmak için soldan bir dosya seçin')}
                </p>
              )}
            </div>
          </div>
        )}
      </div>
      {files.length > 0 && (
        <footer className="flex shrink-0 flex-wrap gap-2.5 border-line border-t px-(--inset) py-5 pb-[max(16px,env(safe-area-inset-bottom))] md:gap-3 md:pb-5">
          <Button
            size="lg"
            tone="plain"
            className={`max-md:w-full md:mr-auto md:min-h-12 ${listOnly}`}
            onClick={onCancel}
          >
            {tx('Kapat')}
          </Button>
          {chosen && (
            <div className={`contents ${isInDetail ? '' : 'max-md:*:hidden'}`}>
              <Button size="lg" tone="quiet" className="min-h-12 px-5 max-md:flex-1" onClick={onCancel}>
                {tx('Vazgeç')}
              </Button>
              {ready.length > 1 && (
                <Button
                  size="lg"
                  tone="plain"
                  className="min-h-12 px-4 max-md:order-last max-md:w-full"
                  disabled={saving.busy}
                  onClick={() => save(ready)}
                >
                  {tx('Tümünü Filoya Kaydet ({listeSayisi})', { listeSayisi: ready.length })}
                </Button>
              )}
              <Button
                size="lg"
                tone="accent"
                className="min-h-12 px-4 max-md:flex-2 md:min-w-48"
                disabled={chosen.status !== 'success'}
                busy={saving.busy}
                onClick={() => save([chosen])}
              >
                {ready.length > 1 ? tx('Seçileni Kaydet') : tx('Filoya Kaydet')}
              </Button>
            </div>
          )}
        </footer>
      )}
    </div>
  );
}
