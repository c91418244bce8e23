/*
 * Puts a company's crew on one page, as a filtered list or as a rotation by ship. The crew goes
 * through `useRegister`, which gives the entries, the ones found and the filter; figures and
 * filters send their changes back to it. Cards, address parameters and actions meet in one
 * `window` state, which `CrewWindows` turns into the open window.
 */
import { CalendarRange, List, Sparkles } from 'lucide-react';
import { useCallback, useMemo, useState } from 'react';
import { useCompanyCrew, useCompanyShips } from '@/components/core/CompanyDataProvider';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { PageFeedbackWidget } from '@/components/core/feedback/PageFeedbackWidget';
import { useCrewImport } from '@/components/crew/import/useCrewImport';
import { CrewRotationView } from '@/components/crew/rotation/CrewRotationView';
import { CrewDrawing } from '@/components/ui/drawings/CrewDrawing';
import { EmptyState } from '@/components/ui/EmptyState';
import { LoadState } from '@/components/ui/lists/LoadState';
import { ModeSwitch } from '@/components/ui/ModeSwitch';
import { Notice } from '@/components/ui/Notice';
import { Page } from '@/components/ui/Page';
import { tx } from '@/i18n/tx';
import { useParams, useRouter, useWish } from '@/router';
import type { CrewMember } from '@/services/crew/crewMember';
import { isKnown } from '@/utils/loading';
import { CrewActions } from './CrewActions';
import { CrewCardSkeleton } from './CrewCardSkeleton';
import { CrewFigures } from './CrewFigures';
import { CrewFilters } from './CrewFilters';
import { CrewList } from './CrewList';
import { type CrewWindow, CrewWindows } from './CrewWindows';
import { crewOfCandidate } from './crewOfCandidate';
import { useAccountDates, useAutoLeave } from './useCrewUpkeep';
import { useRegister } from './useRegister';

/** A company's people: as cards that one filters, and by ship. */
export function CrewRegister() {
  const companyUid = useCompanyUid();
  const router = useRouter();
  const { highlightCrewId, fromAI } = useParams();
  const list = useCompanyCrew();
  const crew = list.items;
  const { items: ships } = useCompanyShips();
  const { tab, filter, entries, found, shown, openTab, changeFilter, showMore } = useRegister(crew);
  // Holds a member's id and not the record, so an open window follows later changes to the crew.
  // Inside this component the name hides the browser's global `window`.
  const [window, setWindow] = useState<CrewWindow | null>(null);
  const crewImport = useCrewImport();
  useAutoLeave(crew, crewImport.isOpen);
  useAccountDates(crew);

  // Kept stable, as is `findRelief`, because `CrewCard` is memoized and would otherwise render
  // again with each keystroke in the search.
  const openMember = useCallback(({ id }: CrewMember) => setWindow({ name: 'detail', memberId: id }), []);
  // Ranks can hold spaces, brackets and Turkish letters, as in 'Aşçı (Cook)', and an ampersand
  // would cut the parameter short, hence the encoding.
  const findRelief = useCallback(
    (rank: string) => router.push(`/(company)/talent-pool?rank=${encodeURIComponent(rank)}`),
    [router],
  );
  // Undefined while the crew has not arrived, and for an id that is not in it. The `!` in the next
  // line relies on the condition passed as the last argument.
  const named = crew.find(({ id }) => id === highlightCrewId);
  useWish(['highlightCrewId'], () => openMember(named!), Boolean(named));
  // The form opens only for the action 'add_to_ship' with candidate data from which
  // `crewOfCandidate` makes a start; anything else opens nothing.
  useWish(['action', 'candidateData'], ({ action, candidateData }) => {
    const start = action === 'add_to_ship' && candidateData && crewOfCandidate(candidateData);
    if (start) setWindow({ name: 'add', start });
  });

  // `rank || []` drops missing and empty ranks, and the Set drops repeated ones: Fitter, Aşçı
  // (Cook), Fitter and none give Aşçı (Cook), Fitter. The plain sort goes by character code, so a
  // rank with Ç at the start would follow Z.
  const ranks = useMemo(() => [...new Set(crew.flatMap(({ rank }) => rank || []))].sort(), [crew]);
  // Unnamed ships and repeated names fall out in the same way, but the order of the fleet is kept.
  const shipNames = useMemo(() => [...new Set(ships.flatMap(({ name }) => name || []))], [ships]);

  // The rotation gets `entries` and not `found`, so the filters of the list leave it alone.
  const content =
    tab === 'liste' ? (
      <CrewList found={found} shown={shown} onMore={showMore} onOpen={openMember} onRelief={findRelief} />
    ) : (
      <CrewRotationView entries={entries} onCrewPress={openMember} />
    );
  // Until the list is known, figures and total are passed as undefined, lest an unloaded crew look
  // like an empty one. The windows stand outside the test for the tab, so a person can be opened
  // from the rotation too.
  return (
    <Page
      title={tx('Personel Listesi')}
      subtitle={tx('Personel yönetimi ve takip')}
      actions={
        tab === 'liste' && (
          <CrewActions
            companyUid={companyUid}
            beckons={fromAI === 'true'}
            isImporting={crewImport.isOpen}
            onImport={() => void crewImport.choose()}
            onAdd={() => setWindow({ name: 'add' })}
          />
        )
      }
    >
      <ModeSwitch
        label={tx('Görünüm')}
        items={[
          { value: 'liste', label: tx('Liste'), icon: List },
          { value: 'rotasyon', label: tx('Rotasyon'), icon: CalendarRange },
        ]}
        value={tab}
        onChange={openTab}
        className="lg:w-80"
      />
      {tab === 'liste' && (
        <>
          <CrewFigures
            entries={isKnown(list) ? entries : undefined}
            chosen={filter.status}
            onChoose={(status) => changeFilter({ status })}
          />
          {fromAI === 'true' && (
            <Notice icon={Sparkles} tone="violet" title={tx('Otonom AI Yönlendirmesi')} className="mt-5">
              {tx(
                'Personel operasyonlarınızı kolayca yönetmek için sağ taraftaki turuncu butonlarda işleminizi yapabilirsiniz.',
              )}
            </Notice>
          )}
          <div className="mt-5">
            <CrewFilters
              filter={filter}
              onChange={changeFilter}
              ranks={ranks}
              ships={shipNames}
              found={found.length}
              total={isKnown(list) ? entries.length : undefined}
            />
          </div>
        </>
      )}
      <div className="mt-5 lg:mt-6">
        <LoadState
          list={list}
          skeleton={
            <div className="card-grid">
              <CrewCardSkeleton cards={6} />
            </div>
          }
          empty={<EmptyState drawing={<CrewDrawing />} title={tx('Henüz personel eklenmedi')} />}
        >
          {content}
        </LoadState>
      </div>
      {crewImport.windows}
      <CrewWindows shown={window} onShow={setWindow} onRelief={findRelief} />
      <PageFeedbackWidget companyUid={companyUid} page="crew" />
    </Page>
  );
}
