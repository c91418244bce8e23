/*
 * Gathers the input fields, choices, overlays and alerts of the UI kit on one page, in four
 * sections that share no state. Within a section the values live in useState and pass down to
 * controlled components, while fixed states such as errors or disabled boxes get constant props.
 * Overlays keeps a single value for the open sheet or dialog and anchors its menu and popover to
 * their buttons. Alerts waits for the answer to an alert and prints it.
 */
import { Anchor, Building2, Copy, Ellipsis, ListFilter, Mail, Pencil, Trash2, User } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { type AlertType, useAlert } from '@/components/core/alerts/AlertProvider';
import { Button } from '@/components/ui/Button';
import { CheckBox } from '@/components/ui/fields/CheckBox';
import { DateField } from '@/components/ui/fields/DateField';
import { FilePicker } from '@/components/ui/fields/FilePicker';
import { PasswordField } from '@/components/ui/fields/PasswordField';
import { Picker } from '@/components/ui/fields/Picker';
import { RadioGroup } from '@/components/ui/fields/RadioGroup';
import { SearchField } from '@/components/ui/fields/SearchField';
import { Select } from '@/components/ui/fields/Select';
import { Switch } from '@/components/ui/fields/Switch';
import { TextArea } from '@/components/ui/fields/TextArea';
import { TextField } from '@/components/ui/fields/TextField';
import { IconButton } from '@/components/ui/IconButton';
import { type NoticeTone, showNotice } from '@/components/ui/notices';
import { ConfirmDialog } from '@/components/ui/overlays/ConfirmDialog';
import { Dialog } from '@/components/ui/overlays/Dialog';
import { Menu } from '@/components/ui/overlays/Menu';
import { Popover } from '@/components/ui/overlays/Popover';
import { Sheet } from '@/components/ui/overlays/Sheet';
import { useAnchor } from '@/components/ui/overlays/useAnchor';

/** Everything that is written in or opens over the page, in every state. */
export default function KitInputs() {
  return (
    <div className="grid gap-x-8 gap-y-10 lg:grid-cols-2">
      <TextFields />
      <Choices />
      <Overlays />
      <Alerts />
    </div>
  );
}

/**
 * The min-w-0 lets this grid item shrink below the width of its content; without it a long file
 * name or an unbroken line could push the column wider than its share.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <section className="min-w-0">
    <h3 className="mb-4 text-h4">{title}</h3>
    <div className="space-y-5">{children}</div>
  </section>
);

/**
 * The label serves as the value too, so labels must be unique and the state in TextFields holds
 * the visible text.
 */
const SHIP_TYPES = ['Konteyner', 'Dökme Yük', 'Kimyasal Tanker', 'Ro-Ro'].map((label) => ({
  value: label,
  label,
}));
/**
 * Rows are port and province. The port is both value and label, so it must not repeat, while
 * provinces may: İstanbul stands behind three ports. The '' default keeps label typed as a string
 * where an indexed read could be undefined. Tuzla is the one disabled entry. Iğdır and İskenderun
 * begin with different Turkish letters, whose lower-case forms are ı and i, which matters to any
 * code that folds case over this list.
 */
const PORTS = [
  ['Ambarlı', 'İstanbul'],
  ['Haydarpaşa', 'İstanbul'],
  ['Tuzla', 'İstanbul'],
  ['Alsancak', 'İzmir'],
  ['Aliağa', 'İzmir'],
  ['Çeşme', 'İzmir'],
  ['Gemlik', 'Bursa'],
  ['Iğdır Kuru Liman', 'Iğdır'],
  ['İskenderun', 'Hatay'],
  ['Mersin', 'Mersin'],
  ['Ordu', 'Ordu'],
  ['Samsun', 'Samsun'],
  ['Taşucu', 'Mersin'],
  ['Trabzon', 'Trabzon'],
  ['Ünye', 'Ordu'],
  ['Zonguldak', 'Zonguldak'],
].map(([label = '', detail]) => ({ value: label, label, detail, disabled: label === 'Tuzla' }));

/**
 * Every field that can be edited through a setter has its own state here, so typing in one leaves
 * the values of the others as they are.
 */
function TextFields() {
  const [name, setName] = useState('Selin');
  // The error passed with this value is a constant and is not worked out from the text, so
  // completing the address does not take it away.
  const [mail, setMail] = useState('selin.aydogan@ornek');
  const [password, setPassword] = useState('pusula41');
  // Holds the number without the country code, which is given to the field separately as prefix;
  // putting +90 in here as well would show it twice.
  const [phone, setPhone] = useState('532 418 27 06');
  const [query, setQuery] = useState('Kaptan');
  const [about, setAbout] = useState('On bir yıldır konteyner gemilerinde çalışıyorum.');
  // Dates are held as text in the order day, month, year, not as Date objects.
  const [expiry, setExpiry] = useState('31.12.2026');
  // The empty string equals no value in SHIP_TYPES, so the select starts with nothing chosen,
  // whereas port below starts on an entry that exists in PORTS.
  const [ship, setShip] = useState('');
  const [port, setPort] = useState('Çeşme');
  // The surname and salary fields get neither value nor setter, so what is typed there is not
  // known to this component. The small search field at the end gets a constant empty value and a
  // setter that does nothing, so its value stays empty from this side.
  return (
    <Section title="Alanlar">
      <SearchField value={query} onChange={setQuery} placeholder="Pozisyon, Şirket, Gemi..." />
      <div className="grid grid-cols-2 gap-3">
        <TextField label="Ad" value={name} onChange={setName} />
        <TextField label="Soyad" placeholder="Soyadınız" />
      </div>
      <TextField
        label="E-posta"
        type="email"
        icon={Mail}
        value={mail}
        onChange={setMail}
        error="E-posta adresi eksik görünüyor."
      />
      <PasswordField label="Şifre" value={password} onChange={setPassword} help="En az 8 karakter" />
      <TextField label="Telefon" type="tel" prefix="+90" value={phone} onChange={setPhone} />
      <TextField label="Gemi" value="M/V Mavi Ufuk" disabled />
      <div className="grid grid-cols-2 gap-3">
        <DateField label="Geçerlilik" value={expiry} onChange={setExpiry} />
        <TextField label="Maaş" inputMode="numeric" placeholder="0" trailing={<b className="px-3">USD</b>} />
      </div>
      <Select label="Gemi tipi" options={SHIP_TYPES} value={ship} onChange={setShip} />
      <Picker label="Liman" icon={Anchor} options={PORTS} value={port} onChange={setPort} />
      <TextArea label="Hakkında" value={about} onChange={setAbout} />
      <SearchField size="sm" value="" onChange={() => {}} placeholder="İsim soyisim ara..." />
    </Section>
  );
}

/**
 * Used twice: as a section of the page and again inside the sheet of Overlays. Each use is a
 * separate instance with its own state, so ticking a box in the sheet does not tick the one on the
 * page.
 */
function Choices() {
  const [terms, setTerms] = useState(true);
  const [fitting, setFitting] = useState(true);
  const [ready, setReady] = useState(true);
  // The type argument keeps the union; from 'seafarer' alone the state would be inferred as string
  // and any text could be set.
  const [kind, setKind] = useState<'seafarer' | 'company'>('seafarer');
  // The value 'both' belongs to the type although its option is disabled, because the option list
  // still carries it.
  const [goal, setGoal] = useState<'sea' | 'shore' | 'both'>('sea');
  // Null means that no file is chosen. onFiles takes the first entry of what it receives, and an
  // empty list gives undefined, which ?? turns into null; removing the file sets null as well.
  const [file, setFile] = useState<File | null>(null);
  // Controls with an empty onChange are pinned to one state: a click calls the handler, nothing is
  // stored, and the same checked value is passed again. The second file picker shows that a plain
  // object with name and size is enough to display a file, so no real File has to be made for it.
  return (
    <Section title="Seçimler">
      <CheckBox checked={terms} onChange={setTerms}>
        <a href="#terms" className="font-semibold text-sky-700 underline dark:text-sky-400">
          Kullanım Şartları
        </a>
        'nı okudum ve kabul ediyorum.
      </CheckBox>
      <CheckBox checked={false} onChange={() => {}} error="Devam etmek için onayınız gerekiyor.">
        Belgelerimin şirketle paylaşılmasına izin veriyorum.
      </CheckBox>
      <CheckBox checked disabled onChange={() => {}}>
        Zorunlu çerezler
      </CheckBox>
      <CheckBox
        boxed
        checked={fitting}
        onChange={setFitting}
        detail="2. Kaptan (Chief Officer) ve ehliyetinizin yettiği tüm sefer bölgelerindeki denk rütbe ilanları"
      >
        Sadece Bana Uygun İlanlar
      </CheckBox>
      <RadioGroup
        aria-label="Hesap türü"
        layout="tiles"
        tone="ocean"
        options={[
          { value: 'seafarer', label: 'Personel', icon: User },
          { value: 'company', label: 'Şirket', icon: Building2 },
        ]}
        value={kind}
        onChange={setKind}
      />
      <RadioGroup
        label="Ne arıyorsunuz?"
        options={[
          { value: 'sea', label: 'Gemide iş', detail: 'Uzak yol ve yakın yol' },
          { value: 'shore', label: 'Ofiste iş' },
          { value: 'both', label: 'İkisi de', disabled: true },
        ]}
        value={goal}
        onChange={setGoal}
      />
      <Switch checked={ready} onChange={setReady} detail="Firmalar seni müsait görür">
        Katılmaya Hazır
      </Switch>
      <div className="flex gap-4">
        <Switch aria-label="Kapalı" checked={false} onChange={() => {}} />
        <Switch aria-label="Kullanılamaz" checked disabled onChange={() => {}} />
      </div>
      <FilePicker
        label="Sağlık raporu"
        accept="image/*,.pdf"
        help="PDF veya fotoğraf, en çok 15 MB"
        file={file}
        onFiles={([first]) => setFile(first ?? null)}
        onRemove={() => setFile(null)}
      />
      <FilePicker
        aria-label="Pasaport"
        file={{ name: 'pasaport-selin-aydogan-2026-sayfa-1.pdf', size: 2_340_000 }}
        onFiles={() => {}}
        onRemove={() => {}}
      />
      <FilePicker aria-label="CV" busy prompt="Yükleniyor..." onFiles={() => {}} />
    </Section>
  );
}

function Overlays() {
  // One value in place of three flags means the sheet, the dialog and the confirmation can never
  // be open together; setting one replaces the other, and null closes whichever is open.
  const [shown, setShown] = useState<'sheet' | 'dialog' | 'confirm' | null>(null);
  const [busy, setBusy] = useState(false);
  // Lives here and not in the confirmation dialog, so closing the dialog does not clear it.
  const [reason, setReason] = useState('');
  // Each call yields a pair: trigger goes on the button and panel on the overlay that belongs to
  // it. The two must come from the same call, or a button would drive the wrong panel.
  const more = useAnchor('menu');
  const facts = useAnchor();
  const close = () => setShown(null);
  // Imitates a slow deletion. Busy is set at once and shown stays 'confirm', so the dialog remains
  // in place with its busy state for 1500 ms; then busy is cleared, the dialog closes and the
  // notice appears. Clearing busy matters because the same state is used at the next opening.
  const remove = () => {
    setBusy(true);
    setTimeout(() => {
      setBusy(false);
      close();
      showNotice('Personel silindi');
    }, 1500);
  };
  // The delete entry of the menu and the red button both set 'confirm', so they lead to the same
  // dialog and the same remove. The notice that can be undone carries an action whose onPress
  // raises a second notice; nothing is really hidden or restored.
  return (
    <Section title="Açılanlar">
      <div className="flex flex-wrap gap-2">
        <Button tone="plain" icon={ListFilter} onClick={() => setShown('sheet')}>
          Filtrele
        </Button>
        <Button tone="plain" onClick={() => setShown('dialog')}>
          Pencere
        </Button>
        <Button tone="danger" onClick={() => setShown('confirm')}>
          Sil
        </Button>
        <Button tone="plain" {...facts.trigger}>
          Bilgi
        </Button>
        <IconButton tone="plain" icon={Ellipsis} label="Diğer işlemler" {...more.trigger} />
      </div>
      <div className="flex flex-wrap gap-2">
        {(['ok', 'blue', 'warn', 'danger'] as NoticeTone[]).map((tone) => (
          <Button key={tone} size="sm" tone="soft" onClick={() => showNotice(NOTICES[tone], { tone })}>
            {`Bildir: ${tone}`}
          </Button>
        ))}
        <Button
          size="sm"
          tone="soft"
          onClick={() =>
            showNotice('İlan gizlendi', {
              action: { label: 'Geri al', onPress: () => showNotice('Geri alındı') },
            })
          }
        >
          Geri alınabilir
        </Button>
      </div>

      <Menu
        {...more.panel}
        label="Diğer işlemler"
        items={[
          { label: 'Düzenle', icon: Pencil, onSelect: () => showNotice('Düzenle') },
          { label: 'Kopyala', icon: Copy, onSelect: () => showNotice('Kopyalandı') },
          { label: 'Taşı', icon: Anchor, onSelect: () => {}, disabled: true },
          { label: 'Sil', icon: Trash2, danger: true, apart: true, onSelect: () => setShown('confirm') },
        ]}
      />
      <Popover {...facts.panel} label="Uyum puanı">
        <b className="block text-body">%85 Uyumlu</b>
        <span className="text-ink-sub">Rütbe, gemi tipi ve sefer bölgesi ilanla örtüşüyor.</span>
      </Popover>
      <Sheet
        open={shown === 'sheet'}
        onClose={close}
        title="Filtrele & Sırala"
        action={
          <Button tone="quiet" size="sm" className="text-danger!">
            Temizle (2)
          </Button>
        }
        footer={
          <Button size="lg" className="w-full" onClick={close}>
            İlanları Göster
          </Button>
        }
      >
        <div className="space-y-5">
          <Choices />
        </div>
      </Sheet>
      <Dialog
        open={shown === 'dialog'}
        onClose={close}
        title="Görüşme detayları"
        detail="Selin Aydoğan · 2. Kaptan"
        footer={
          <div className="flex justify-end gap-2">
            <Button tone="plain" onClick={close}>
              Vazgeç
            </Button>
            <Button onClick={close}>Kaydet</Button>
          </div>
        }
      >
        <div className="space-y-4">
          <DateField label="Tarih" value="" onChange={() => {}} />
          <TextField label="Görüşmeyi yapacak yetkili" />
        </div>
      </Dialog>
      <ConfirmDialog
        open={shown === 'confirm'}
        onClose={close}
        icon={Trash2}
        tone="red"
        title="Personeli sil"
        message="Murat Çelikkol'un kaydı ve belgeleri kalıcı olarak silinir."
        confirmText="Sil"
        onConfirm={remove}
        busy={busy}
      >
        <TextArea label="Neden" rows={2} value={reason} onChange={setReason} />
      </ConfirmDialog>
    </Section>
  );
}

/**
 * The Record type makes the compiler ask for a text when NoticeTone gains a member. The row of
 * buttons in Overlays lists its tones by hand, so a new tone has to be added there too. Standing
 * below Overlays is fine, since the texts are read only on a click.
 */
const NOTICES: Record<NoticeTone, string> = {
  ok: 'Başvuru iletildi',
  blue: 'Yeni sürüm hazır, bir sonraki açılışta kurulacak.',
  warn: 'Sağlık raporunun bitmesine 18 gün kaldı.',
  danger: 'Belge yüklenemedi. Bağlantınızı kontrol edip yeniden deneyin.',
};

/**
 * The keys also produce the buttons in Alerts, in the order written here, so a new entry gets its
 * button without further work. Entries without confirmText or cancelText leave those labels to the
 * alert itself.
 */
const ALERTS: Record<
  AlertType,
  { title: string; message: string; confirmText?: string; cancelText?: string }
> = {
  info: { title: 'Bilgi', message: 'Başvurunuz şirkete iletildi.\nYanıt gelince haber veririz.' },
  success: { title: 'Başarılı', message: 'Belgeniz doğrulandı.' },
  warning: { title: 'Eksik Bilgi', message: 'Telefon numaranız kayıtlı değil. Yine de devam edilsin mi?' },
  error: { title: 'Hata', message: 'Bağlantı kurulamadı.' },
  confirm: {
    title: 'E-postanızı Kontrol Edin',
    message: '“selin.aydogan@ornekk.com” yerine “selin.aydogan@ornek.com” mu demek istediniz?',
    confirmText: 'Düzelt ve devam et',
    cancelText: 'Böyle kalsın',
  },
  pending: { title: 'Onay Bekliyor', message: 'Hesabınız inceleniyor.' },
};

function Alerts() {
  const { showAlert } = useAlert();
  // The dash shows until the first alert has been answered; after that the last answer stays until
  // the next one arrives.
  const [answer, setAnswer] = useState('–');
  // The button's type picks the texts and is passed on as the type of the alert. The state changes
  // only once the promise resolves, and String makes any result printable: true becomes 'true' and
  // undefined becomes 'undefined', where React would render nothing for either.
  const ask = async (type: AlertType) => setAnswer(String(await showAlert({ ...ALERTS[type], type })));
  return (
    <Section title="Uyarı penceresi">
      <div className="flex flex-wrap gap-2">
        {(Object.keys(ALERTS) as AlertType[]).map((type) => (
          <Button key={type} size="sm" tone="plain" onClick={() => ask(type)}>
            {type}
          </Button>
        ))}
      </div>
      <p className="text-sm text-ink-sub">Yanıt: {answer}</p>
    </Section>
  );
}
