/*
 * Switches between the fleet list and one ship's page, and holds the editing sheet that both
 * share. The list stays mounted and merely invisible under an open ship, so going back finds it as
 * it was.
 */
import { useState } from 'react';
import { useCompanyShips } from '@/components/core/CompanyDataProvider';
import { CompanyScreen, useCompanyUid } from '@/components/core/CompanyScreen';
import { PageFeedbackWidget } from '@/components/core/feedback/PageFeedbackWidget';
import { onDemand } from '@/components/ui/onDemand';
import { tx } from '@/i18n/tx';
import { useHead } from '@/router';
import type { Ship } from '@/services/ships/ship';
import { PullablePage } from '../PullablePage';
import { ShipDetail } from './detail/ShipDetail';
import { FleetList } from './FleetList';
import { type ShipSheetState, useShipSheet } from './sheet/useShipSheet';

/**
 * The sheet's code is loaded through a dynamic import, apart from the screen's own.
 */
const ShipSheet = onDemand<ShipSheetState>(() => import('./sheet/ShipSheet'));

export const FleetScreen = () => (
  <CompanyScreen module="fleet" waiting={tx('Filo verileri yükleniyor...')}>
    <Fleet />
  </CompanyScreen>
);

/** The company's ships, one of them whole, and the window that adds and edits them. */
function Fleet() {
  useHead({ title: `${tx('Filo Yönetimi')} - Keldo` });
  const companyUid = useCompanyUid();
  const { items: ships } = useCompanyShips();
  // Holds the ship itself rather than its id, so there is still something to show when the list no
  // longer contains it.
  const [chosen, setChosen] = useState<Ship>();
  const sheet = useShipSheet();
  // One that a colleague deletes stays readable until its page is left.
  const current = ships.find(({ id }) => id === chosen?.id);
  // Takes over the newer object when the list brings one with the same id. Setting state during
  // render is fine here because the condition ends it: on the next pass both are the same object.
  if (current && current !== chosen) setChosen(current);

  return (
    <div className="relative h-full">
      {/* Keeps its place in the scroll. */}
      <div className={`h-full ${chosen ? 'invisible' : ''}`}>
        <PullablePage>
          <FleetList onAdd={sheet.add} onOpen={setChosen} onEdit={sheet.edit} />
        </PullablePage>
        {!chosen && <PageFeedbackWidget companyUid={companyUid} page="fleet" />}
      </div>
      {chosen && (
        <div className="absolute inset-0">
          <PullablePage>
            <ShipDetail ship={chosen} onBack={() => setChosen(undefined)} onEdit={() => sheet.edit(chosen)} />
          </PullablePage>
        </div>
      )}
      <ShipSheet {...sheet} />
    </div>
  );
}
