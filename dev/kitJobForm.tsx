/*
 * Runs a complete job posting form inside a sheet, from opening to a simulated publication. All
 * values sit in one draft object; useForm receives it together with the function that changes it
 * and returns the props for the fields and the wrappers for saving. On submit the draft is checked
 * first, then a missing salary is put to the user as a question, and only then does the simulated
 * publishing run. The draft belongs to KitJobForm, so closing the sheet keeps what was typed.
 */
import { Anchor, Compass, Globe, Save, Ship } from 'lucide-react';
import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { type Fault, useForm } from '@/components/core/useForm';
import { Button } from '@/components/ui/Button';
import { Caption } from '@/components/ui/Caption';
import { Chip } from '@/components/ui/Chip';
import { CheckBox } from '@/components/ui/fields/CheckBox';
import { ComboField } from '@/components/ui/fields/ComboField';
import { DateTimeField } from '@/components/ui/fields/DateTimeField';
import { FieldGroup } from '@/components/ui/fields/FieldGroup';
import { FormSection } from '@/components/ui/fields/FormSection';
import { FormSheet } from '@/components/ui/fields/FormSheet';
import { Picker } from '@/components/ui/fields/Picker';
import { TextArea } from '@/components/ui/fields/TextArea';
import { TextField } from '@/components/ui/fields/TextField';
import { Notice } from '@/components/ui/Notice';
import { showNotice } from '@/components/ui/notices';
import { Segments } from '@/components/ui/Segments';
import { POSITIONS } from '@/utils/ranks/positions';
import { SHIP_TYPE_OPTIONS } from '@/utils/ships/vesselTypes';
import { Sample } from './Sample';

/**
 * Both the first state and the state after publishing. The preset region, currency and days must
 * each match an option offered below: 'uzakyol', 'USD' and 30 do.
 */
const EMPTY = {
  title: '',
  position: '',
  region: 'uzakyol',
  vesselType: '',
  vesselName: '',
  salary: '',
  currency: 'USD',
  days: 30,
  departure: '',
  description: '',
  informed: false,
};
/**
 * Property types widen, so days is a number and informed a boolean, not the literals 30 and false.
 * A field added to EMPTY becomes part of the draft type by itself.
 */
type Draft = typeof EMPTY;

/**
 * Text and value are the same, so the draft stores exactly what the user reads.
 */
const asOptions = (texts: readonly string[]) => texts.map((text) => ({ value: text, label: text }));
const RANKS = asOptions(POSITIONS);
const SHIP_TYPES = asOptions(SHIP_TYPE_OPTIONS);
const SHIPS = asOptions(['M/V TURKUAZ YILDIZ', 'M/V TURKUAZ ADA', 'M/T İNCİ']);
const REGIONS = [
  { value: 'uzakyol', label: 'Uzak Yol', detail: 'Sınırsız / Uluslararası', icon: Globe },
  { value: 'yakinyol', label: 'Yakın Yol', detail: 'Yakın Yol Limitli', icon: Compass },
  { value: 'kabotaj', label: 'Kabotaj', detail: 'Karasuları / Yerli', icon: Anchor },
];
const CURRENCIES = [
  { value: 'USD', label: '$' },
  { value: 'EUR', label: '€' },
  { value: 'TRY', label: '₺' },
];

/** In the order in which they are told. */
function faultsOf({ title, position, vesselName, departure }: Draft): Fault<Draft>[] {
  // Collects all faults and does not stop at the first. An untouched draft gives two: one for
  // title and position together, one for the ship.
  const faults: Fault<Draft>[] = [];
  // A single message covers both fields, but only the empty ones are listed: with a title and no
  // position, fields is ['position'].
  if (!title || !position)
    faults.push({
      box: { type: 'error', title: 'Hata', message: 'İlan başlığı ve pozisyon zorunludur.' },
      fields: (['title', 'position'] as const).filter((name) => !{ title, position }[name]),
    });
  if (!vesselName)
    faults.push({
      box: {
        type: 'error',
        title: 'Gemi Seçimi Zorunlu',
        message: 'Lütfen filonuzdan bir gemi seçin. İlan bir gemiye bağlı olmalıdır.',
      },
      fields: ['vesselName'],
    });
  // Departure is optional, so an empty one passes. A complete value such as '12.05.2026 08:30' has
  // 16 characters; a date without its time has 10 and is refused. Only the length is tested here.
  if (departure && departure.length < 16)
    faults.push({
      box: `Geçersiz tarih formatı:\n${departure}\n\nKabul edilen format: GG.AA.YYYY SS:DD`,
      fields: ['departure'],
      note: 'Kabul edilen format: GG.AA.YYYY SS:DD',
    });
  return faults;
}

/** A whole form, to be used by keyboard alone. */
export function KitJobForm() {
  const { showAlert } = useAlert();
  const [open, setOpen] = useState(false);
  const [draft, setDraft] = useState(EMPTY);
  // Merges into the latest state and not into the draft of this render, so two changes made before
  // the next render are both kept.
  const change = (part: Partial<Draft>) => setDraft((last) => ({ ...last, ...part }));
  const { busy, run, field, refuse, submit } = useForm(draft, change);

  const save = submit(async () => {
    // The first fault is split off because refuse takes it as its own argument, followed by the
    // rest. If there is none, first is undefined and saving goes on.
    const [first, ...others] = faultsOf(draft);
    if (first) return refuse(first, ...others);
    // A missing salary is a question and not a fault, so it is asked only after the checks have
    // passed. The salary is text, so '0' counts as given and raises no question.
    if (!draft.salary) {
      const goesOn = await showAlert({
        type: 'confirm',
        title: 'Maaş yok',
        message: 'Yine de yayınlansın mı?',
      });
      // Declining leaves the sheet open and the draft untouched, so the salary can still be filled
      // in.
      if (!goesOn) return;
    }
    // Only the publishing step goes through run; the checks and the question above stay outside
    // it. A pause of 1200 ms takes the place of a request, and the sheet is closed and the draft
    // reset only after it.
    await run(async () => {
      await new Promise((done) => setTimeout(done, 1200));
      setOpen(false);
      setDraft(EMPTY);
      showNotice('İlan yayınlandı ✅');
    });
  });

  // The salary field puts its own onChange after the spread of field('salary'), and the later prop
  // wins; placed before, it could be overwritten. It strips everything but digits, so '5.000 USD'
  // is stored as '5000'. The submit button stays disabled until informed is ticked, and since
  // publishing resets the draft to EMPTY, the box must be ticked again for the next posting.
  return (
    <Sample title="Bütün bir form" note="yalnız klavyeyle de doldurulur">
      <Button tone="orange" onClick={() => setOpen(true)}>
        Formu aç
      </Button>
      <FormSheet
        open={open}
        onClose={() => setOpen(false)}
        title="Yeni İlan Oluştur"
        detail="Turkuaz Pusula Denizcilik"
        icon={Ship}
        width={960}
        submitText={busy ? 'Yayınlanıyor...' : 'Yayınla'}
        submitIcon={Save}
        submitTone="orange"
        busy={busy}
        disabled={!draft.informed}
        cancelDisabled={busy}
        onSubmit={save}
      >
        <FormSection>
          <Notice emoji="💡" title="Google Arama İpucu">
            İlanınızın en tepede listelenmesi için rütbeyi net yazın (Örn:{' '}
            <b className="font-semibold text-ink">3000 kW Makine Zabiti</b>), maaş ve gemi tipi bilgilerini
            mutlaka doldurun.
          </Notice>
          <TextField
            label={<Caption>İlan Başlığı *</Caption>}
            placeholder="2. Kaptan Aranıyor"
            {...field('title')}
          />
          <Picker
            label={<Caption>Pozisyon *</Caption>}
            placeholder="Pozisyon Seç..."
            options={RANKS}
            {...field('position')}
          />
          <Segments
            label={<Caption>Sefer Bölgesi *</Caption>}
            tone="accent"
            options={REGIONS}
            {...field('region')}
          />
          <ComboField
            label={<Caption>Gemi Tipi</Caption>}
            placeholder="Bulk Carrier, Tanker vb."
            options={SHIP_TYPES}
            {...field('vesselType')}
          />
          <Picker
            label={<Caption>Gemi Adı *</Caption>}
            placeholder="Filodan Gemi Seç..."
            options={SHIPS}
            badge="SEÇİLİ"
            clearable
            {...field('vesselName')}
          />
        </FormSection>
        <FormSection title="Şartlar">
          <TextField
            label={<Caption>Maaş</Caption>}
            inputMode="numeric"
            placeholder="5000"
            {...field('salary')}
            onChange={(text) => change({ salary: text.replace(/\D/g, '') })}
          />
          <Segments
            label={<Caption>Para Birimi</Caption>}
            tone="ok"
            options={CURRENCIES}
            {...field('currency')}
          />
          <FieldGroup label={<Caption>İlan Süresi</Caption>}>
            <div className="flex flex-wrap gap-2">
              {[7, 14, 30, 40].map((days) => (
                <Chip
                  key={days}
                  tone="accent"
                  selected={days === draft.days}
                  onClick={() => change({ days })}
                >
                  {days} gün
                </Chip>
              ))}
            </div>
          </FieldGroup>
          <DateTimeField label={<Caption>Kalkış</Caption>} fromNow {...field('departure')} />
          <TextArea
            label={<Caption>Açıklama</Caption>}
            placeholder="İlan açıklaması..."
            rows={4}
            {...field('description')}
          />
          <CheckBox checked={draft.informed} onChange={(informed) => change({ informed })}>
            İlanın doğru olduğunu onaylıyorum.
          </CheckBox>
        </FormSection>
      </FormSheet>
    </Sample>
  );
}
