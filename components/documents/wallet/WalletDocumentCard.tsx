/*
 * Draws one paper of the wallet from its WalletCard: icon and frame, action buttons, texts,
 * verdict, and a foot that tells how long it lasts. The card object is passed on to the parts, and
 * each derives what it shows from the same fields, so no state is kept here. isFromRegistry
 * decides what renewal looks like: it takes away the upload button and turns the renewal tag into
 * a link. A date conflict replaces the foot strip with a panel that offers the official date.
 */
import {
  Building2,
  CalendarDays,
  Check,
  Clock,
  Eye,
  FileText,
  ShieldCheck,
  TriangleAlert,
  Upload,
  X,
} from 'lucide-react';
import { Badge } from '@/components/ui/Badge';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { IconButton } from '@/components/ui/IconButton';
import { Spinner } from '@/components/ui/Spinner';
import type { Icon } from '@/components/ui/theme/tones';
import { Link } from '@/router';
import { hasStoredFile } from '@/utils/documents/documentEntry';
import type { DOCUMENT_TYPES } from '@/utils/documents/documentTypes';
import type { WalletCard } from '@/utils/documents/walletCard';
import { cvCardAddress } from '@/utils/profile/profileAddresses';
import { VALIDITY_LOOKS } from '../validityLooks';
import { linesOf, notesOf, validityText, verdictOf } from './paperTexts';

/**
 * WalletDocumentCard collects these as the rest of its props and spreads them into Actions unread,
 * so one added here reaches Actions without a change in between.
 */
type PaperActions = {
  /** An upload of this paper runs. */
  busy: boolean;
  /** Its file is being opened. */
  isOpening: boolean;
  onView: () => void;
  onUpload: () => void;
};
type WalletDocumentCardProps = PaperActions & {
  type: (typeof DOCUMENT_TYPES)[number];
  card: WalletCard;
  /** The account has a registry record. */
  isRegistered: boolean;
  /**
   * Called from the conflict panel, which shows only while card.hasConflict is set.
   */
  onUseOfficialDate: () => void;
};

/** One paper: what it is, how long it lasts, and what there is to do with it. */
export function WalletDocumentCard({
  type,
  card,
  isRegistered,
  onUseOfficialDate,
  ...actions
}: WalletDocumentCardProps) {
  const { entry, isRegistryBacked, hasConflict, registryDate } = card;
  const { icon: Glyph, frame, tint } = lookOf(card);
  // Backing by the registry counts as having the paper, even with no entry. Such a card keeps its
  // validity strip and does not get the hint about automatic retrieval.
  const isMissing = !entry && !isRegistryBacked;
  return (
    <Card as="li" padding="none" tone="framed" className={`flex flex-col ${frame}`}>
      <div className="flex gap-2.5 p-4 sm:gap-3.5">
        <span className={`grid size-11 shrink-0 place-items-center rounded-full ${tint}`}>
          <Glyph aria-hidden className="size-5.5" />
        </span>
        <div className="min-w-0 flex-1 text-ink-sub text-sm tabular-nums">
          <Actions title={type.title} card={card} {...actions} />
          <h2 className="wrap-break-word mb-0.5 font-bold text-body/5.5 text-ink">{type.title}</h2>
          {linesOf(type, card).map((line) => (
            <p key={line}>{line}</p>
          ))}
          {isMissing && !isRegistered && 'fromUab' in type && (
            <p className="clear-right mt-1.5 flex gap-1.5 font-medium text-[13px]/4.5 text-ok">
              <ShieldCheck aria-hidden className="size-4 shrink-0" />
              Gemiadamı sisteminden otomatik çekilebilir
            </p>
          )}
          {notesOf(type, card).map((note) => (
            <p key={note} className="clear-right mt-1.5 text-[13px]/4.5">
              {note}
            </p>
          ))}
          <Verdict card={card} />
        </div>
      </div>
      {hasConflict && (
        <div className="mx-4 mb-4 rounded-xl bg-warn-soft p-3.5">
          <p className="flex items-center gap-2 font-bold text-sm text-warn">
            <TriangleAlert aria-hidden className="size-4" /> Tarih Uyuşmazlığı
          </p>
          <p className="mt-1 text-sm tabular-nums">
            {`Yüklenen: ${entry?.expiryDate} • Resmi: ${registryDate}`}
          </p>
          <Button tone="plain" size="sm" className="mt-2.5" onClick={onUseOfficialDate}>
            {`Resmi tarihi kullan (${registryDate})`}
          </Button>
        </div>
      )}
      {!hasConflict && !isMissing && <ValidityStrip card={card} />}
    </Card>
  );
}

/** Only the registry renews such a paper: it takes no upload. */
const isFromRegistry = ({ entry, isRegistryBacked }: WalletCard) =>
  isRegistryBacked || entry?.source === 'gemiadami';

type ActionsProps = PaperActions & { title: string; card: WalletCard };

/** Afloat, so that the text takes the whole width below them. */
function Actions({ title, card, busy, isOpening, onView, onUpload }: ActionsProps) {
  const { entry, review } = card;
  const mayUpload = !isFromRegistry(card);
  // A running upload comes before all else: the spinner takes the place of both buttons, so
  // neither viewing nor a second upload can start from this card.
  if (busy)
    return (
      <span className="float-right -mr-2.5 ml-2 grid size-11 place-items-center">
        <Spinner className="size-5" label={`${title} yükleniyor`} />
      </span>
    );
  // With no entry there is no file to view, so the one possible action is a first upload. A
  // registry-backed paper gets no button: mayUpload is false, and React renders false as nothing.
  if (!entry)
    return (
      mayUpload && (
        <Button
          tone="soft"
          icon={Upload}
          aria-label={`${title}: Yükle`}
          className="float-right ml-2"
          onClick={onUpload}
        >
          Yükle
        </Button>
      )
    );
  // The two buttons are independent: an entry without a stored file has no eye, and a paper from
  // the registry has no upload. During a pending review the upload button is dimmed but not
  // disabled, since DocumentsScreen answers that click with an alert.
  return (
    <div className="float-right -mr-2.5 flex">
      {hasStoredFile(entry) && (
        <IconButton icon={Eye} label={`${title}: görüntüle`} busy={isOpening} onClick={onView} />
      )}
      {mayUpload && (
        <IconButton
          icon={Upload}
          label={`${title}: yeniden yükle`}
          className={review === 'pending' ? 'opacity-45' : ''}
          onClick={onUpload}
        />
      )}
    </div>
  );
}

/** Frame and icon: what stands in the way wins over how long the paper lasts. */
function lookOf({ entry, review, isRegistryBacked, status }: WalletCard): {
  icon: Icon;
  frame: string;
  tint: string;
} {
  // Renames the icon classes of a look to tint, because icon in the result means the glyph
  // component.
  const look = ({ frame, icon }: { frame: string; icon: string }) => ({ frame, tint: icon });
  // The first match wins, so the order matters. A registry-backed paper is coloured by its status
  // even if an upload of it is pending or was rejected, and one from a company is blue whatever
  // its date says.
  if (isRegistryBacked) return { icon: ShieldCheck, ...look(VALIDITY_LOOKS[status]) };
  if (entry?.source === 'company')
    return {
      icon: Building2,
      frame: 'border-blue-200 dark:border-blue-500/35',
      tint: 'bg-blue-100/80 text-blue-700 dark:bg-blue-500/15 dark:text-blue-300',
    };
  // The colours are borrowed from the validity looks, although the paper's own date may be far
  // off: with status 'valid' and review 'pending' the card is framed in orange.
  if (review === 'pending') return { icon: Clock, ...look(VALIDITY_LOOKS.expiring_3m) };
  // Pending has been dealt with above, so a review that gets here means the paper came back, and
  // it takes the red of an expired one.
  if (review) return { icon: X, ...look(VALIDITY_LOOKS.expired) };
  if (entry) return { icon: Check, ...look(VALIDITY_LOOKS[status]) };
  return { icon: FileText, ...look(VALIDITY_LOOKS.missing) };
}

function Verdict({ card }: { card: WalletCard }) {
  const verdict = verdictOf(card);
  // Papers with no review and no verification leave the whole row out, padding included.
  if (!verdict) return null;
  const { text, tone, reason } = verdict;
  return (
    <div className="clear-right flex flex-wrap items-center gap-x-2.5 gap-y-1.5 pt-2">
      <Badge tone={tone} dot>
        {text}
      </Badge>
      {reason && <span className="wrap-break-word min-w-0 text-danger text-sm">{`Neden: ${reason}`}</span>}
    </div>
  );
}

/** "3 ay içinde bitiyor — 75 gün kaldı" takes a second line for what comes after the dash, and for nothing else. */
function breakAfterDash(text: string) {
  // Text without ' — ' is returned as it is. Otherwise non-breaking spaces go before the dash and
  // inside '75 gün kaldı', which leaves the space after the dash as the place to wrap and keeps
  // the number with its words.
  const [standing, daysLeft] = text.split(' — ');
  return daysLeft ? `${standing}\u00a0— ${daysLeft.replaceAll(' ', '\u00a0')}` : text;
}

/**
 * Shared by the plain tags and the renewal link, so that both look alike in the strip.
 */
const TAG = 'shrink-0 font-bold text-[11px]/4';

function ValidityStrip({ card }: { card: WalletCard }) {
  const { entry, status, registryDate } = card;
  // An expired paper of the registry cannot be renewed by an upload here, so its 'Yenile!' is a
  // link to cvCardAddress('registry') instead of a plain tag.
  const isRenewedThere = status === 'expired' && isFromRegistry(card);
  // Conditions that fail leave a falsy value, which filter(Boolean) removes. An expired upload
  // with autoExpiry gives 'Oto' and 'Yenile!'; a valid one with a registryDate and no autoExpiry
  // gives just 'Doğrulanmış'. Once expired, a paper loses 'Doğrulanmış' even if it has a
  // registryDate.
  const tags = [
    entry?.autoExpiry && 'Oto',
    status === 'expired' ? !isRenewedThere && 'Yenile!' : registryDate && 'Doğrulanmış',
  ].filter(Boolean);
  return (
    <p
      className={`mt-auto flex min-h-10 items-center gap-1.5 rounded-b-[19px] px-4 py-2 font-semibold text-[13px]/5 tabular-nums ${VALIDITY_LOOKS[status].strip}`}
    >
      <CalendarDays aria-hidden className="size-4 shrink-0" />
      <span className="min-w-0 flex-1">{breakAfterDash(validityText(card))}</span>
      {tags.map((tag) => (
        <span key={String(tag)} className={TAG}>
          {tag}
        </span>
      ))}
      {isRenewedThere && (
        <Link href={cvCardAddress('registry')} className={`touch underline underline-offset-2 ${TAG}`}>
          Yenile!
        </Link>
      )}
    </p>
  );
}
