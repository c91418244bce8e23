import { type ReactElement, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Virtualizer, type VirtualizerHandle } from 'virtua';
import { Spinner } from '@/components/ui/Spinner';
import { tx } from '@/i18n/tx';
import { focusByArrows } from './messageFocus';
import { isPrepended } from './messageList';
import { ROOM_RULE, type ScrollRule } from './scrollRule';
import { ToNewest } from './ToNewest';
import { useThreadScroll } from './useThreadScroll';

export type ThreadHandle = {
  /** Brings a message to the middle; does nothing for one that is not loaded. */
  showMessage: (id: string) => void;
  toNewest: () => void;
};

type ThreadProps<Item> = {
  ref?: Ref<ThreadHandle>;
  /** Names the conversation for screen readers. */
  label: string;
  /** Oldest first. Older ones may come before the first and newer ones after the last, never between them. */
  items: readonly Item[];
  /** The reader's own, sent or still waiting. */
  isOwn: (item: Item) => boolean;
  rule?: ScrollRule;
  /** Fetches older messages, or does nothing while that runs and when there are none. */
  onNearStart?: () => void;
  isLoadingOlder?: boolean;
  /** What screen readers say when somebody else's message comes. */
  spoken?: (item: Item) => string;
  /** The newest message shows its first lines when it is higher than the view; else the thread stays at its foot. */
  isReadFromStart?: (item: Item) => boolean;
  /** After the newest message: uploads, typing dots. */
  foot?: ReactNode;
  /** A short conversation begins at the top of the view, in place of ending at its foot. */
  fromTop?: boolean;
  children: (item: Item, index: number) => ReactElement;
};

const TOP = 48; // pixels above the oldest message, always there: nothing moves when the spinner comes
const DRAWN_WHOLE = 40; // messages
const DRAWN_AHEAD = 1600; // with less, rows still jump under a mouse wheel

/**
 * Any number of messages, the newest at the foot. Of a long conversation only those near the view are drawn; a short one
 * does without the list, which would measure every row and draw itself anew before it shows, and with every word of an
 * answer that is being written.
 */
export function Thread<Item extends { readonly id: string }>({
  ref,
  label,
  items,
  isOwn,
  rule = ROOM_RULE,
  onNearStart,
  isLoadingOlder,
  spoken,
  isReadFromStart,
  foot,
  fromTop,
  children,
}: ThreadProps<Item>) {
  const list = useRef<VirtualizerHandle>(null);
  const top = fromTop ? 0 : TOP;
  const [news, setNews] = useState('');
  // Both in one state: the list has to know of older messages in the very render that brings them.
  const [shown, setShown] = useState({ items, isPrepended: false });
  if (shown.items !== items) setShown({ items, isPrepended: isPrepended(shown.items, items) });
  const [isDrawnWhole, setDrawnWhole] = useState(items.length <= DRAWN_WHOLE);
  // One by one they stay: a row that moves into the list blinks. What the device remembered may be followed by far more.
  if (isDrawnWhole && items.length - shown.items.length > DRAWN_WHOLE) setDrawnWhole(false);

  const scroll = useThreadScroll<Item>({
    list,
    items: shown.items,
    isOwn,
    rule,
    onNearStart,
    isReadFromStart,
    onReceived: spoken && ((item) => setNews(spoken(item))),
  });
  useImperativeHandle(ref, () => ({
    toNewest: scroll.toNewest,
    showMessage: (id) => {
      const index = items.findIndex((item) => item.id === id);
      if (index !== -1) scroll.toMiddle(index);
    },
  }));
  return (
    <div className="relative min-h-0 flex-1">
      <section
        ref={scroll.scroller}
        aria-label={label}
        // biome-ignore lint/a11y/noNoninteractiveTabindex: without it no key scrolls
        tabIndex={0}
        onScroll={scroll.onScroll}
        onKeyDown={focusByArrows}
        // The list would take the pointer from all its rows, and give it back, at every move: a new style for each.
        className="absolute inset-0 flex flex-col overflow-y-auto outline-offset-[-2px] [overflow-anchor:none] [scrollbar-width:none] [&>ol]:pointer-events-auto!"
      >
        <div
          className={`grid shrink-0 place-items-center ${fromTop ? '' : 'grow'}`}
          style={{ minHeight: top }}
        >
          {isLoadingOlder && <Spinner label={tx('Yükleniyor...')} className="size-5 text-ink-sub" />}
        </div>
        <Virtualizer
          ref={list}
          as="ol"
          item="li"
          data={isDrawnWhole ? [] : shown.items}
          shift={shown.isPrepended}
          bufferSize={DRAWN_AHEAD}
          startMargin={top}
          onResize={scroll.onResize}
        >
          {children}
        </Virtualizer>
        <div ref={scroll.foot} className="shrink-0">
          {isDrawnWhole && (
            <ol>
              {shown.items.map((item, index) => (
                <li key={item.id}>{children(item, index)}</li>
              ))}
            </ol>
          )}
          {foot}
        </div>
      </section>
      <p aria-live="polite" className="sr-only">
        {news}
      </p>
      {scroll.isAway && <ToNewest unseen={scroll.unseen} onClick={scroll.toNewest} />}
    </div>
  );
}
