import { Target } from 'lucide-react';
import { FormCard } from '@/components/ui/FormCard';
import { Picker } from '@/components/ui/Picker';
import { TextArea } from '@/components/ui/TextArea';
import { RANK_OPTIONS } from './options';
import type { CareerProfileState } from './useCareerProfile';

export const GoalCard = ({ form, edit }: CareerProfileState) => (
  <FormCard icon={Target} title="Kariyer Hedefi">
    <Picker
      size="sm"
      aria-label="Kariyer Hedefi"
      placeholder="Seçiniz"
      options={RANK_OPTIONS}
      value={form.goal}
      onChange={(goal) => edit({ goal })}
    />
    <TextArea
      className="mt-2.5 md:[&_textarea]:text-sm"
      aria-label="Kısa özgeçmiş"
      placeholder="Kısa özgeçmiş..."
      value={form.summary}
      onChange={(summary) => edit({ summary })}
    />
  </FormCard>
);
