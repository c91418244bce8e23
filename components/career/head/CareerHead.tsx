/*
 * Shows the greeting with the profile's completeness, the buttons for the conversation and the tab
 * switcher. It keeps no state: the tab comes from the caller, and each press goes back through a
 * callback. The greeting is itself a button that leads to the profile tab, also while placeholders
 * stand in for its content. The current tab also decides the width of the column.
 */
import { History, SquarePen } from 'lucide-react';
import { memo } from 'react';
import { IconButton } from '@/components/ui/IconButton';
import { Pressable } from '@/components/ui/Pressable';
import { COLUMN, WIDE_COLUMN } from '../column';
import { type CareerTab, CareerTabSwitcher } from './CareerTabSwitcher';
import { CompletionRing } from './CompletionRing';

type CareerHeadProps = {
  /**
   * Only the first word is greeted: " Ayşe Nur " gives "Ayşe". A missing or blank name gives
   * "Kaptan".
   */
  name?: string | null;
  /** How complete the profile is; not known before the account is there. */
  percent?: number;
  /**
   * On "edit" the header takes the wide column and loses the two conversation buttons.
   */
  tab: CareerTab;
  onTab: (tab: CareerTab) => void;
  /**
   * Like onNewChat, it can be reached only from the "ai_mentor" tab.
   */
  onHistory: () => void;
  onNewChat: () => void;
};

/** Stays above both tabs; on wide screens one line. */
export const CareerHead = memo(({ name, percent, tab, onTab, onHistory, onNewChat }: CareerHeadProps) => (
  <header
    className={`grid shrink-0 grid-cols-[1fr_auto] items-center gap-3 pt-[max(16px,env(safe-area-inset-top))] pb-3 sm:footless:grid-cols-[1fr_minmax(300px,max-content)_auto] sm:footless:pt-3 lg:grid-cols-[minmax(212px,1fr)_minmax(280px,max-content)_minmax(0,1fr)] lg:pt-6 lg:pb-5 xl:grid-cols-[1fr_minmax(320px,max-content)_1fr] ${tab === 'edit' ? WIDE_COLUMN : COLUMN}`}
  >
    <Pressable
      aria-label={percent === undefined ? 'Profil' : undefined}
      onClick={() => onTab('edit')}
      className="press flex min-w-0 items-center gap-3 text-left"
    >
      {percent === undefined ? (
        <>
          <span aria-busy="true" className="shimmer size-12 rounded-full" />
          <span className="space-y-2">
            <span className="shimmer block h-3.5 w-32" />
            <span className="shimmer block h-5 w-20" />
          </span>
        </>
      ) : (
        <>
          <CompletionRing percent={percent} />
          <span className="min-w-0">
            <span className="block text-[13px]/4.5 text-ink-sub">
              Merhaba, <b className={`font-semibold ${textColorOf(percent)}`}>(Profil %{percent})</b>
            </span>
            <span className="block truncate font-extrabold text-[20px]/6.5 tracking-[-.4px] lg:text-h3">
              {name?.trim().split(' ')[0] || 'Kaptan'} ⚓
            </span>
          </span>
        </>
      )}
    </Pressable>
    <div className="flex gap-2 justify-self-end sm:footless:order-last lg:order-last">
      {tab === 'ai_mentor' && (
        <>
          <IconButton icon={History} label="Sohbet geçmişi" tone="plain" round onClick={onHistory} />
          <IconButton icon={SquarePen} label="Yeni sohbet" tone="plain" round onClick={onNewChat} />
        </>
      )}
    </div>
    <CareerTabSwitcher activeTab={tab} onTabChange={onTab} />
  </header>
));

/** The ring's colours, dark enough to be read. */
function textColorOf(percent: number): string {
  // The limits belong to the upper step and are tested from the top down: 80 is emerald, 79 amber,
  // 50 still amber, 49 blue.
  if (percent >= 80) return 'text-emerald-700 dark:text-emerald-400';
  if (percent >= 50) return 'text-amber-700 dark:text-amber-400';
  // 25 is still blue, 24 is red.
  return percent >= 25 ? 'text-blue-700 dark:text-blue-400' : 'text-red-700 dark:text-red-400';
}
