/*
 * Draws the profile menu as a list of rows that either lead to an address or call one of the
 * owner's functions. The entries are plain data built anew for the current job, filtered by
 * whether the reader is a seafarer, and then each drawn by the same row component. Rows that the
 * app tour points at get a further wrapper that registers them. The menu keeps no state; the job,
 * the busy mark and the actions all come from outside.
 */
import {
  Award,
  BookOpen,
  ChevronRight,
  Compass,
  FileBadge,
  FileText,
  LogOut,
  Map as Route,
  Send,
  ShieldCheck,
  UserPen,
} from 'lucide-react';
import type { ReactNode } from 'react';
import { TourHighlight } from '@/components/core/tour/TourHighlight';
import { useTourTarget } from '@/components/core/tour/useTour';
import { Card } from '@/components/ui/Card';
import { PressLayer } from '@/components/ui/PressLayer';
import { Spinner } from '@/components/ui/Spinner';
import type { Icon } from '@/components/ui/theme/tones';
import type { WantedJob } from './useWantedJob';

/**
 * Names the actions the owner must supply. They serve as React keys too, as addresses do for the
 * other entries, so two entries must not share a deed or an address.
 */
type Deed = 'edit' | 'tour' | 'cv' | 'security' | 'telegram' | 'signOut';

/**
 * An entry has either an address or a deed, and the menu tells them apart by whether the key
 * 'deed' is present. Adding a deed to an entry with an address would therefore turn its link into
 * a button action.
 */
type Entry = {
  icon: Icon;
  title: string;
  subtitle: string;
  tone?: keyof typeof TONES;
  /**
   * Either true or left out. An entry without it is shown to everyone, so a new one reaches
   * companies too unless it is marked.
   */
  seafarersOnly?: true;
  /** Known to the app tour by this name. */
  target?: string;
} & ({ href: string } | { deed: Deed });

/**
 * Classes for the three parts of a row. The keys are also the allowed values of an entry's tone,
 * so a new look needs only a line here.
 */
const TONES = {
  plain: { tile: 'bg-surface-hover text-ink-sub', title: '', subtitle: 'text-ink-sub' },
  main: { tile: 'bg-blue-600 text-white', title: '', subtitle: 'text-ink-sub' },
  job: { tile: 'bg-blue-600 text-white', title: '', subtitle: 'font-medium text-warn' },
  leave: { tile: 'bg-danger-soft text-danger', title: 'text-danger', subtitle: 'text-ink-sub' },
};

/**
 * The order here is the order on the screen. Only the CV entry depends on the job: with the title
 * '2. Kaptan' its subtitle quotes that post, with '' it speaks of the chosen post in general
 * instead of showing empty quotation marks, and with no job at all it offers an ordinary CV.
 */
const menuFor = (job: WantedJob | undefined): readonly Entry[] => [
  { icon: UserPen, title: 'Profili Düzenle', subtitle: 'Ad, Soyad, Biyografi, Konum', deed: 'edit' },
  {
    icon: FileBadge,
    title: 'Resmi Belgelerim',
    subtitle: 'Pasaport, Cüzdan, Sertifikalar',
    href: '/(app)/documents',
    seafarersOnly: true,
    target: 'profile.documents',
  },
  {
    icon: Route,
    title: 'Uygulama Turu',
    subtitle: "Sekmeleri ve Keldo AI'yı tekrar tanı",
    deed: 'tour',
    seafarersOnly: true,
  },
  {
    icon: BookOpen,
    title: 'Sınavlar ve Testler',
    subtitle: 'İngilizce, Mesleki Yeterlilik ve Başarılar',
    href: '/(app)/exams',
    seafarersOnly: true,
  },
  {
    icon: Award,
    title: 'Rozetler ve Seviyem',
    subtitle: 'Kazandığın rozetler, seviye ve XP',
    href: '/(app)/achievements',
    seafarersOnly: true,
  },
  {
    icon: FileText,
    ...(job
      ? {
          title: 'Bu İlana Özel CV Oluştur',
          subtitle: job.title ? `“${job.title}” ilanına göre uyarlanacak` : 'Seçtiğin ilana göre uyarlanacak',
          tone: 'job',
        }
      : { title: 'CV Oluştur', subtitle: 'Profesyonel CV oluştur ve indir', tone: 'main' }),
    deed: 'cv',
    seafarersOnly: true,
    target: 'profile.strengthenCv',
  },
  {
    icon: Compass,
    title: 'Keldo Maaş Pusulası',
    subtitle: 'Sektörel Maaş Karşılaştırması ve Bütçe Takibi',
    href: '/(app)/salary-calculator',
  },
  { icon: ShieldCheck, title: 'Hesap ve Güvenlik', subtitle: 'Telefon, E-posta, Şifre', deed: 'security' },
  {
    icon: Send,
    title: 'Telegram Kanalımıza Katılın',
    subtitle: 'Yeni ilanlar ve duyurular anında',
    deed: 'telegram',
  },
  { icon: LogOut, title: 'Çıkış Yap', subtitle: 'Oturumu sonlandır', tone: 'leave', deed: 'signOut' },
];

type ProfileMenuProps = {
  isSeafarer: boolean;
  job: WantedJob | undefined;
  /** No CV can be started meanwhile. */
  busy: boolean;
  /**
   * Covers every deed, so the type check fails when a new one is added without a function for it.
   */
  deeds: Readonly<Record<Deed, () => void>>;
};

/** The way to everything that is one's own. */
export const ProfileMenu = ({ isSeafarer, job, busy, deeds }: ProfileMenuProps) => (
  <Card as="section" size="lg" padding="none" className="py-1.5">
    <ul>
      {menuFor(job)
        .filter((entry) => isSeafarer || !entry.seafarersOnly)
        .map((entry) => (
          <MenuEntry
            key={'deed' in entry ? entry.deed : entry.href}
            entry={entry}
            busy={busy && 'deed' in entry && entry.deed === 'cv'}
            press={'deed' in entry ? { onClick: deeds[entry.deed] } : { href: entry.href }}
          />
        ))}
    </ul>
  </Card>
);

/**
 * Here busy belongs to the single row. The menu passes true only to the CV entry, so while a task
 * runs the security row, for example, still gets false.
 */
type MenuEntryProps = { entry: Entry; busy: boolean; press: { href: string } | { onClick: () => void } };

function MenuEntry({ entry, busy, press }: MenuEntryProps) {
  // The icon is renamed with a capital because JSX takes lower-case tags for HTML elements.
  const { icon: Glyph, title, subtitle, target } = entry;
  // Entries that name no tone are drawn plain.
  const look = TONES[entry.tone ?? 'plain'];
  // The press layer lies over the whole row, so a press anywhere on it counts, and the title
  // becomes its accessible name. While busy the layer is disabled and a spinner takes the icon's
  // place.
  const row = (
    <div className="relative flex items-center gap-3 rounded-[18px] pl-4 transition-colors duration-150 hover:bg-surface-alt lg:gap-4 lg:pl-5">
      <PressLayer
        aria-label={title}
        disabled={busy}
        className="-outline-offset-2 absolute inset-0 rounded-[18px]"
        {...press}
      />
      <span className={`grid size-10 shrink-0 place-items-center rounded-xl ${look.tile}`}>
        {busy ? <Spinner className="size-4.5" /> : <Glyph aria-hidden className="size-5" />}
      </span>
      <span className="flex min-h-17 min-w-0 flex-1 items-center gap-1.5 border-line border-t py-2.5 pr-2.5 group-first:border-transparent lg:gap-3 lg:pr-5">
        <span className="min-w-0 flex-1">
          <span className={`block font-semibold text-body/5 ${look.title}`}>{title}</span>
          <span className={`wrap-anywhere mt-0.5 block text-balance text-[13px]/4.5 ${look.subtitle}`}>
            {subtitle}
          </span>
        </span>
        <ChevronRight aria-hidden className="size-5 shrink-0 text-ink-muted" />
      </span>
    </div>
  );
  return <li className="group">{target ? <TourPlace id={target}>{row}</TourPlace> : row}</li>;
}

/**
 * A component of its own because hooks may not be called conditionally: only entries with a target
 * are wrapped, and only they register with the tour.
 */
function TourPlace({ id, children }: { id: string; children: ReactNode }) {
  // The same id registers the element and names the highlight around it, so both must come from
  // the entry's target.
  const { ref } = useTourTarget<HTMLDivElement>(id);
  return (
    <div ref={ref}>
      <TourHighlight id={id} radius={18} style={{ margin: -2 }}>
        {children}
      </TourHighlight>
    </div>
  );
}
