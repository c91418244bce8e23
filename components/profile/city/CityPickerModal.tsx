/*
 * Lets the user pick a Turkish province in a sheet, from a list filtered by name or plate code.
 * The typed search goes through illeriAra and optionOf into the list, and a choice reports the
 * province's name and then closes the sheet. The location button reads the device's position but
 * picks no city: its hook turns success and failure alike into a message that sends the user to
 * the list.
 */
import { MapPin, Navigation } from 'lucide-react';
import { useState } from 'react';
import { useBusy } from '@/components/core/useBusy';
import { Button } from '@/components/ui/Button';
import { SearchedList } from '@/components/ui/fields/SearchedList';
import { IconTile } from '@/components/ui/IconTile';
import { Notice } from '@/components/ui/Notice';
import { Sheet } from '@/components/ui/overlays/Sheet';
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

/**
 * Pads the plate code to two digits, so 1 becomes '01' and 34 stays '34'. The name serves as the
 * value, which is what onSelect receives.
 */
const optionOf = ({ ad, plaka }: Il) => ({ value: ad, label: ad, code: String(plaka).padStart(2, '0') });

/**
 * Marks the chosen row from outside: the form carries these classes, and they reach down to
 * whatever inside it has aria-selected.
 */
const CURRENT =
  '**:aria-selected:bg-blue-50 **:aria-selected:ring-1 **:aria-selected:ring-blue-300 **:aria-selected:ring-inset dark:**:aria-selected:bg-blue-500/15 dark:**:aria-selected:ring-blue-400/40';

/** Leave it mounted: what was searched stays while the form around it is open. */
export function CityPickerModal({ visible, onClose, value, onSelect }: CityPickerModalProps) {
  const [search, setSearch] = useState('');
  const location = useLocationMessage();
  const choose = (city: string) => {
    onSelect(city);
    onClose();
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
      <form className={`flex min-h-0 flex-1 flex-col ${CURRENT}`}>
        <LocationButton {...location} />
        <SearchedList
          label="Şehirler"
          placeholder="Şehir adı veya plaka (örn. 34)"
          empty="Eşleşen şehir yok."
          query={search}
          onQuery={setSearch}
          options={illeriAra(search).map(optionOf)}
          chosen={[ileEsle(value)?.ad ?? '']}
          onChoose={choose}
        />
      </form>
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
      // Takes the old notice away while a new attempt runs.
      setMessage('');
      try {
        // The position itself is dropped; the call is awaited to learn whether it works, and a
        // failure goes to the catch below.
        await readPosition();
        setMessage('Tarayıcıda şehir otomatik bulunamıyor. Listeden seçin.');
      } catch (failure) {
        // A refused permission gives 'Konum izni verilmedi. Listeden seçebilirsiniz.'; another
        // failure begins with 'Konum alınamadı.' instead.
        const reason = isRefusal(failure) ? 'Konum izni verilmedi.' : 'Konum alınamadı.';
        setMessage(`${reason} Listeden seçebilirsiniz.`);
      }
    });
  return { busy, message, locate };
}

const LocationButton = ({ busy, message, locate }: ReturnType<typeof useLocationMessage>) => (
  <div className="mx-(--inset) mt-3 shrink-0 space-y-3">
    <Button tone="soft" icon={Navigation} busy={busy} onClick={locate} className="w-full">
      {busy ? 'Konum alınıyor…' : 'Konumumu kullan'}
    </Button>
    {message && (
      <Notice tone="warn" alert>
        {message}
      </Notice>
    )}
  </div>
);
