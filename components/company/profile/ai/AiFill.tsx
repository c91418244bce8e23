/*
 * Leads from the AI button through two overlays and back into the form. `isOpen` opens the sheet
 * that asks for a source; its `onFound` closes that sheet and sets `result`, and a set `result` is
 * what opens the second overlay. Applying merges the findings into the card and hands them to
 * `onApply`, while closing the results drops them and leaves the card as it was.
 */
import { Sparkles } from 'lucide-react';
import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useLastGiven } from '@/components/core/useLastGiven';
import { Button } from '@/components/ui/Button';
import { onDemand, usePreload } from '@/components/ui/onDemand';
import { tx } from '@/i18n/tx';
import type { FoundDetails } from '@/services/company/profile/analyzeCompanyProfile';
import type { CompanyCard } from '@/services/company/profile/companyCard';
import type { AiFillFormProps } from './AiFillForm';
import type { AiResultsProps } from './AiResults';
import { filledCard } from './filledCard';

/**
 * Both overlays come through `import()`, which keeps their code out of the page's own bundle. The
 * imports of their props above are type-only and do not load them.
 */
const AiFillForm = onDemand<AiFillFormProps>(() => import('./AiFillForm'));
const AiResults = onDemand<AiResultsProps>(() => import('./AiResults'));

type AiFillProps = {
  card: CompanyCard;
  onApply: (part: Partial<CompanyCard>) => void;
  /** The button takes a line of its own. */
  wide: boolean;
};

/** Fills the form from the company's website or a text about it; nothing is saved. */
export function AiFill({ card, onApply, wide }: AiFillProps) {
  const { showAlert } = useAlert();
  const [isOpen, setOpen] = useState(false);
  const [result, setResult] = useState<{ found: FoundDetails; url: string }>();
  // The results overlay opens and closes by `result` but draws from this value, since `result` is
  // already undefined when the overlay is told to close.
  const shown = useLastGiven(result);
  usePreload(AiFillForm);
  usePreload(AiResults);

  const applyAiProfileFill = () => {
    if (!result) return;
    // Merges with the card as it stands at approval, not as it stood when the search began. Where
    // nothing was found the part repeats the card's own value: if only `services: 'Tanker'` came
    // back, `sector` becomes Tanker and `phone` stays as it was.
    onApply(filledCard(card, result.found, result.url));
    setResult(undefined);
    void showAlert({
      type: 'success',
      title: tx('Başarılı'),
      message: tx('AI verileri forma uygulandı. Kontrol edip kaydedin.'),
    });
  };
  return (
    <>
      <Button
        tone="plain"
        icon={Sparkles}
        onClick={() => setOpen(true)}
        className={`px-3 text-violet-700! dark:text-violet-300! ${wide ? 'col-span-full' : ''}`}
      >
        {tx('AI Doldur')}
      </Button>
      <AiFillForm
        open={isOpen}
        onClose={() => setOpen(false)}
        onFound={(found, url) => {
          setOpen(false);
          // Kept in one state, so the address always belongs to these findings. It is empty when
          // only a text was given.
          setResult({ found, url });
        }}
      />
      <AiResults
        open={result !== undefined}
        onClose={() => setResult(undefined)}
        result={shown?.found ?? {}}
        onApply={applyAiProfileFill}
      />
    </>
  );
}
