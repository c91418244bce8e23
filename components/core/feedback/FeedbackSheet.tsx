/*
 * Draws the feedback drawer with two tabs, one for writing a note and one for reading earlier
 * ones. The open state, the notes and the sending come from the parent, while the chosen tab and
 * the draft are held here, above both panels. A sent note changes the tab to the history, and the
 * history's empty state leads back to writing. Both panels stay mounted and share a grid cell, so
 * changing tabs only changes which of them can be seen and used.
 */
import { Drawer } from '@base-ui/react/drawer';
import { Lightbulb } from 'lucide-react';
import { type ReactNode, useId, useState } from 'react';
import { CloseButton } from '@/components/ui/CloseButton';
import { chooseByArrow } from '@/components/ui/chooseByArrow';
import { LAYERS, WHOLE_WINDOW } from '@/components/ui/overlays/layers';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { tx } from '@/i18n/tx';
import type { FeedbackNote } from '@/services/feedback/feedbackNote';
import type { LoadedList } from '@/utils/loading';
import { FeedbackHistory } from './FeedbackHistory';
import { FeedbackWriting } from './FeedbackWriting';
import { FEEDBACK_PAGES } from './feedbackPages';
import { useFeedbackDraft } from './useFeedbackDraft';

/**
 * `open` and `onClose` belong to the parent: the drawer asks to be closed but does not close
 * itself.
 */
export type FeedbackSheetProps = OverlayProps & {
  /** A key of `FEEDBACK_PAGES`; another one is its own label. */
  page: string;
  /** About this page, newest first. */
  notes: LoadedList<FeedbackNote>;
  /**
   * Passed on to the history, where it tells the reader's own notes from answers.
   */
  reader: { name?: string; email?: string | null } | null;
  /** Fails when the note was not stored. */
  send: (text: string) => Promise<void>;
};

/** Rises from below and is gone at once, unless a finger pushes it out. */
const MOTION =
  'transform-[translateY(var(--drawer-swipe-movement-y,0px))] transition-[translate,transform] duration-280 ease-[cubic-bezier(0.33,1,0.68,1)] starting:translate-y-[400px] data-swiping:duration-0 data-swipe-dismiss:data-ending-style:translate-y-full';

/** Keeps its tab and the text being written while it is closed. */
export default function FeedbackSheet({ open, onClose, page, notes, reader, send }: FeedbackSheetProps) {
  // Held outside the drawer's popup, so it outlasts the popup's content for as long as the parent
  // keeps this component mounted.
  const [tab, setTab] = useState<'write' | 'history'>('write');
  // The tab changes only after `send` has succeeded. After a failure the writer stays on the
  // writing tab, with the text still in the field.
  const draft = useFeedbackDraft(send, () => setTab('history'));
  // Start of both panel ids. A tab's `aria-controls` is `id + own`, so the panels below must end
  // in exactly `write` and `history`.
  const id = useId();
  // A page without an entry, say `reports`, is titled `reports` and gets no suggestions, which
  // makes the writing tab leave out that section.
  const { label, suggestions } = FEEDBACK_PAGES[page] ?? { label: page, suggestions: [] };
  const pageLabel = tx(label);
  // The keys are the values of `tab`. The number in the history's label counts the notes loaded so
  // far for this page, so it is 0 until they arrive. The double spaces after the emoji survive
  // because the tab buttons use `whitespace-pre`.
  const tabs = {
    write: tx('✏️  Yaz'),
    history: tx('📋  Geçmiş ({pageNotesSayisi})', { pageNotesSayisi: notes.items.length }),
  };
  // Only a change to closed is passed on; a change to open is ignored, since the parent alone
  // opens the sheet.
  return (
    <Drawer.Root open={open} onOpenChange={(next) => !next && onClose()}>
      <Drawer.VirtualKeyboardProvider>
        <Drawer.Portal>
          <Drawer.Backdrop
            className={`${WHOLE_WINDOW} bg-black/55 opacity-[calc(1-var(--drawer-swipe-progress,0))]`}
            style={{ zIndex: LAYERS.sheet }}
          />
          <Drawer.Viewport
            className={`${WHOLE_WINDOW} flex items-end justify-center px-3 pb-[calc(20px+var(--drawer-keyboard-inset,0px))]`}
            style={{ zIndex: LAYERS.sheet }}
          >
            <Drawer.Popup
              className={`flex max-h-[min(85dvh,100%)] w-full max-w-[600px] flex-col overflow-hidden rounded-[28px] bg-card text-ink shadow-panel outline-none ${MOTION}`}
            >
              <i aria-hidden className="mx-auto mt-2.5 h-[5px] w-10 shrink-0 rounded-full bg-line-strong" />
              <header className="flex shrink-0 items-center gap-3 px-5 pt-3 pb-4">
                <span className="grid size-11 shrink-0 place-items-center rounded-2xl bg-orange-500/12 text-orange-600 dark:text-orange-400">
                  <Lightbulb aria-hidden className="size-5.5" />
                </span>
                <div className="min-w-0 flex-1">
                  <Drawer.Title className="text-h4">{tx('Öneri / Not')}</Drawer.Title>
                  <Drawer.Description className="truncate text-[13px]/[18px] text-ink-sub">
                    {tx('{pageLabel} sayfası için', { pageLabel })}
                  </Drawer.Description>
                </div>
                <Drawer.Close render={<CloseButton />} />
              </header>
              <div
                role="tablist"
                aria-label={tx('Öneri / Not')}
                onKeyDown={chooseByArrow}
                className="mx-5 mb-4 grid shrink-0 grid-cols-2 gap-1 rounded-2xl bg-surface-hover p-1"
              >
                {(['write', 'history'] as const).map((own) => (
                  <button
                    key={own}
                    type="button"
                    role="tab"
                    aria-selected={own === tab}
                    aria-controls={id + own}
                    tabIndex={own === tab ? 0 : -1}
                    onClick={() => setTab(own)}
                    className={`min-h-10 truncate whitespace-pre rounded-xl px-3 font-semibold text-sm transition-colors duration-150 ${own === tab ? 'bg-orange-500 text-orange-950' : 'text-ink-sub hover:text-ink'}`}
                  >
                    {tabs[own]}
                  </button>
                ))}
              </div>
              {/* Both lie in one cell: the tabs stay under the finger that changes them. */}
              <Drawer.Content className="grid min-h-0 flex-1 grid-cols-[minmax(0,1fr)] overflow-y-auto overscroll-contain px-5 pb-5 *:[grid-area:1/1]">
                <Panel id={`${id}write`} shown={tab === 'write'}>
                  <FeedbackWriting pageLabel={pageLabel} suggestions={suggestions} draft={draft} />
                </Panel>
                <Panel id={`${id}history`} shown={tab === 'history'}>
                  <FeedbackHistory notes={notes} reader={reader} onWrite={() => setTab('write')} />
                </Panel>
              </Drawer.Content>
            </Drawer.Popup>
          </Drawer.Viewport>
        </Drawer.Portal>
      </Drawer.VirtualKeyboardProvider>
    </Drawer.Root>
  );
}

/**
 * `invisible` keeps the hidden panel's space, so the shared cell is as tall as the taller panel
 * and the sheet does not jump when the tab changes. `inert` also takes the hidden panel out of
 * reach of focus and clicks. Taking it out of the layout instead would lose that steady height.
 */
const Panel = ({ id, shown, children }: { id: string; shown: boolean; children: ReactNode }) => (
  <div id={id} role="tabpanel" inert={!shown} className={shown ? '' : 'invisible'}>
    {children}
  </div>
);
