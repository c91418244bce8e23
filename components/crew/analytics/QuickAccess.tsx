/*
 * Offers shortcuts to other company pages as tiles in a panel. The tiles come from a fixed table
 * and navigate by `href`, so the card takes no props and does not depend on the crew data.
 */
import { Briefcase, Ship, Users, Zap } from 'lucide-react';
import { Panel } from '@/components/ui/figures/Panel';
import { Pressable } from '@/components/ui/Pressable';
import { tx, txk } from '@/i18n/tx';

/**
 * `label` also serves as the React key, so it has to be unique among the entries.
 */
const PLACES = [
  { label: txk('Personel'), icon: Users, href: '/(company)/crew' },
  { label: txk('Filo'), icon: Ship, href: '/(company)/fleet' },
  { label: txk('İlanlar'), icon: Briefcase, href: '/(company)/company-jobs' },
];

/**
 * `icon` is renamed to `Glyph` in the loop because JSX takes a lower-case tag for an HTML element.
 */
export const QuickAccess = () => (
  <Panel icon={Zap} title={tx('Hızlı Erişim')} className="flex flex-col">
    <div className="grid flex-1 grid-cols-3 gap-2 cramped:grid-cols-1 lg:gap-3">
      {PLACES.map(({ label, icon: Glyph, href }) => (
        <Pressable
          key={label}
          href={href}
          className="press flex min-h-21 flex-col items-center justify-center gap-2 rounded-xl border border-line font-semibold text-sm hover:bg-surface-hover"
        >
          <Glyph aria-hidden className="size-5.5 text-accent-ink" />
          {tx(label)}
        </Pressable>
      ))}
    </div>
  </Panel>
);
