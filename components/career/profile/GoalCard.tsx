import { Target } from 'lucide-react';
import { memo } from 'react';
import { FormCard } from '@/components/ui/fields/FormCard';
import { Picker } from '@/components/ui/fields/Picker';
import { TextArea } from '@/components/ui/fields/TextArea';
import type { CareerForm } from '@/services/profile/careerProfile';
import { RANK_OPTIONS } from './options';
import type { CareerProfileState } from './useCareerProfile';

/** The account takes no more. */
const LONGEST_SUMMARY = 10_000;

type GoalCardProps = Pick<CareerForm, 'goal' | 'summary'> & Pick<CareerProfileState, 'edit'>;

export const GoalCard = memo(({ goal, summary, edit }: GoalCardProps) => (
  <FormCard icon={Target} title="Kariyer Hedefi">
    <Picker
      size="sm"
      aria-label="Kariyer Hedefi"
      placeholder="Seçiniz"
      options={RANK_OPTIONS}
      value={goal}
      onChange={(chosen) => edit({ goal: chosen })}
    />
    <TextArea
      className="mt-2.5 md:[&_textarea]:text-sm"
      aria-label="Kısa özgeçmiş"
      placeholder="Kısa özgeçmiş..."
      maxLength={LONGEST_SUMMARY}
      value={summary}
      onChange={(typed) => edit({ summary: typed })}
    />
  </FormCard>
));
