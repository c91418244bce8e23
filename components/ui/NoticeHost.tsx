/*
 * Shows the first waiting notice in a portal on the body and takes it away after a time. The queue
 * lives in `notices`, and the host redraws when its subscription reports a change. Each card runs
 * its own clock in two steps: first it waits out the reading time, then it fades and calls
 * `removeNotice`, which makes room for the next. Pointer or focus on the card stops the first step
 * only.
 */
import { CircleAlert, CircleCheck, Info, TriangleAlert, X } from 'lucide-react';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { createPortal } from 'react-dom';
import { tx } from '@/i18n/tx';
import { Button } from './Button';
import { IconButton } from './IconButton';
import { firstNotice, type Notice, removeNotice, subscribeToNotices } from './notices';
import { LAYERS } from './overlays/layers';
import { followPresses } from './overlays/returnFocus';

/**
 * The snapshot for server rendering and hydration: no notice, so `document.body` is not touched
 * where there is no document.
 */
const nothing = () => undefined;

/**
 * Draws what `showNotice` is given, one at a time; the root layout mounts it once, after what visitors wait for. The
 * keyboard's place is followed from then on, too.
 */
export function NoticeHost() {
  useEffect(followPresses, []);
  const notice = useSyncExternalStore(subscribeToNotices, firstNotice, nothing);
  // The key gives each notice a fresh card. Without it the next one would inherit `leaving` from
  // the last and start out faded.
  return notice && createPortal(<NoticeCard key={notice.id} {...notice} />, document.body);
}

const ICONS = {
  ok: { icon: CircleCheck, colour: 'text-ok' },
  blue: { icon: Info, colour: 'text-blue-600 dark:text-blue-400' },
  warn: { icon: TriangleAlert, colour: 'text-warn' },
  danger: { icon: CircleAlert, colour: 'text-danger' },
};
/**
 * In milliseconds, equal to the `duration-200` of the card's transition; change both together, or
 * the card vanishes mid-fade or lingers unseen.
 */
const LEAVE_TIME = 200;
/** Long enough to read it twice. */
const readingTime = ({ text, tone, action }: Notice) =>
  (tone === 'danger' || action ? 6000 : 3000) + text.length * 40;

function NoticeCard(notice: Notice) {
  const { id, text, tone, action } = notice;
  const { icon: Glyph, colour } = ICONS[tone];
  // An "ok" text of 50 characters stays 3000 + 50 × 40 = 5000 ms; as "danger", or with an action,
  // it stays 8000.
  const time = readingTime(notice);
  const [held, setHeld] = useState(false);
  const [leaving, setLeaving] = useState(false);
  const leave = () => setLeaving(true);

  useEffect(() => {
    // Leaving overrides holding. A press on the cross happens with the pointer on the card, and
    // without `!leaving` the faded card would then never be removed.
    if (held && !leaving) return;
    // One effect serves both steps: `leaving` turning true runs it again with the short timer.
    // Letting go of a held card starts the full reading time anew, not the remainder.
    const timer = leaving ? setTimeout(removeNotice, LEAVE_TIME, id) : setTimeout(setLeaving, time, true);
    return () => clearTimeout(timer);
  }, [held, leaving, id, time]);

  return (
    <div
      className="pointer-events-none fixed inset-x-4 bottom-[max(104px,env(safe-area-inset-bottom))] flex justify-center md:bottom-8"
      style={{ zIndex: LAYERS.notice }}
    >
      {/* biome-ignore lint/a11y/noStaticElementInteractions: only waits while it is being read */}
      <div
        role={tone === 'danger' ? 'alert' : 'status'}
        onPointerEnter={() => setHeld(true)}
        onPointerLeave={() => setHeld(false)}
        onFocus={() => setHeld(true)}
        onBlur={() => setHeld(false)}
        className={`pointer-events-auto flex min-h-14 max-w-[480px] items-center gap-3 rounded-2xl bg-card py-2 pr-2 pl-4 text-sm font-medium text-ink shadow-panel transition-[opacity,translate] duration-200 ease-settle starting:translate-y-3 starting:opacity-0 ${leaving ? 'translate-y-3 opacity-0' : ''}`}
      >
        <Glyph aria-hidden className={`size-5 shrink-0 ${colour}`} />
        <span className="min-w-0 flex-1 wrap-break-word">{text}</span>
        {action && (
          <Button
            tone="soft"
            size="sm"
            onClick={() => {
              // Runs while the notice still stands; a promise it returns is not awaited before the
              // card leaves.
              action.onPress();
              leave();
            }}
          >
            {action.label}
          </Button>
        )}
        <IconButton icon={X} label={tx('Kapat')} size="sm" round onClick={leave} />
      </div>
    </div>
  );
}
