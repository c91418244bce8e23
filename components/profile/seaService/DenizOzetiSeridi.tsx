/*
 * Draws a scrolling row of pills that sums up one's sea service: how many contracts, how much
 * time, how many certificates and whether they are verified. The figures come from a single
 * summary computed from the account, and a figure of zero gets no pill. A press on a figure or on
 * the round arrow at the end reports a section name through onAc, so the parent decides what
 * opens. When the summary is empty, a card linking to the experience part of the CV takes the
 * place of the row.
 */
import { Anchor, BadgeCheck, ChevronRight, Clock, ScrollText, Sparkles } from 'lucide-react';
import { useMemo } from 'react';
import { Card } from '@/components/ui/Card';
import { IconTile } from '@/components/ui/IconTile';
import { ListRow } from '@/components/ui/ListRow';
import { Pressable } from '@/components/ui/Pressable';
import type { Icon } from '@/components/ui/theme/tones';
import { denizOzetiHesapla, type SeaServiceAccount, sureMetni } from '@/utils/profile/denizOzetiHesapla';
import { cvCardAddress } from '@/utils/profile/profileAddresses';

/**
 * These values also index HEADS in SeaServiceSheet, so a new section needs a heading there too.
 */
export type DenizBolumu = 'deneyim' | 'sertifika';

type DenizOzetiSeridiProps = {
  userData: SeaServiceAccount | null | undefined;
  /** Shows nothing. */
  gizle?: boolean;
  onAc: (bolum: DenizBolumu) => void;
};

/** What companies see of one's service at sea, in a line; a press tells more. */
export function DenizOzetiSeridi({ userData, gizle, onAc }: DenizOzetiSeridiProps) {
  // Stands above both early returns because hooks must run in the same order on every render. A
  // hidden strip therefore still has its summary ready when it is shown again.
  const ozet = useMemo(() => denizOzetiHesapla(userData), [userData]);
  if (gizle) return null;
  if (!ozet.doluMu) return <NoService />;

  const { deneyim, ay, sertifika, dogrulanmis } = ozet;
  // The arrow at the end picks between these two: with 0 contracts and 3 certificates it opens the
  // certificates, with 1 contract or more it opens the contracts.
  const openService = () => onAc('deneyim');
  const openCertificates = () => onAc('sertifika');
  return (
    <div className="-mx-5 flex items-center gap-1 lg:mx-0">
      <div className="scroll-x min-w-0 gap-2 py-1 pl-5 max-lg:fade-ends max-lg:pr-5 max-lg:[--after:20px] lg:pl-0">
        {deneyim > 0 && (
          <Mark icon={Anchor} tone="blue" onClick={openService}>
            {deneyim} deneyim
          </Mark>
        )}
        {ay > 0 && (
          <Mark icon={Clock} tone="violet" onClick={openService}>
            {sureMetni(ay)}
          </Mark>
        )}
        {sertifika > 0 && (
          <Mark icon={ScrollText} tone="amber" onClick={openCertificates}>
            {sertifika} sertifika
          </Mark>
        )}
        {dogrulanmis && (
          <Mark icon={BadgeCheck} tone="green">
            Doğrulandı
          </Mark>
        )}
      </div>
      <Pressable
        aria-label="Deniz hizmetimi gör"
        onClick={deneyim > 0 ? openService : openCertificates}
        className="touch press mr-2 grid size-9 shrink-0 place-items-center rounded-full text-ink-sub hover:bg-surface-hover hover:text-ink lg:mr-0"
      >
        <ChevronRight aria-hidden className="size-5" />
      </Pressable>
    </div>
  );
}

/**
 * The class names are written out whole because Tailwind finds them by scanning the source text.
 * Names pieced together from a colour at run time would get no styles.
 */
const MARKS = {
  blue: 'bg-blue-100/70 text-blue-800 dark:bg-blue-500/15 dark:text-blue-300',
  violet: 'bg-violet-100/70 text-violet-800 dark:bg-violet-500/15 dark:text-violet-300',
  amber: 'bg-amber-100/80 text-amber-800 dark:bg-amber-500/15 dark:text-amber-300',
  green: 'bg-emerald-100/80 text-emerald-800 dark:bg-emerald-500/15 dark:text-emerald-300',
};

type MarkProps = {
  icon: Icon;
  tone: keyof typeof MARKS;
  onClick?: () => void;
  children: React.ReactNode;
};

function Mark({ icon: Glyph, tone, onClick, children }: MarkProps) {
  const look = `inline-flex min-h-9 shrink-0 items-center gap-1.5 whitespace-nowrap rounded-full px-3 py-1 text-section ${MARKS[tone]}`;
  const content = (
    <>
      <Glyph aria-hidden className="size-4 shrink-0" />
      {children}
    </>
  );
  // Without a handler the mark is a plain span, so it takes no focus and isn't announced as a
  // button. The verified mark relies on this.
  if (!onClick) return <span className={look}>{content}</span>;
  return (
    <Pressable onClick={onClick} className={`touch press hover:brightness-95 ${look}`}>
      {content}
    </Pressable>
  );
}

const NoService = () => (
  <Card padding="none" size="sm">
    <ListRow
      href={cvCardAddress('experience')}
      picture={<IconTile icon={Sparkles} tone="blue" />}
      title="Deneyimini ekle"
      subtitle={<span className="block text-balance">Firmalar seni deniz hizmetinle arıyor</span>}
      end={<ChevronRight aria-hidden className="size-5 text-ink-muted" />}
    />
  </Card>
);
