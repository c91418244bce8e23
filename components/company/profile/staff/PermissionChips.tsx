/*
 * Draws a checkbox-like chip for each company module, showing what a staff member may use. It
 * keeps no state: a click only reports its module through `onToggle`, and a chip changes its look
 * when the parent passes new `permissions` or another `pending`. `LOOKS` gives the labels and
 * colours and, by the order of its keys, the order of the chips.
 */
import { Check } from 'lucide-react';
import { Pressable } from '@/components/ui/Pressable';
import { Spinner } from '@/components/ui/Spinner';
import { tx, txk } from '@/i18n/tx';
import type { CompanyModule } from '@/services/company/accountFields';
import type { Permissions } from '@/services/company/staff/staffMember';

type Look = { label: string; chip: string; box: string };

/**
 * The `Record` type makes a new `CompanyModule` a type error until it has a look here. Class names
 * are written out whole because Tailwind finds them by scanning the source; names put together
 * from a colour at run time would get no styles. Labels are only marked by `txk` here and
 * translated by `tx` when a chip is drawn.
 */
const LOOKS: Record<CompanyModule, Look> = {
  fleet: {
    label: txk('Filo'),
    chip: 'border-blue-300 bg-blue-50 text-blue-800 dark:border-blue-500/40 dark:bg-blue-500/15 dark:text-blue-300',
    box: 'bg-blue-600',
  },
  crew: {
    label: txk('Personel'),
    chip: 'border-emerald-300 bg-emerald-50 text-emerald-800 dark:border-emerald-500/40 dark:bg-emerald-500/15 dark:text-emerald-300',
    box: 'bg-emerald-700',
  },
  jobs: {
    label: txk('İlanlar'),
    chip: 'border-purple-300 bg-purple-50 text-purple-800 dark:border-purple-500/40 dark:bg-purple-500/15 dark:text-purple-300',
    box: 'bg-purple-600',
  },
  ai: {
    label: 'AI',
    chip: 'border-orange-300 bg-orange-50 text-orange-800 dark:border-orange-500/40 dark:bg-orange-500/15 dark:text-orange-300',
    box: 'bg-orange-700',
  },
  profile: {
    label: txk('Profil'),
    chip: 'border-pink-300 bg-pink-50 text-pink-800 dark:border-pink-500/40 dark:bg-pink-500/15 dark:text-pink-300',
    box: 'bg-pink-600',
  },
};

type PermissionChipsProps = {
  id: string;
  permissions: Permissions;
  /** Its change is on its way. */
  pending: CompanyModule | undefined;
  /**
   * Holds for all chips at once, not only for the pending one, so while it is set no other toggle
   * can be started from here.
   */
  disabled: boolean;
  onToggle: (module: CompanyModule) => void;
};

export const PermissionChips = ({ id, permissions, pending, disabled, onToggle }: PermissionChipsProps) => (
  <div id={id} className="rise mt-3 rounded-xl bg-surface-hover p-3.5 lg:ml-13">
    <h3 className="mb-2.5 text-ink-sub text-section">{tx('Modül Yetkileri')}</h3>
    <div className="flex flex-wrap gap-2">
      {(Object.keys(LOOKS) as CompanyModule[]).map((module) => {
        // `Object.keys` is typed as plain strings, hence the cast above; it holds because `LOOKS`
        // has exactly the modules as keys.
        const { label, chip, box } = LOOKS[module];
        // Only a real `true` counts. A module missing from `permissions` is shown as off, and
        // `aria-checked` still gets a proper boolean.
        const isOn = permissions[module] === true;
        // With `pending` undefined no chip matches. With 'crew' pending and `disabled` set, the
        // crew chip shows a spinner at full strength, still in the colours of its present
        // permission, while the other four fade to half.
        const isPending = module === pending;
        return (
          <Pressable
            key={module}
            role="checkbox"
            aria-checked={isOn}
            aria-busy={isPending}
            disabled={disabled}
            onClick={() => onToggle(module)}
            className={`press flex min-h-11 items-center gap-2 rounded-xl border px-3 font-semibold text-sm lg:min-h-10 ${isOn ? chip : 'border-line-strong bg-card text-ink-sub'} ${disabled && !isPending ? 'opacity-50' : ''}`}
          >
            {isPending ? (
              <Spinner className="size-5" />
            ) : (
              <span
                className={`grid size-5 place-items-center rounded-md text-white ${isOn ? box : 'border-2 border-line-control'}`}
              >
                {isOn && <Check aria-hidden strokeWidth={3} className="size-3.5" />}
              </span>
            )}
            {tx(label)}
          </Pressable>
        );
      })}
    </div>
  </div>
);
