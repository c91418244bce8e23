/*
 * Turns an array of features into a list of cards that share the section cards' box; `accent` sets
 * each card's `--accent`, from which the icon and its tinted ground take their colour.
 */
import type { LucideIcon } from 'lucide-react';
import { accent } from './accent';
import { CARD_BOX } from './SectionCard';

/**
 * `title` doubles as the React key, so two features in one list must not share it.
 */
export type Feature = { icon: LucideIcon; color: string; title: string; desc: string };

/** What the product does, one card for each thing, each in a colour of its own. */
export const FeatureList = ({ features }: { features: readonly Feature[] }) => (
  <ul className="space-y-3.5">
    {features.map(({ icon: Icon, color, title, desc }) => (
      <li key={title} className={`flex gap-4 ${CARD_BOX}`} style={accent(color)}>
        <span className="grid size-12 shrink-0 place-items-center rounded-[14px] bg-(--accent)/8 text-(--accent)">
          <Icon size={24} aria-hidden />
        </span>
        <div>
          <h2 className="font-bold text-[16px] leading-6">{title}</h2>
          <p className="mt-0.5 text-pretty text-[14px] text-slate-400 leading-[22px]">{desc}</p>
        </div>
      </li>
    ))}
  </ul>
);
