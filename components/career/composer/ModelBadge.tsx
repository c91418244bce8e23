/*
 * Draws a model's short badge on its own colour, with a text colour chosen to be readable on it. A
 * className passed in replaces the default size, corners and text size altogether, so it has to
 * bring all three.
 */
import { readableOn } from '@/components/ui/theme/readableOn';

type ModelBadgeProps = { model: { badge: string; color: string }; className?: string };

export const ModelBadge = ({ model, className = 'size-[2.4em] rounded-lg text-[10px]' }: ModelBadgeProps) => (
  <b
    aria-hidden
    className={`grid shrink-0 place-items-center ${className}`}
    style={{ backgroundColor: model.color, color: readableOn(model.color) }}
  >
    {model.badge}
  </b>
);
