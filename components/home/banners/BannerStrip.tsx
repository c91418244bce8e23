/*
 * Shows the banners in a row that moves on by itself and can be swiped. `BannerStrip` leaves out
 * those whose picture failed and takes them back when the connection returns. `Strip` keeps the
 * current card: its timer scrolls and sets the index, while a finished swipe sets the index from
 * the scroll position. Pointer or focus inside the section stops the timer.
 */
import { useEffect, useRef, useState } from 'react';
import { CardRow } from '@/components/ui/CardRow';
import { prefersCalm } from '@/components/ui/motion/calm';
import { Pressable } from '@/components/ui/Pressable';
import { useFocusEffect } from '@/router';
import { checkConnection, subscribeConnection } from '@/services/backend/connection';
import type { Banner } from '@/services/banners/banner';
import { useBanners } from './useBanners';

/**
 * Milliseconds that a card stands before the next one comes.
 */
const PAUSE = 4000;
/**
 * Only full http or https addresses become links; with a relative path or another scheme the card
 * is just a picture.
 */
const WEB_ADDRESS = /^https?:\/\//i;

/** From one card to the next, in pixels. */
function stepOf({ children }: HTMLElement) {
  // Needs two cards, or `second` is undefined and this throws; both callers run only with more
  // than one banner. The gap is included: a card of 480 and a gap of 12 give 492.
  const [first, second] = children as HTMLCollectionOf<HTMLElement>;
  return second!.offsetLeft - first!.offsetLeft;
}

/** Sponsors' pictures, one after the other; they rest while somebody looks closer. */
export default function BannerStrip() {
  // Ids of banners whose picture failed to load.
  const [lost, setLost] = useState<readonly string[]>([]);
  useEffect(() => {
    // With nothing lost there is nothing to wait for, hence no subscription.
    if (lost.length === 0) return;
    void checkConnection(); // of a short break nothing tells
    return subscribeConnection((isBack) => isBack && setLost([]));
  }, [lost]);
  // When none are left, the whole section goes, heading included.
  const banners = useBanners().filter(({ id }) => !lost.includes(id));
  return banners.length > 0 && <Strip banners={banners} onLost={(id) => setLost((ids) => [...ids, id])} />;
}

type StripProps = {
  banners: readonly Banner[];
  /** A picture that cannot be had, as at sea. */
  onLost: (id: string) => void;
};

function Strip({ banners, onLost }: StripProps) {
  const row = useRef<HTMLUListElement>(null);
  const [index, setIndex] = useState(0);
  const [isHeld, setHeld] = useState(false);
  // The list can shrink beneath the index: 3 with only three banners left becomes 0.
  const current = index % banners.length;

  // `current` is a dependency, so after a swipe to another card the pause starts afresh.
  useFocusEffect(() => {
    if (banners.length < 2 || isHeld || prefersCalm()) return;
    const timer = setInterval(() => {
      // Wraps around: of three cards, 2 is followed by 0, and the row scrolls back to its start.
      const next = (current + 1) % banners.length;
      row.current?.scrollTo({ left: stepOf(row.current) * next, behavior: 'smooth' });
      // Set here because `follow` stays silent at the end of a wide row.
      setIndex(next);
    }, PAUSE);
    return () => clearInterval(timer);
  }, [current, banners.length, isHeld]);

  /** After a swipe; the end of a row that shows several cards cannot tell which one is meant. */
  const follow = () => {
    const list = row.current!;
    // One pixel of tolerance, as scroll positions can be fractions.
    const isAtEnd = list.scrollLeft + list.clientWidth >= list.scrollWidth - 1;
    // With a step of 492, a row 1216 wide shows several cards, one 480 wide does not.
    const showsSeveral = list.clientWidth >= 2 * stepOf(list);
    if (!isAtEnd || !showsSeveral) setIndex(Math.round(list.scrollLeft / stepOf(list)));
  };

  return (
    <section
      aria-label="Sponsorlu"
      className="mt-3 min-w-0 [--n:4]"
      onPointerEnter={() => setHeld(true)}
      onPointerLeave={() => setHeld(false)}
      onFocus={() => setHeld(true)}
      onBlur={() => setHeld(false)}
    >
      <div className="mb-3 flex items-center gap-2">
        <i aria-hidden className="h-3.5 w-1 rounded-full bg-blue-600" />
        <h2 className="font-bold text-[11px]/4 text-ink-sub uppercase tracking-[.08em]">Sponsorlu</h2>
        {banners.length > 1 && (
          <span aria-hidden className="ml-auto flex gap-1">
            {banners.map(({ id }, at) => (
              <i
                key={id}
                className={`h-1.5 rounded-full transition-[width] duration-180 ${at === current ? 'w-4 bg-blue-600' : 'w-1.5 bg-line-strong'}`}
              />
            ))}
          </span>
        )}
      </div>
      <CardRow
        label="Sponsorlar"
        row={row}
        width="w-[min(100vw-48px,480px)]"
        gap="gap-3"
        onScrollEnd={banners.length > 1 ? follow : undefined}
      >
        {banners.map((banner, at) => (
          <BannerCard
            key={banner.id}
            {...banner}
            name={`Sponsor ${at + 1}`}
            onLost={() => onLost(banner.id)}
          />
        ))}
      </CardRow>
    </section>
  );
}

/**
 * The same picture twice: blurred to fill the card, and whole in front. Only the front one reports
 * a failure, so a banner is not reported lost by both.
 */
function BannerCard({ imageUrl, linkUrl, name, onLost }: Banner & { name: string; onLost: () => void }) {
  const look = 'relative isolate block h-37.5 w-full overflow-hidden rounded-card bg-slate-800';
  const picture = (
    <>
      <img
        src={imageUrl}
        alt=""
        aria-hidden
        className="absolute inset-0 -z-10 size-full scale-110 object-cover blur-lg brightness-60"
      />
      <img src={imageUrl} alt={name} onError={onLost} className="size-full object-contain" />
    </>
  );
  if (!linkUrl || !WEB_ADDRESS.test(linkUrl)) return <div className={look}>{picture}</div>;
  return (
    <Pressable href={linkUrl} className={`press ${look}`}>
      {picture}
    </Pressable>
  );
}
