/*
 * Builds the sheet's row of buttons from the member's state: a vessel decides between taking off
 * and assigning, and isReliefDue adds the relief button. Most actions close the sheet and pass the
 * member to a callback of the parent, whereas the chat closes it by itself later.
 */
import { MessageCircle, Pencil, Plus, Trash2, Undo2, UserSearch } from 'lucide-react';
import type { CrewDetailProps } from '@/components/crew/crewWindows';
import { Button, type ButtonProps } from '@/components/ui/Button';
import { tx } from '@/i18n/tx';
import { useMemberChat } from './useMemberChat';

type DetailActionsProps = Omit<CrewDetailProps, 'open'> & { isReliefDue: boolean };

export function DetailActions({
  member,
  isReliefDue,
  onClose,
  onAssign,
  onEdit,
  onDelete,
  onRelief,
}: DetailActionsProps) {
  const chat = useMemberChat(member, onClose);
  // Closes the detail before the next window opens. The chat button doesn't use this, since its
  // sheet has to stay until the room is ready.
  const closeAnd = (open: () => void) => () => {
    onClose();
    open();
  };
  return (
    <div role="toolbar" aria-label={tx('İşlemler')} className="grid grid-cols-2 gap-2 md:flex md:flex-wrap">
      {member.vessel ? (
        <Action tone="danger" icon={Undo2} onClick={closeAnd(() => onAssign(member))}>
          {tx('Gemiden İndir')}
        </Action>
      ) : (
        <Action tone="accent" icon={Plus} onClick={closeAnd(() => onAssign(member))}>
          {tx('Gemiye Ata')}
        </Action>
      )}
      <Action icon={Pencil} onClick={closeAnd(() => onEdit(member))}>
        {tx('Düzenle')}
      </Action>
      <Action
        icon={MessageCircle}
        busy={chat.isConnecting}
        onClick={chat.open}
        className={member.userUid ? '' : 'text-ink-sub!'}
      >
        {chat.isConnecting ? tx('Bağlanıyor...') : tx("Keldo'dan Mesaj At")}
      </Action>
      {isReliefDue && (
        <Action tone="accent" icon={UserSearch} onClick={closeAnd(() => onRelief(member.rank ?? ''))}>
          {tx('Relyef Ata')}
        </Action>
      )}
      <Action
        tone="quiet"
        icon={Trash2}
        onClick={() => {
          // Here the order is reversed: the deletion is handed over first, then the sheet closes.
          onDelete(member);
          onClose();
        }}
        className="text-danger! md:ml-auto"
      >
        {tx('Personeli Sil')}
      </Action>
    </div>
  );
}

/**
 * The spread follows the defaults, so a caller's tone replaces "plain". On narrow screens a last
 * button in an odd place fills both columns: with relief there are five and the last one
 * stretches, without it four fill two rows.
 */
const Action = ({ className = '', ...button }: ButtonProps) => (
  <Button
    size="sm"
    tone="plain"
    {...button}
    className={`min-h-11 max-md:px-2 max-md:last:odd:col-span-2 md:min-h-9 ${className}`}
  />
);
