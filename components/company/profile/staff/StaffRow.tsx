/*
 * Draws one staff member with a button that unfolds the permission chips and another that deletes
 * the account. The row keeps no state of its own about being open or about changes: both come in
 * as props, and presses go back through the callbacks. It narrows the shared `pending` to its own
 * part, so that a deletion shows on the bin, a permission change shows on the chips, and a change
 * to somebody else only disables the buttons.
 */
import { ChevronDown, Trash2 } from 'lucide-react';
import { useId } from 'react';
import { useAuthUser } from '@/components/core/useAuth';
import { IconButton } from '@/components/ui/IconButton';
import { Pressable } from '@/components/ui/Pressable';
import { buyukHarf } from '@/i18n/buyukHarf';
import { tx } from '@/i18n/tx';
import type { CompanyModule } from '@/services/company/accountFields';
import type { StaffMember } from '@/services/company/staff/staffMember';
import { PermissionChips } from './PermissionChips';

type StaffRowProps = {
  member: StaffMember;
  isOpen: boolean;
  /**
   * Called for closing as well as opening; the parent decides which it is.
   */
  onOpen: () => void;
  /** Whose change is on its way, and of which permission. */
  pending: { id: string; module?: CompanyModule } | undefined;
  /**
   * Takes the whole member and not just the id, because the panel works out the new value from the
   * member's present permissions.
   */
  onToggle: (member: StaffMember, module: CompanyModule) => void;
  onRemove: (member: StaffMember) => void;
};

/** Nobody extends the own permissions or removes the own account. */
export function StaffRow({ member, isOpen, onOpen, pending, onToggle, onRemove }: StaffRowProps) {
  // Without a signed-in user this compares undefined with the id, and the row counts as somebody
  // else's.
  const isMe = useAuthUser()?.uid === member.id;
  // Ties the button to the chips for screen readers. It is given to the button only while the row
  // is open, since the chips are not in the page otherwise.
  const chips = useId();
  // A missing name becomes an empty text. The avatar spreads the trimmed name into code points, so
  // a first character outside the basic range is not cut in half, and a blank name leaves the
  // circle empty.
  const name = member.name ?? '';
  // With { id: 'a' } pending, row a is leaving: its bin is busy, and the bin of row b is disabled.
  // With { id: 'a', module } pending, nobody is leaving and both bins are disabled.
  const isLeaving = pending?.id === member.id && !pending.module;
  return (
    <li className="py-2.5">
      <div className="flex flex-wrap items-center gap-x-3">
        <span
          aria-hidden
          className="grid size-10 shrink-0 place-items-center rounded-full bg-accent-soft font-bold text-accent-ink"
        >
          {buyukHarf([...name.trim()][0] ?? '')}
        </span>
        <div className="min-w-0 flex-1">
          <b className="block truncate font-semibold text-[15px]/5">{name}</b>
          <span className="wrap-anywhere line-clamp-2 text-ink-sub text-section font-normal">
            {member.email}
          </span>
        </div>
        <div className="shrink-0 max-xl:order-last max-xl:mt-1 max-xl:basis-full max-xl:pl-10.5">
          <Pressable
            aria-expanded={isOpen}
            aria-controls={isOpen ? chips : undefined}
            aria-label={`${name}: ${tx(isOpen ? 'Kapat' : 'Yetkiler')}`}
            onClick={onOpen}
            className="touch press flex h-9 shrink-0 items-center gap-1 rounded-xl px-2.5 font-semibold text-accent-ink text-section hover:bg-accent-soft"
          >
            {tx(isOpen ? 'Kapat' : 'Yetkiler')}
            <ChevronDown
              aria-hidden
              className={`size-4 transition-transform duration-150 ${isOpen ? 'rotate-180' : ''}`}
            />
          </Pressable>
        </div>
        <IconButton
          icon={Trash2}
          label={tx('{name} kullanıcısını sil', { name })}
          tone="danger"
          size="sm"
          busy={isLeaving}
          disabled={isMe || (Boolean(pending) && !isLeaving)}
          onClick={() => onRemove(member)}
        />
      </div>
      {isOpen && (
        <PermissionChips
          id={chips}
          permissions={member.permissions ?? {}}
          pending={pending?.id === member.id ? pending.module : undefined}
          disabled={isMe || Boolean(pending)}
          onToggle={(module) => onToggle(member, module)}
        />
      )}
    </li>
  );
}
