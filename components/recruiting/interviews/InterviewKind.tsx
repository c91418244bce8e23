/*
 * Offers the three kinds of meeting as tiles. The choice is held by the parent: value and onChange
 * are spread onto the radio group unchanged.
 */
import { Caption } from '@/components/ui/Caption';
import { RadioGroup } from '@/components/ui/fields/RadioGroup';
import { tx, txk } from '@/i18n/tx';
import type { InterviewPlan } from '@/services/applications/interviewPlan';

/**
 * The values are those that an interview plan stores in its type.
 */
const KINDS = [
  { value: 'online', label: txk('🖥️ Online'), detail: txk('Video / Telefon') },
  { value: 'office', label: txk('🏢 Ofis'), detail: txk('Yüz yüze') },
  { value: 'ship', label: txk('⚓ Gemi'), detail: txk('Limanda') },
] as const;

type InterviewKindProps = { value: InterviewPlan['type']; onChange: (kind: InterviewPlan['type']) => void };

export const InterviewKind = (choice: InterviewKindProps) => (
  <RadioGroup
    layout="tiles"
    tone="accent"
    label={<Caption>{tx('Görüşme Tipi')}</Caption>}
    options={KINDS.map(({ value, label, detail }) => {
      // Cuts the translated label at its spaces: "🏢 Ofis" gives the mark "🏢" and the word "Ofis".
      // Every translation must therefore begin with the emoji and a space, or its first word is
      // drawn as the mark and hidden from screen readers.
      const [mark, ...words] = tx(label).split(' ');
      return {
        value,
        label: (
          <>
            <span aria-hidden className="mb-1 block text-h3">
              {mark}
            </span>
            {words.join(' ')}
          </>
        ),
        detail: tx(detail),
      };
    })}
    {...choice}
  />
);
