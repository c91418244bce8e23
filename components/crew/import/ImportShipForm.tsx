import { Ship } from 'lucide-react';
import { useId, useState } from 'react';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { useForm } from '@/components/core/useForm';
import { ShipFormFields } from '@/components/crew/fleet/form/ShipFormFields';
import { ShipParticularsUploader } from '@/components/crew/fleet/uploader/ShipParticularsUploader';
import { Button } from '@/components/ui/Button';
import { IconTile } from '@/components/ui/IconTile';
import { ModeSwitch } from '@/components/ui/ModeSwitch';
import { Sheet } from '@/components/ui/overlays/Sheet';
import { useIsOpen } from '@/components/ui/overlays/useIsOpen';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { tx } from '@/i18n/tx';
import { failureText } from '@/services/logging/failureText';
import { tellInBox } from '@/services/messageBox';
import { storeImportedShip, storeShipsOfPapers } from '@/services/ships/storeImportedShips';
import type { ShipParticulars } from '@/utils/ships/shipParticulars';
import { EMPTY_SHIP_DATA, type ShipFields } from '@/utils/ships/shipRecord';
import { IMPORT_SHIP_SECTIONS } from './importShipSections';

type Mode = 'pdf' | 'manual';
type ImportShipFormProps = OverlayProps & {
  /** As the spreadsheet has it. */
  name: string;
  /** Gets the names of the new ships. */
  onSettled: (created: readonly string[]) => void;
};

/** A ship for a name out of the spreadsheet: from its papers, typed, or by its name alone. */
export function ImportShipForm({ name, onSettled, ...overlay }: ImportShipFormProps) {
  const companyUid = useCompanyUid();
  const formId = useId();
  const isOpen = useIsOpen(overlay.open);
  const settle = (created: readonly string[]) => isOpen() && onSettled(created);
  const [mode, setMode] = useState<Mode>('pdf');
  const [ship, setShip] = useState<ShipFields>({ ...EMPTY_SHIP_DATA, name });
  const form = useForm(ship, (part) => setShip((last) => ({ ...last, ...part })));

  /** Whether it is stored; either way the user is told. */
  const tryTo = async (store: () => Promise<unknown>, done: string) => {
    try {
      await store();
      tellInBox(done);
      return true;
    } catch (error) {
      tellInBox(tx('Gemi oluşturulurken hata: {hata}', { hata: failureText(error) }));
      return false;
    }
  };

  const createByName = () =>
    form.run(async () => {
      const done = tx('"{currentUnknownShip}" gemisi oluşturuldu. Detayları sonra ekleyebilirsiniz.', {
        currentUnknownShip: name,
      });
      await tryTo(() => storeImportedShip(companyUid, { name }), done);
      settle([name]);
    });

  const createFromPapers = async (read: ShipParticulars | readonly ShipParticulars[]) => {
    const sheets: readonly ShipParticulars[] = [read].flat();
    const done = tx('"{currentUnknownShip}" gemisi başarıyla oluşturuldu.', { currentUnknownShip: name });
    if (await tryTo(() => storeShipsOfPapers(companyUid, sheets, name), done))
      settle(sheets.map(({ shipName }) => shipName || name));
  };

  const createTyped = () =>
    form.run(async () => {
      if (!ship.name) return form.refuse({ box: tx('Gemi Adı zorunludur.'), fields: ['name'] });
      const done = tx('"{name}" gemisi başarıyla oluşturuldu.', { name: ship.name });
      if (await tryTo(() => storeImportedShip(companyUid, ship), done)) settle([ship.name]);
    });

  const intro = (
    <>
      <p className="mb-4 text-ink-sub text-sm">
        {tx(
          'Ships Particulars belgesini (PDF veya görsel) yükleyerek otomatik doldurun veya manuel olarak bilgileri girin.',
        )}
      </p>
      <ModeSwitch<Mode>
        label={tx('Gemi Bilgilerini Doldurun')}
        items={[
          { value: 'pdf', label: tx('PDF / Görsel Yükle') },
          { value: 'manual', label: tx('Manuel Giriş') },
        ]}
        value={mode}
        onChange={setMode}
        className="max-w-120"
      />
    </>
  );

  return (
    <Sheet
      {...overlay}
      flush
      tall
      insist
      width={1296}
      title={tx('Gemi Bilgilerini Doldurun')}
      detail={name}
      mark={<IconTile icon={Ship} tone="accent" className="mr-1 max-md:hidden" />}
      footer={
        <div className="flex flex-wrap justify-end gap-3">
          <Button
            size="lg"
            tone="plain"
            className="px-4 max-md:flex-1 md:min-h-12"
            busy={form.busy}
            onClick={createByName}
          >
            {tx('Atla (Sonra Doldur)')}
          </Button>
          {mode === 'manual' && (
            <Button
              size="lg"
              type="submit"
              form={formId}
              tone="accent"
              className="px-4 max-md:flex-1 md:min-h-12"
              busy={form.busy}
            >
              {tx('GEMİYİ KAYDET')}
            </Button>
          )}
        </div>
      }
    >
      {mode === 'pdf' ? (
        <ShipParticularsUploader intro={intro} onSave={createFromPapers} onCancel={() => setMode('manual')} />
      ) : (
        <form
          id={formId}
          noValidate
          onSubmit={form.submit(createTyped)}
          className="min-h-0 flex-1 overflow-y-auto overscroll-contain px-inset pt-3 pb-6"
        >
          {intro}
          <p className="my-6 text-ink-sub text-sm">
            {tx('Manuel modasınız. Bilgileri isteğe bağlı olarak doldurunuz. Sadece Gemi Adı zorunludur.')}
          </p>
          <ShipFormFields sections={IMPORT_SHIP_SECTIONS} required={['name']} field={form.field} />
        </form>
      )}
    </Sheet>
  );
}
