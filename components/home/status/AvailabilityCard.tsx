/*
 * Draws the availability switch and sends the change when it is pressed. The look follows
 * `isAvailable` alone, with no copy kept here, so the card turns over when its owner passes the
 * new value, not at the press. Meanwhile `busy` from `useBusy` marks the card and the knob.
 */
import { Anchor } from 'lucide-react';
import { useBusy } from '@/components/core/useBusy';
import { Pressable } from '@/components/ui/Pressable';
import { Spinner } from '@/components/ui/Spinner';
import { WaveFoot } from '@/components/ui/WaveFoot';
import { quietly } from '@/utils/quietly';
import { waitAtMost } from '@/utils/waitAtMost';

/** Without a connection the answer never comes, while the change is kept and sent later. */
const PATIENCE = 5000;

/**
 * Ground, title and text are picked together, so colour and words cannot contradict each other.
 */
const LOOKS = {
  ready: {
    ground:
      'bg-[linear-gradient(160deg,#047857,#0f766e_55%,#0c5a63)] shadow-[0_16px_32px_-16px_rgba(4,120,87,.7)]',
    title: 'Katılmaya Hazır',
    text: 'Firmalar seni müsait görüyor\u00a0· Pozisyonunuza uygun acil ilan bildirimlerini alırsınız',
  },
  aboard: {
    ground: 'bg-slate-600 dark:bg-slate-700',
    title: 'Şu An Gemide',
    text: 'Gemiden dönünce buraya dokun · Pozisyonunuza uygun acil ilan bildirimlerini almak için',
  },
};

type AvailabilityCardProps = {
  isAvailable: boolean;
  /** Of the signed-in seafarer; without one a press does nothing. */
  uid: string | undefined;
};

/** Tells companies whether the seafarer can join a ship. The whole card is the switch. */
export function AvailabilityCard({ isAvailable, uid }: AvailabilityCardProps) {
  const { busy, run } = useBusy();
  const { ground, title, text } = LOOKS[isAvailable ? 'ready' : 'aboard'];
  const toggle = () =>
    run(async () => {
      if (!uid) return;
      // Fetched at the press, so the home does not load this code just to show the card. The time
      // limit below starts after it and does not cover this import.
      const { changeAvailability } = await import('@/services/profile/changeAvailability');
      // Asks for the opposite of what is shown: a card that says "ready" sends false. After
      // `PATIENCE` the card stops waiting, which does not by itself call off the change.
      await waitAtMost(changeAvailability(uid, !isAvailable), PATIENCE);
    }).catch(quietly); // the account then shows that nothing has changed
  // The switch role and its state sit on the whole card. When off, the reversed row and
  // `order-first` put the switch picture on the left and the title on the right; the order in the
  // markup stays the same.
  return (
    <Pressable
      role="switch"
      aria-checked={isAvailable}
      busy={busy}
      onClick={toggle}
      className={`press relative isolate flex min-h-37 w-full flex-col justify-between gap-4 overflow-hidden rounded-3xl p-5 text-left text-white dark:shadow-none ${ground}`}
    >
      <WaveFoot />
      <span className={`flex w-full items-center gap-3 ${isAvailable ? '' : 'flex-row-reverse justify-end'}`}>
        <span className="grid size-11 shrink-0 place-items-center rounded-full bg-white/15">
          <Anchor aria-hidden className="size-5.5" />
        </span>
        <span className={`min-w-0 flex-1 text-h3 ${isAvailable ? '' : 'order-first'}`}>{title}</span>
        <SwitchPicture isOn={isAvailable} busy={busy} />
      </span>
      <span className="text-balance text-sm text-white/90">{text}</span>
    </Pressable>
  );
}

/**
 * Only a picture, hidden from screen readers because the card around it is already announced as
 * the switch.
 */
const SwitchPicture = ({ isOn, busy }: { isOn: boolean; busy: boolean }) => (
  <span
    aria-hidden
    className={`forced-color-adjust-none flex h-8 w-13 shrink-0 rounded-full bg-white p-1 forced-colors:outline ${isOn ? 'justify-end' : ''}`}
  >
    <i
      className={`grid size-6 place-items-center rounded-full text-white ${isOn ? 'bg-emerald-700' : 'bg-slate-500'}`}
    >
      {busy && <Spinner className="size-3.5" />}
    </i>
  </span>
);
