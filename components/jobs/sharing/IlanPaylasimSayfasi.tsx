/*
 * Offers the ways to share one job post in a sheet: WhatsApp, Telegram, copying the link and,
 * where there is one, the system's own share dialog. The parent owns whether the sheet is open,
 * and the sheet asks for its closing through onKapat. Sharing to an app closes it straight after
 * the press, while copying leaves it open to show how that went. The only state kept here is the
 * mark of a finished copy, which belongs to the post on show.
 */
import { Check, Link, Send, Share2, Ship } from 'lucide-react';
import type { ReactNode } from 'react';
import { tellOfRefusedCopy } from '@/components/core/tellOfSharing';
import { useCopiedMark } from '@/components/core/useCopiedMark';
import { IconTile } from '@/components/ui/IconTile';
import { Sheet } from '@/components/ui/overlays/Sheet';
import { Pressable } from '@/components/ui/Pressable';
import { WhatsAppIcon } from '@/components/ui/WhatsAppIcon';
import { tx } from '@/i18n/tx';
import {
  baglantiyiKopyala,
  sistemIlePaylas,
  sistemPaylasimiVarMi,
  telegramIlePaylas,
  whatsappIlePaylas,
} from '@/services/jobs/ilanPaylas';
import { ilanOzetSatiri, ilanPaylasimBasligi } from '@/services/jobs/ilanPaylasimMetni';
import type { JobPost } from '@/services/jobs/jobPost';

export type IlanPaylasimSayfasiProps = {
  ilan: JobPost;
  acik: boolean;
  /**
   * Called when the sheet is dismissed and also after a post was sent off; the parent answers by
   * setting acik to false.
   */
  onKapat: () => void;
  /** Within another sheet: it belongs to that one and is gone with its closing, without moving out. */
  katman?: boolean;
};

/** Ways to pass a post on. */
export function IlanPaylasimSayfasi({ ilan, acik, onKapat, katman }: IlanPaylasimSayfasiProps) {
  // Leaving early takes the Sheet out of the tree at once. Without katman it stays mounted with
  // open set to false, which gives it time to move out.
  if (katman && !acik) return null;
  // Channels is keyed by the post's id, so another post starts with fresh state and doesn't
  // inherit the copied mark of the one before.
  return (
    <Sheet
      open={acik}
      onClose={onKapat}
      title={tx('İlanı Paylaş')}
      width={420}
      backdropLabel={tx('Paylaşımı kapat')}
    >
      <Preview ilan={ilan} />
      <Channels key={ilan.id} ilan={ilan} onSent={onKapat} />
    </Sheet>
  );
}

/**
 * The title is built first and then translated as a whole, whereas the summary line gets tx handed
 * in and translates its own parts.
 */
function Preview({ ilan }: { ilan: JobPost }) {
  return (
    <div className="flex items-center gap-3 rounded-2xl bg-surface-hover p-3.5">
      <IconTile icon={Ship} />
      <div className="min-w-0">
        <p className="line-clamp-2 font-semibold text-[15px]/5 text-ink">{tx(ilanPaylasimBasligi(ilan))}</p>
        <p className="mt-0.5 truncate text-ink-sub text-section font-normal">{ilanOzetSatiri(ilan, tx)}</p>
      </div>
    </div>
  );
}

function Channels({ ilan, onSent }: { ilan: JobPost; onSent: () => void }) {
  const [isCopied, markCopied] = useCopiedMark();
  // Starts the sharing within the press itself, as browsers tie new windows and the share dialog
  // to a user's action. The result isn't awaited, so the sheet closes whether or not the user goes
  // through with it.
  const send = (share: (job: JobPost) => unknown) => () => {
    share(ilan);
    onSent();
  };
  // The columns share the width equally, so the row fills up with three channels as well as with
  // four. Copying doesn't go through send: its outcome has to be awaited, and is shown as a mark
  // or told as a refusal.
  return (
    <div className="mt-6 grid auto-cols-fr grid-flow-col gap-2 cramped:flex cramped:flex-wrap cramped:justify-around">
      <Channel
        label={tx("WhatsApp'ta paylaş")}
        name="WhatsApp"
        colour="bg-[#25D366] text-white"
        onClick={send(whatsappIlePaylas)}
      >
        <WhatsAppIcon size={26} />
      </Channel>
      <Channel
        label={tx("Telegram'da paylaş")}
        name="Telegram"
        colour="bg-[#229ED9] text-white"
        onClick={send(telegramIlePaylas)}
      >
        <Send aria-hidden className="size-6" />
      </Channel>
      <Channel
        label={tx('Bağlantıyı kopyala')}
        name={tx(isCopied ? 'Kopyalandı' : 'Kopyala')}
        colour={isCopied ? 'bg-emerald-700 text-white' : 'bg-surface-hover text-ink'}
        onClick={async () => ((await baglantiyiKopyala(ilan)) ? markCopied() : tellOfRefusedCopy())}
      >
        {isCopied ? <Check aria-hidden className="size-6" /> : <Link aria-hidden className="size-6" />}
      </Channel>
      {sistemPaylasimiVarMi() && (
        <Channel
          label={tx('Diğer uygulamalarla paylaş')}
          name={tx('Diğer')}
          colour="bg-surface-hover text-ink"
          onClick={send(sistemIlePaylas)}
        >
          <Share2 aria-hidden className="size-6" />
        </Channel>
      )}
    </div>
  );
}

type ChannelProps = {
  /**
   * What a screen reader calls the button, in place of the short name seen below the icon.
   */
  label: string;
  name: string;
  colour: string;
  onClick: () => void;
  children: ReactNode;
};

/**
 * The name sits in a live region because it can change while the button's label stays: after a
 * copy it turns from Kopyala into Kopyalandı.
 */
const Channel = ({ label, name, colour, onClick, children }: ChannelProps) => (
  <Pressable
    aria-label={label}
    onClick={onClick}
    className="press grid min-w-0 justify-items-center gap-2 rounded-2xl py-2"
  >
    <span className={`grid size-14 place-items-center rounded-full transition-colors ${colour}`}>
      {children}
    </span>
    <span aria-live="polite" className="max-w-full truncate font-medium text-caption text-ink-sub">
      {name}
    </span>
  </Pressable>
);
