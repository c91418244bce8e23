/*
 * Draws the invitation button in its two states; once invited, it swaps icon, wording and colours
 * and ignores clicks.
 */
import { Check, Send } from 'lucide-react';
import { Button, type ButtonProps } from '@/components/ui/Button';
import { tx } from '@/i18n/tx';

type InviteButtonProps = Pick<ButtonProps, 'tone' | 'size' | 'className' | 'onClick'> & {
  isInvited: boolean;
};

/**
 * Marked important, and so stronger than any plain utility class for the same property.
 */
const SENT = 'cursor-default! bg-ok-soft! text-ok! hover:bg-ok-soft!';

/** Keeps its place, its size and the keyboard's focus once the invitation has gone. */
export const InviteButton = ({ isInvited, className = '', onClick, ...look }: InviteButtonProps) => (
  <Button
    {...look}
    icon={isInvited ? Check : Send}
    aria-disabled={isInvited || undefined}
    onClick={isInvited ? undefined : onClick}
    className={`${className} ${isInvited ? SENT : ''}`}
  >
    {isInvited ? tx('Davet gönderildi') : tx('Görüşmeye davet et')}
  </Button>
);
