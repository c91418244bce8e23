/*
 * Lists the models and reports the one that is chosen, then closes. Files waiting to be sent stand
 * in the way of a model that takes none, so that choice is confirmed first and the files are
 * dropped. Backing out changes nothing and leaves the sheet open.
 */
import { Check } from 'lucide-react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { Pressable } from '@/components/ui/Pressable';
import { CAREER_AI_MODELS, type CareerModel } from '@/services/career/careerModels';
import { ModelBadge } from './ModelBadge';

export type ModelPickerSheetProps = OverlayProps & {
  /**
   * Compared by identity with the entries of CAREER_AI_MODELS, so it has to be one of those
   * objects; an equal copy would mark no row.
   */
  selected: CareerModel;
  onSelect: (model: CareerModel) => void;
  pendingCount: number;
  onDropAttachments: () => void;
};

export default function ModelPickerSheet({
  selected,
  onSelect,
  pendingCount,
  onDropAttachments,
  ...overlay
}: ModelPickerSheetProps) {
  const { showAlert } = useAlert();
  // With 2 files pending, a model that takes files is selected at once, and one that does not asks
  // first. With none pending nothing is asked.
  const choose = async (model: CareerModel) => {
    if (!model.takesFiles && pendingCount > 0) {
      const isSure = await showAlert({
        type: 'confirm',
        title: 'Ekler kaldırılacak',
        message: `“${model.name}” modeli dosya ve görsel yüklemeyi desteklemiyor. Devam edersen bekleyen ${pendingCount} ek kaldırılacak.`,
        confirmText: 'Devam et',
        cancelText: 'Vazgeç',
      });
      if (!isSure) return;
      // Dropped before the model changes, so that the new one is not selected with files it cannot
      // take.
      onDropAttachments();
    }
    onSelect(model);
    overlay.onClose();
  };
  return (
    <Sheet
      {...overlay}
      title="AI Modeli"
      detail="Yanıtları üreten modeli seç. Akıl yürüten modeller düşünce sürecini gösterir."
    >
      <ul className="space-y-2">
        {CAREER_AI_MODELS.map((model) => (
          <li key={model.id}>
            <ModelRow model={model} isSelected={model === selected} onPress={() => choose(model)} />
          </li>
        ))}
      </ul>
    </Sheet>
  );
}

type ModelRowProps = { model: CareerModel; isSelected: boolean; onPress: () => void };

/**
 * The row is tinted by adding 14 to the model's colour as its opacity, 20 of 255 or about 8 %.
 * This works only if the colour is written as six hex digits.
 */
const ModelRow = ({ model, isSelected, onPress }: ModelRowProps) => (
  <Pressable
    aria-pressed={isSelected}
    onClick={onPress}
    className={`press flex w-full items-center gap-3 rounded-2xl border px-3.5 py-3 text-left ${isSelected ? '' : 'border-line hover:bg-surface-hover'}`}
    style={isSelected ? { borderColor: model.color, backgroundColor: `${model.color}14` } : undefined}
  >
    <ModelBadge model={model} className="size-[3.1em] rounded-xl text-[13px]" />
    <span className="min-w-0 flex-1">
      <span className="flex flex-wrap items-center gap-2 font-bold text-[15px]/5">
        {model.name}
        {model.isReasoner && (
          <span className="rounded-md bg-surface-hover px-1.5 py-0.5 font-bold text-[9.5px]/3.5 text-ink-sub tracking-[.06em]">
            REASONING
          </span>
        )}
      </span>
      <span className="block truncate text-caption/5 text-ink-sub md:text-[13px]/5">{model.description}</span>
    </span>
    {isSelected && <Check aria-hidden className="size-5 shrink-0" style={{ color: model.color }} />}
  </Pressable>
);
