/*
 * Draws the controls over the applicants: a switch between list and board and, for the list only,
 * the tabs and the search field. It keeps no state: the values come in as props and each change
 * goes out through its callback, so the owner has to store it for the control to move.
 */
import { KanbanSquare, List, Star } from 'lucide-react';
import { SearchField } from '@/components/ui/fields/SearchField';
import { ModeSwitch } from '@/components/ui/ModeSwitch';
import { Tabs } from '@/components/ui/Tabs';
import { tx } from '@/i18n/tx';
import type { ApplicantTab } from './filterCandidates';

/**
 * These values are also compared by the owner, which lays out the board for 'kanban'.
 */
export type ApplicantsView = 'liste' | 'kanban';

/**
 * Tab and search are required for the board as well, though their controls are hidden there; the
 * owner keeps them, so they are unchanged on return to the list.
 */
type ListToolsProps = {
  view: ApplicantsView;
  onView: (view: ApplicantsView) => void;
  tab: ApplicantTab;
  onTab: (tab: ApplicantTab) => void;
  search: string;
  onSearch: (text: string) => void;
};

/** How the applicants are shown, and which; the board always has everybody. */
export const ListTools = ({ view, onView, tab, onTab, search, onSearch }: ListToolsProps) => (
  <div className="space-y-3 px-5 pt-4 pb-3 lg:px-4">
    <ModeSwitch<ApplicantsView>
      size="sm"
      label={tx('Görünüm')}
      className="lg:max-w-85"
      items={[
        { value: 'liste', label: tx('Liste'), icon: List },
        { value: 'kanban', label: tx('Pipeline'), icon: KanbanSquare },
      ]}
      value={view}
      onChange={onView}
    />
    {view === 'liste' && (
      <>
        <Tabs<ApplicantTab>
          label={tx('Başvuranlar')}
          tone="accent"
          size="sm"
          items={[
            { value: 'all', label: tx('Tüm Başvurular') },
            { value: 'backups', label: tx('Yedekler'), icon: Star },
          ]}
          value={tab}
          onChange={onTab}
        />
        <SearchField size="sm" placeholder={tx('İsim soyisim ara...')} value={search} onChange={onSearch} />
      </>
    )}
  </div>
);
