import { Anchor } from 'lucide-react';
import { memo } from 'react';
import { useEntryRemoval } from '@/components/core/useEntryRemoval';
import { ExperienceForm } from '@/components/profile/experience/ExperienceForm';
import { ExperienceRow } from '@/components/profile/experience/ExperienceRow';
import { nameOfContract } from '@/components/profile/experience/useNewContract';
import { FormCard } from '@/components/ui/fields/FormCard';
import type { ExperienceEntry } from '@/utils/profile/experience';
import { joinFilled } from '@/utils/text/joinFilled';
import type { StoreList } from './useProfileStoring';

const shipOf = ({ vesselType, vesselGT, engineKW }: ExperienceEntry) =>
  joinFilled([vesselType, vesselGT && `${vesselGT} GT`, engineKW && `${engineKW} kW`], ' · ');

type ExperienceCardProps = { experience: ExperienceEntry[]; store: StoreList };

export const ExperienceCard = memo(({ experience, store }: ExperienceCardProps) => {
  const remove = useEntryRemoval(experience, (left) => store('experience', left));
  return (
    <FormCard icon={Anchor} title="İş Deneyimleri">
      {experience.length > 0 && (
        <ul className="mb-4 space-y-2">
          {experience.map((entry, at) => (
            <ExperienceRow
              // biome-ignore lint/suspicious/noArrayIndexKey: entries have no id and may be equal
              key={at}
              entry={entry}
              ship={shipOf(entry)}
              onRemove={() => remove(entry, nameOfContract(entry))}
            />
          ))}
        </ul>
      )}
      <ExperienceForm
        size="sm"
        missing="Şirket, pozisyon ve süre zorunludur. Gemi adı istersen boş kalabilir."
        onAdd={(entry) => store('experience', [...experience, entry])}
      />
    </FormCard>
  );
});
