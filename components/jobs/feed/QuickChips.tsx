/*
 * A row of quick choices: emergency posts, two sort orders and a chip for each ship type. The
 * selected marks come from the props and presses go to the callbacks, so what a second press does
 * is up to the owner.
 */
import { memo } from 'react';
import { Chip } from '@/components/ui/Chip';
import { ScrollRow } from '@/components/ui/ScrollRow';
import { ALL_VESSELS, type FeedSettings } from './feedSettings';

export type QuickChipsProps = {
  sortOption: FeedSettings['sort'];
  onSelectSort: (sort: FeedSettings['sort']) => void;
  /**
   * May hold ALL_VESSELS, which gets no chip here. The labels double as React keys, so they must
   * be unique.
   */
  uniqueVesselTypes: readonly string[];
  filterVesselType: string;
  onSelectVesselType: (vesselType: string) => void;
  showEmergencyOnly: boolean;
  onToggleEmergency: () => void;
};

/**
 * memo spares a render only while the callbacks and the array of ship types keep their identity.
 */
export const QuickChips = memo(function QuickChips(props: QuickChipsProps) {
  const { sortOption, onSelectSort, uniqueVesselTypes, filterVesselType, onSelectVesselType } = props;
  return (
    <ScrollRow label="Hızlı seçim">
      <Chip selected={props.showEmergencyOnly} onClick={props.onToggleEmergency}>
        🚨 Acil İlanlar
      </Chip>
      <Chip selected={sortOption === 'relevance'} onClick={() => onSelectSort('relevance')}>
        🕐 En Yeni
      </Chip>
      <Chip selected={sortOption === 'salary_desc'} onClick={() => onSelectSort('salary_desc')}>
        💰 Maaşa Göre
      </Chip>
      {uniqueVesselTypes
        .filter((type) => type !== ALL_VESSELS)
        .map((type) => (
          <Chip key={type} selected={type === filterVesselType} onClick={() => onSelectVesselType(type)}>
            {type}
          </Chip>
        ))}
    </ScrollRow>
  );
});
