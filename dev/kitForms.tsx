/*
 * Gathers the parts of long forms into seven samples, each a component of its own, so typing in
 * one doesn't render the others again. Most fields are controlled by local state that starts with
 * a value, which shows them filled. A few are pinned to a fixed value with a handler that does
 * nothing, to hold an error or empty state in view. The large windows share one state that names
 * the open one. Nothing is sent or stored beyond the page.
 */
import { Banknote, Briefcase, Languages, Scale, ShieldCheck, Ship, Wrench } from 'lucide-react';
import { useState } from 'react';
import { Button } from '@/components/ui/Button';
import { Caption } from '@/components/ui/Caption';
import { Chip } from '@/components/ui/Chip';
import { ComboField } from '@/components/ui/fields/ComboField';
import { DateTimeField } from '@/components/ui/fields/DateTimeField';
import { DayPicker } from '@/components/ui/fields/DayPicker';
import { FieldGroup } from '@/components/ui/fields/FieldGroup';
import { FilePicker } from '@/components/ui/fields/FilePicker';
import { FormCard } from '@/components/ui/fields/FormCard';
import { FormFoot } from '@/components/ui/fields/FormFoot';
import { FormSection } from '@/components/ui/fields/FormSection';
import { Picker } from '@/components/ui/fields/Picker';
import { RadioGroup } from '@/components/ui/fields/RadioGroup';
import { TextField } from '@/components/ui/fields/TextField';
import { IconTile } from '@/components/ui/IconTile';
import { ModeSwitch } from '@/components/ui/ModeSwitch';
import { Notice } from '@/components/ui/Notice';
import { PageSheet } from '@/components/ui/overlays/PageSheet';
import { Sheet } from '@/components/ui/overlays/Sheet';
import { Segments } from '@/components/ui/Segments';
import { StoredRow } from '@/components/ui/StoredRow';
import { WaveFoot } from '@/components/ui/WaveFoot';
import { KitJobForm } from './kitJobForm';
import { Sample } from './Sample';

/**
 * Uses the text as both value and label, so what the state holds is exactly what the reader sees.
 * Texts in one list must differ, or two options would share a value. It has to stand above the two
 * lists, which call it while the module loads.
 */
const asOptions = (texts: readonly string[]) => texts.map((text) => ({ value: text, label: text }));
const SHIP_TYPES = asOptions(['Bulk Carrier', 'Container', 'Oil Tanker', 'Ro-Ro', 'General Cargo']);
const SHIPS = asOptions(['M/V TURKUAZ YILDIZ', 'M/V TURKUAZ ADA', 'M/T İNCİ']);

/** What long forms are made of, and one whole form. */
export const KitForms = () => (
  <div className="grid gap-x-8 gap-y-10 lg:grid-cols-2">
    <KitJobForm />
    <PageSheets />
    <Notices />
    <Dates />
    <Choices />
    <Files />
    <StoredList />
  </div>
);

/**
 * Shared by the date, choice and file samples, so their fields keep the same spacing.
 */
const COLUMN = 'space-y-5';

/**
 * Covers a notice with title and text, with a title alone and with text alone, and an emoji in
 * place of an icon. KitForms may use this constant although it stands further up, because it reads
 * it only when it renders, after the whole module has loaded.
 */
const Notices = () => (
  <Sample title="Uyarılar" note="renk söyler, çerçeve basılır" className="space-y-3">
    <Notice emoji="💡" title="Google Arama İpucu">
      Rütbeyi net yazın (Örn: <b className="font-semibold text-ink">3000 kW Makine Zabiti</b>), maaş ve gemi
      tipini mutlaka doldurun.
    </Notice>
    <Notice icon={Scale} tone="warn" title="Yasal Uyarı">
      Belge kontrolü denizcilik mevzuatı kapsamında yasal zorunluluktur.
    </Notice>
    <Notice icon={Languages} tone="danger" title="Belgeleriniz İade Edildi" />
    <Notice icon={Briefcase} tone="accent">
      Talebiniz ekibimize iletildi.
    </Notice>
    <Notice icon={ShieldCheck} tone="ok">
      Bu alan görüşmenizi etkilemez.
    </Notice>
  </Sample>
);

/**
 * The second field is pinned to 31 June, a day that doesn't exist, and ignores changes, so its
 * error stays on view. The message is passed in as fixed text, not worked out from the value.
 */
function Dates() {
  // Day, month and year with dots, then the time: the format that the error text below spells out.
  const [moment, setMoment] = useState('15.06.2027 14:00');
  // The day picker takes year, month and day with dashes instead, so the two values can't be
  // swapped between the fields.
  const [day, setDay] = useState('2027-01-05');
  return (
    <Sample title="Tarih ve saat" className={COLUMN}>
      <DateTimeField label="Görüşme" value={moment} onChange={setMoment} fromNow />
      <DateTimeField
        label={<Caption>Alternatif tarih / saat</Caption>}
        value="31.06.2027 14:00"
        onChange={() => {}}
        error="Geçersiz tarih formatı. Kabul edilen format: GG.AA.YYYY SS:DD"
      />
      <DayPicker label="Tarih" value={day} onChange={setDay} />
    </Sample>
  );
}

/**
 * Shows the ways to pick one thing out of several, from segments and chips to pickers and radio
 * tiles. The second picker has no options and is pinned to the empty and invalid state. The last
 * field is read-only, which is why it has a value and no handler.
 */
function Choices() {
  // Holds the value of an option and not its label: 'yakin' selects the segment that reads 'Yakın
  // Yol'. The same goes for the kind of meeting below.
  const [region, setRegion] = useState('yakin');
  const [kind, setKind] = useState('online');
  // A number, compared strictly with 1, 3 and 7; a string '3' would leave every chip unselected.
  const [days, setDays] = useState(3);
  const [type, setType] = useState('Bulk Carrier');
  // Has to match a text in SHIPS letter for letter, since asOptions makes the text itself the
  // value.
  const [ship, setShip] = useState('M/V TURKUAZ YILDIZ');
  return (
    <Sample title="Seçimler" className={COLUMN}>
      <Segments
        label={<Caption>Sefer Bölgesi *</Caption>}
        tone="accent"
        options={[
          { value: 'uzak', label: 'Uzak Yol', detail: 'Sınırsız / Uluslararası' },
          { value: 'yakin', label: 'Yakın Yol', detail: 'Yakın Yol Limitli' },
          { value: 'kabotaj', label: 'Kabotaj', detail: 'Karasuları / Yerli' },
        ]}
        value={region}
        onChange={setRegion}
      />
      <ComboField
        label={<Caption>Gemi Tipi</Caption>}
        aria-label="Gemi Tipi"
        placeholder="Bulk Carrier, Tanker vb."
        options={SHIP_TYPES}
        value={type}
        onChange={setType}
      />
      <Picker
        label={<Caption>Gemi</Caption>}
        title="Gemi Seçiniz"
        placeholder="Gemi Seçiniz"
        icon={Ship}
        options={SHIPS}
        value={ship}
        onChange={setShip}
        badge="SEÇİLİ"
        clearable
      />
      <Picker
        label={<Caption>Gemi</Caption>}
        placeholder="Filodan Gemi Seç..."
        options={[]}
        value=""
        onChange={() => {}}
        empty="Filoda gemi bulunmuyor"
        invalid
      />
      <FieldGroup label={<Caption>İlan Süresi</Caption>} help="Süre dolunca ilan yayından kalkar.">
        <div className="flex flex-wrap gap-2">
          {[1, 3, 7].map((own) => (
            <Chip key={own} tone="red" selected={own === days} onClick={() => setDays(own)}>
              {own} gün
            </Chip>
          ))}
        </div>
      </FieldGroup>
      <RadioGroup
        label={<Caption>Görüşme Tipi</Caption>}
        layout="tiles"
        tone="accent"
        options={[
          { value: 'online', label: 'Online', detail: 'Video / Telefon' },
          { value: 'office', label: 'Ofis', detail: 'Yüz yüze' },
          { value: 'ship', label: 'Gemi', detail: 'Limanda' },
        ]}
        value={kind}
        onChange={setKind}
      />
      <TextField label={<Caption lang="en">F.W. Allowance (mm)</Caption>} size="sm" value="148" readOnly />
    </Sample>
  );
}

/**
 * Both pickers take the first file of the list they are given and ignore the rest. An empty list
 * leaves file undefined, and the check before the setter then keeps the earlier file instead of
 * clearing it.
 */
function Files() {
  // Typed by name alone, so a document known only by its file name can fill the field at the
  // start. A File picked later fits as well, because it has a name too.
  const [tax, setTax] = useState<{ name: string } | null>({ name: 'vergi-levhasi-2026.pdf' });
  // Starts with nothing, so the empty picker stands beside the filled one.
  const [trade, setTrade] = useState<File | null>(null);
  return (
    <Sample title="Dosya" className={COLUMN}>
      <div className="grid gap-4 md:grid-cols-2">
        <FilePicker
          label="Vergi Levhası"
          upright
          tone="orange"
          accept=".pdf,image/jpeg"
          prompt="Dosya Yüklemek İçin Dokunun"
          file={tax}
          onFiles={([file]) => file && setTax(file)}
        />
        <FilePicker
          label="Faaliyet Belgesi"
          upright
          accept=".pdf,image/jpeg"
          prompt="Dosya Yüklemek İçin Dokunun"
          file={trade}
          onFiles={([file]) => file && setTrade(file)}
        />
      </div>
    </Sample>
  );
}

/**
 * The tall window holds a form whose submit button sits in the footer, outside the form element.
 * The two are tied by the id 'ship', given to the form and to FormFoot, so a new id has to be set
 * in both. The fields only have default values and no state here; submitting closes the window
 * without reading them.
 */
function PageSheets() {
  // One value for three windows means that at most one is open, and null means none. Each window
  // compares it with its own name.
  const [open, setOpen] = useState<'band' | 'plain' | 'tall' | null>(null);
  // Serves the close handlers of all three windows, the cancel and close buttons in the footers,
  // and the form's submit.
  const close = () => setOpen(null);
  // Fourteen lines give the window with the coloured head a long body under its fixed parts. The
  // index starts at 0, so the texts run from 'Satır 1' to 'Satır 14', and each is its own key.
  const rows = Array.from({ length: 14 }, (_, at) => `Satır ${at + 1}`);
  return (
    <Sample title="Büyük pencereler">
      <Button tone="plain" onClick={() => setOpen('band')}>
        Renkli baş
      </Button>
      <Button tone="plain" onClick={() => setOpen('plain')}>
        Düz baş
      </Button>
      <Button tone="plain" onClick={() => setOpen('tall')}>
        Yüksek ve geniş
      </Button>
      <Sheet
        open={open === 'tall'}
        onClose={close}
        insist
        tall
        width={1296}
        title={
          <ModeSwitch
            label="Giriş yolu"
            items={[
              { value: 'pdf', label: 'PDF ile Yükle (Otomatik)', disabled: true },
              { value: 'manual', label: 'Düzenle' },
            ]}
            value="manual"
            onChange={() => {}}
            className="max-w-120"
          />
        }
        footer={<FormFoot form="ship" onCancel={close} submitText="GÜNCELLE" />}
      >
        <form
          id="ship"
          className="@container"
          onSubmit={(event) => {
            // Without this the browser would submit the form itself and load the page anew, losing
            // the state of every sample.
            event.preventDefault();
            close();
          }}
        >
          <FormSection title="1. Genel Bilgiler (Identity)">
            <TextField size="sm" label={<Caption>Gemi Adı *</Caption>} defaultValue="M/V TURKUAZ ADA" />
            <TextField size="sm" label={<Caption lang="en">Call Sign</Caption>} defaultValue="TEST2" />
          </FormSection>
          <FormSection title="2. Boyutlar (Dimensions)">
            <TextField size="sm" label={<Caption>LOA (m)</Caption>} defaultValue="118" />
            <TextField size="sm" label={<Caption>LBP (m)</Caption>} defaultValue="112" />
            <TextField size="sm" label={<Caption lang="en">Breadth (m)</Caption>} defaultValue="19" />
          </FormSection>
        </form>
      </Sheet>
      <PageSheet
        open={open === 'band'}
        onClose={close}
        label="Profesyonel Özgeçmiş"
        width={860}
        band="bg-linear-to-br from-blue-700 to-violet-700"
        head={
          <>
            <WaveFoot className="h-20" />
            <p className="font-medium text-blue-100 text-caption">⚓ Keldo AI — Profesyonel Özgeçmiş</p>
            <h2 className="mt-6 font-extrabold text-h2">Ada Kıyı</h2>
            <p className="mt-1 text-blue-50">Uzakyol Vardiya Zabiti</p>
          </>
        }
        footer={
          <div className="flex justify-end gap-3">
            <Button size="lg" tone="plain" onClick={close}>
              Kapat
            </Button>
            <Button size="lg">PDF İndir</Button>
          </div>
        }
      >
        {rows.map((row) => (
          <p key={row} className="border-line border-b py-4">
            {row}
          </p>
        ))}
      </PageSheet>
      <PageSheet
        open={open === 'plain'}
        onClose={close}
        label="Güvenlik"
        head={
          <div className="flex items-center gap-3">
            <IconTile icon={Banknote} />
            <h2 className="text-h3">Güvenlik</h2>
          </div>
        }
      >
        <TextField label="Yeni E-posta" defaultValue="adakiyi@keldo.example" />
      </PageSheet>
    </Sample>
  );
}

/**
 * Removal takes effect at once, with no question asked and no save button. When the last skill is
 * gone, the card remains with an empty list.
 */
function StoredList() {
  // The text is the key of a row and also what removal filters by, so skills must be unique: two
  // equal ones would vanish together. Removing 'ECDIS' leaves only 'Yük planlaması'. The filter
  // builds a new array, which React needs in order to see the change.
  const [skills, setSkills] = useState(['ECDIS', 'Yük planlaması']);
  return (
    <Sample title="Konu kartı" note="her satır hemen kaydedilir">
      <FormCard icon={Wrench} title="Yetenekler" subtitle="Profilinde görünür">
        <ul className="space-y-2">
          {skills.map((skill) => (
            <StoredRow
              key={skill}
              name={skill}
              onRemove={() => setSkills(skills.filter((one) => one !== skill))}
            >
              {skill}
            </StoredRow>
          ))}
        </ul>
      </FormCard>
    </Sample>
  );
}
