import { MapPin, Navigation } from 'lucide-react';
import { type KeyboardEvent, useId, useState } from 'react';
import { useBusy } from '@/components/core/useBusy';
import { Button } from '@/components/ui/Button';
import { IconTile } from '@/components/ui/IconTile';
import { Notice } from '@/components/ui/Notice';
import { OptionList, optionId, useMarkedOption } from '@/components/ui/OptionList';
import { Sheet } from '@/components/ui/overlays/Sheet';
import { SearchField } from '@/components/ui/SearchField';
import { isRefusal, readPosition } from '@/services/readPosition';
import { type Il, ileEsle, illeriAra, TURKIYE_ILLERI } from '@/utils/profile/turkiyeIlleri';

type CityPickerModalProps = {
  visible: boolean;
  onClose: () => void;
  /** Any text that names a city, or none. */
  value: string | undefined;
  /** Receives the province's name. */
  onSelect: (city: string) => void;
};

const optionOf = ({ ad, plaka }: Il) => ({ value: ad, label: ad, code: String(plaka).padStart(2, '0') });

const CURRENT =
  '**:aria-selected:bg-blue-50 **:aria-selected:ring-1 **:aria-selected:ring-blue-300 **:aria-selected:ring-inset dark:**:aria-selected:bg-blue-500/15 dark:**:aria-selected:ring-blue-400/40';

/** Leave it mounted: what was searched stays while the form around it is open. */
export function CityPickerModal({ visible, onClose, value, onSelect }: CityPickerModalProps) {
  const listId = useId();
  const [search, setSearch] = useState('');
  const location = useLocationMessage();
  const current = ileEsle(value)?.ad ?? '';
  const options = illeriAra(search).map(optionOf);
  const { marked, mark, moveMark } = useMarkedOption(options, { start: current, always: true });

  const choose = (city: string) => {
    onSelect(city);
    onClose();
  };
  const onKeyDown = (event: KeyboardEvent) => {
    if (moveMark(event) || event.key !== 'Enter' || event.nativeEvent.isComposing) return;
    event.preventDefault();
    if (marked) choose(marked.value);
  };
  return (
    <Sheet
      open={visible}
      onClose={onClose}
      backdrop="bg-black/60"
      flush
      height="h-[85%] md:h-[min(640px,85%)]"
      width={460}
      mark={<IconTile icon={MapPin} size="sm" className="mr-1" />}
      title="Şehir Seç"
    >
      {/* A form, because a sheet gives the focus to the first field of one. */}
      <form className="shrink-0 space-y-3 px-5 py-3 md:px-6">
        <LocationButton {...location} />
        <SearchField
          size="md"
          placeholder="Şehir adı veya plaka (örn. 34)"
          value={search}
          onChange={(next) => {
            setSearch(next);
            mark(next ? '' : current);
          }}
          onKeyDown={onKeyDown}
          role="combobox"
          aria-expanded
          aria-controls={listId}
          aria-activedescendant={optionId(listId, marked)}
        />
      </form>
      <div className={`contents ${CURRENT}`}>
        <OptionList
          id={listId}
          label="Şehirler"
          options={options}
          marked={marked}
          chosen={[current]}
          onChoose={choose}
        />
      </div>
      {options.length === 0 && (
        <p role="status" className="flex-1 px-5 text-center text-ink-sub text-sm">
          Eşleşen şehir yok.
        </p>
      )}
      <p className="shrink-0 border-line border-t px-5 pt-3 pb-[max(12px,env(safe-area-inset-bottom))] text-center text-caption text-ink-sub">
        {TURKIYE_ILLERI.length} il · plaka sırasına göre
      </p>
    </Sheet>
  );
}

/** A browser tells where the device is, but not the name of the city. */
function useLocationMessage() {
  const { busy, run } = useBusy();
  const [message, setMessage] = useState('');
  const locate = () =>
    run(async () => {
      setMessage('');
      try {
        await readPosition();
        setMessage('Tarayıcıda şehir otomatik bulunamıyor. Listeden seçin.');
      } catch (failure) {
        const reason = isRefusal(failure) ? 'Konum izni verilmedi.' : 'Konum alınamadı.';
        setMessage(`${reason} Listeden seçebilirsiniz.`);
      }
    });
  return { busy, message, locate };
}

const LocationButton = ({ busy, message, locate }: ReturnType<typeof useLocationMessage>) => (
  <>
    <Button tone="soft" icon={Navigation} busy={busy} onClick={locate} className="w-full">
      {busy ? 'Konum alınıyor…' : 'Konumumu kullan'}
    </Button>
    {message && (
      <Notice tone="warn" alert>
        {message}
      </Notice>
    )}
  </>
);
