/*
 * Shows the contracts or the certificates behind the sea service figures in a sheet, under a
 * heading that says companies see one this way. The section asked for picks the heading, the body
 * and the address that the edit button leads to. Both bodies take the same summary, computed here
 * from the account, and the same edit handler. If a body has nothing to list, it offers that
 * handler in an empty state instead. The section last shown is kept in state, apart from the prop,
 * which turns null on closing.
 */
import { Anchor, BadgeCheck, Clock, ScrollText, ShieldCheck } from 'lucide-react';
import { useState } from 'react';
import { Badge } from '@/components/ui/Badge';
import { Button } from '@/components/ui/Button';
import { EmptyState } from '@/components/ui/EmptyState';
import { IconTile } from '@/components/ui/IconTile';
import { Notice } from '@/components/ui/Notice';
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { useRouter } from '@/router';
import { isDateExpired } from '@/utils/dates/crewDates';
import {
  type ContractRow,
  denizOzetiHesapla,
  type SeaService,
  type SeaServiceAccount,
  sureMetni,
} from '@/utils/profile/denizOzetiHesapla';
import { cvCardAddress } from '@/utils/profile/profileAddresses';
import { joinFilled } from '@/utils/text/joinFilled';
import type { DenizBolumu } from './DenizOzetiSeridi';

export type SeaServiceSheetProps = OverlayProps & {
  userData: SeaServiceAccount | null | undefined;
  /**
   * Null keeps the section last shown; if the sheet first mounts with null, it starts with the
   * contracts.
   */
  bolum: DenizBolumu | null;
};
type SectionProps = { ozet: SeaService; onEdit: () => void };

/**
 * Must hold an entry for each DenizBolumu, since the sheet looks its heading up by that value
 * without a fallback.
 */
const HEADS = {
  deneyim: { icon: Anchor, tone: 'blue', title: 'Deniz Hizmetim' },
  sertifika: { icon: ScrollText, tone: 'warn', title: 'Sertifikalarım' },
} as const;

export default function SeaServiceSheet({ userData, bolum, open, onClose }: SeaServiceSheetProps) {
  const router = useRouter();
  // Stays while the sheet moves out.
  const [shown, setShown] = useState(bolum ?? 'deneyim');
  // Setting state during render makes React render again at once, before anything is painted, so
  // the old section never flashes up. The comparison stops this from looping. Null is skipped:
  // going from 'sertifika' to null leaves 'sertifika' in place.
  if (bolum && bolum !== shown) setShown(bolum);

  const { icon, tone, title } = HEADS[shown];
  // Both components take SectionProps, which lets one JSX element below serve either of them.
  const Section = shown === 'deneyim' ? Contracts : Certificates;
  // Closes the sheet before leaving, so that it doesn't stay open over the CV form. It reads shown
  // rather than bolum, because bolum can already be null while the sheet moves out.
  const edit = () => {
    onClose();
    router.push(cvCardAddress(shown === 'deneyim' ? 'experience' : 'certificates'));
  };
  return (
    <Sheet
      open={open}
      onClose={onClose}
      backdrop="bg-black/60"
      height="max-h-[86%] md:max-h-[calc((100dvh-74px-env(safe-area-inset-bottom,0px))*.8)]"
      mark={<IconTile icon={icon} tone={tone} className="mr-1" />}
      title={title}
      detail="Firmalar seni böyle görüyor"
    >
      <div className="max-md:pb-[calc(50px+env(safe-area-inset-bottom,0px))]">
        <Section ozet={denizOzetiHesapla(userData)} onEdit={edit} />
      </div>
    </Sheet>
  );
}

function Contracts({ ozet, onEdit }: SectionProps) {
  const { deneyim, ay, kontratlar, kaynak } = ozet;
  // The count alone decides this, so below this point there is at least one contract for the
  // figure box.
  if (!deneyim)
    return (
      <Missing icon={Anchor} text="Henüz kayıtlı deniz hizmetin yok." action="Deneyim ekle" onEdit={onEdit} />
    );
  // The grid gives its columns equal widths as they come: two boxes share the row, and without a
  // total time the contract count takes all of it. The text at the end depends on the source:
  // records read from a CV are explained as such, any other source is described as typed into the
  // form.
  return (
    <>
      <dl className="grid auto-cols-fr grid-flow-col gap-3">
        <FigureBox
          value={deneyim}
          label="kontrat"
          look="bg-blue-50 text-blue-800 dark:bg-blue-500/15 dark:text-blue-300"
        />
        {ay > 0 && (
          <FigureBox
            value={sureMetni(ay)}
            label="toplam hizmet"
            look="bg-violet-50 text-violet-800 dark:bg-violet-500/15 dark:text-violet-300"
          />
        )}
      </dl>
      <ul className="mt-4 space-y-3">
        {kontratlar.map((kontrat, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: contracts have no id and may be equal
          <ContractCard key={at} {...kontrat} />
        ))}
      </ul>
      <section className="mt-5 rounded-2xl bg-accent-soft p-4">
        <h3 className="font-semibold text-accent-ink text-sm">Eksik kontratın mı var?</h3>
        <p className="mt-1 text-ink-sub text-sm">
          {kaynak === 'cv'
            ? "Bu kayıtlar yüklediğin CV'den okundu. Eksik ya da yanlış varsa CV'ni yeniden yüklemene gerek yok — İş Deneyimleri'nden ekle, daha hızlı. Bu listede görünmese bile firmalar oraya yazdığın kontratları da görüyor."
            : 'Bu kayıtları İş Deneyimleri formuna sen girdin. Yeni kontratını da oradan ekleyebilirsin.'}
        </p>
        <Button onClick={onEdit} className="mt-4 w-full">
          İş Deneyimlerime git
        </Button>
      </section>
    </>
  );
}

/**
 * In the markup the label comes before its value, as a definition list needs, while order-1 moves
 * it below the figure on screen.
 */
const FigureBox = ({ value, label, look }: { value: string | number; label: string; look: string }) => (
  <div className={`flex min-w-0 flex-col rounded-2xl p-4 ${look}`}>
    <dt className="order-1 text-caption">{label}</dt>
    <dd className="font-extrabold text-h3 tabular-nums">{value}</dd>
  </div>
);

function ContractCard({ pozisyon, gemi, sirket, detay, donem, ay }: ContractRow) {
  // Falls back step by step so that the heading is never blank. If post and ship give an empty
  // text and the company is 'X', the title becomes 'X', and the check below then leaves out the
  // company line so that 'X' doesn't appear twice. With none of the three, the title is 'Kontrat'.
  const title = joinFilled([pozisyon, gemi], ' — ') || sirket || 'Kontrat';
  const time = joinFilled([donem, sureMetni(ay)], ' · ');
  return (
    <li className="wrap-break-word rounded-2xl border border-line p-4 text-ink-sub text-sm">
      <h3 className="text-balance font-semibold text-body text-ink">{title}</h3>
      {sirket && sirket !== title && <p>{sirket}</p>}
      {detay && <p>{detay}</p>}
      {time && (
        <p className="mt-2 flex items-center gap-1.5 text-caption">
          <Clock aria-hidden className="size-3.5 shrink-0" />
          {time}
        </p>
      )}
    </li>
  );
}

function Certificates({ ozet, onEdit }: SectionProps) {
  const { sertifikalar, sertifikaKaynagi } = ozet;
  // The source decides whether there is anything to show, not the length of the list. A source
  // with an empty list would still draw the notice that belongs to it.
  if (!sertifikaKaynagi)
    return (
      <Missing
        icon={ScrollText}
        text="Henüz kayıtlı sertifikan yok."
        action="Profili tamamla"
        onEdit={onEdit}
      />
    );
  // This one value switches three things together: the notice above the list, the tone of the
  // icons and the warning below. Every source other than 'bakanlik' gets the text about an
  // uploaded CV. The badge for an expired date doesn't depend on it.
  const isOfficial = sertifikaKaynagi === 'bakanlik';
  return (
    <>
      {isOfficial && (
        <Notice
          tone="ok"
          icon={ShieldCheck}
          title="Bakanlık gemiadamı kaydından doğrulandı"
          className="mb-3"
        />
      )}
      <ul className="divide-y divide-line">
        {sertifikalar.map(({ ad, bitis }, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a certificate may be listed twice
          <li key={at} className="flex items-center gap-3 py-3 cramped:flex-wrap">
            <IconTile icon={BadgeCheck} tone={isOfficial ? 'ok' : 'warn'} size="sm" round />
            <div className="wrap-break-word min-w-0 flex-1 cramped:basis-[70%]">
              <p className="font-semibold text-sm">{ad}</p>
              {bitis && <p className="text-ink-sub text-section font-normal">Geçerlilik: {bitis}</p>}
            </div>
            {isDateExpired(bitis) && (
              <Badge tone="danger" dot className="cramped:ml-12">
                Süresi doldu
              </Badge>
            )}
          </li>
        ))}
      </ul>
      {!isOfficial && (
        <Notice tone="warn" className="mt-3">
          Bu liste yüklediğin CV'den okundu; Bakanlık kaydıyla doğrulanmadı. Gemiadamı doğrulaması yaparsan
          firmaya doğrulanmış olarak gider.
        </Notice>
      )}
    </>
  );
}

/**
 * The icon is typed after a lucide icon, so that any other icon of that set fits as well.
 */
type MissingProps = { icon: typeof Anchor; text: string; action: string; onEdit: () => void };

const Missing = ({ icon, text, action, onEdit }: MissingProps) => (
  <EmptyState
    drawing={<IconTile icon={icon} size="lg" round />}
    title={text}
    action={<Button onClick={onEdit}>{action}</Button>}
  />
);
