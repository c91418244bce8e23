import { Ban, BellOff, BellRing, Building2, ChevronLeft, EllipsisVertical, UserMinus } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import type { RoomLook } from '@/components/conversation/bubble/Stamp';
import { GroupedChatAvatar } from '@/components/messaging/inbox/GroupedChatAvatar';
import { Avatar } from '@/components/ui/Avatar';
import { IconButton } from '@/components/ui/IconButton';
import { useOnline } from '@/components/ui/lists/useOnline';
import { Menu } from '@/components/ui/overlays/Menu';
import type { MenuItem } from '@/components/ui/overlays/MenuPanel';
import { tx } from '@/i18n/tx';
import type { RoomHead } from './useRoomHead';

type RoomHeaderProps = {
  head: RoomHead;
  /** What is stored of the chat, and with it the other one's name, is still on its way. */
  isComing: boolean;
  look: RoomLook;
  isTyping: boolean;
  isMuted: boolean;
  isBlocked: boolean;
  onBack?: () => void;
  /** In place of muting and blocking. */
  menu?: readonly MenuItem[];
  onMute: () => void;
  onBlock: () => void;
  /** Of direct chats. */
  onUnfriend?: () => void;
};

/** Whom the room is with, and what can be done with the whole chat. */
export function RoomHeader({ head, isComing, look, isTyping, onBack, ...menu }: RoomHeaderProps) {
  const { title, subtitle, isSupport, other, isNameless } = head;
  // Picture and name wait together, while the subtitle and the menu are drawn at once.
  const isWaiting = useIsWaiting(isNameless, isComing);
  return (
    <header
      className={`relative z-10 flex shrink-0 items-center gap-3 border-line border-b bg-surface py-1 pr-2 ${look === 'inbox' ? 'min-h-16' : 'min-h-15'} ${onBack ? 'pl-1' : 'pl-5'}`}
    >
      {onBack && (
        <IconButton icon={ChevronLeft} label={tx('Geri')} round className="-mr-2" onClick={onBack} />
      )}
      {isWaiting ? (
        <span className="shimmer size-9.5 shrink-0 rounded-full" />
      ) : look === 'inbox' ? (
        <GroupedChatAvatar name={title} photoURL={other?.photoURL} isSupport={isSupport} size={38} />
      ) : isSupport ? (
        <span
          aria-hidden
          className="grid size-9.5 shrink-0 place-items-center rounded-full bg-blue-900 text-white"
        >
          <Building2 className="size-5" />
        </span>
      ) : (
        <Avatar name={title} photoURL={other?.photoURL} size={38} className="ring-1 ring-line" />
      )}
      <div className="min-w-0 flex-1">
        {isWaiting ? (
          <div aria-busy="true" className="shimmer my-0.5 h-4 max-w-40" />
        ) : (
          <h1 className="truncate font-bold text-[15px]/5">{title}</h1>
        )}
        <p
          className={`truncate text-[12.5px]/4.5 ${isTyping ? 'font-semibold text-emerald-700 dark:text-emerald-400' : 'text-ink-sub'}`}
        >
          {isTyping ? tx('yazıyor...') : subtitle}
        </p>
      </div>
      <HeaderMenu {...menu} />
    </header>
  );
}

/**
 * In milliseconds, counted from when the header is mounted.
 */
const PATIENCE = 4000;

/** A word that stands in for the name shows only when that does not come. */
function useIsWaiting(isNameless = false, isComing: boolean): boolean {
  const isOnline = useOnline();
  const [isLate, setLate] = useState(false);
  // Runs once for each mount, so a name that goes missing later gets no new wait. The cleanup
  // stops the timer if the header leaves before it fires.
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return isNameless && (!isLate || (isComing && isOnline));
}

/**
 * Whatever RoomHeader does not name in its destructuring lands in the menu's props, so a new prop
 * meant for the header alone has to be left out here as well.
 */
type HeaderMenuProps = Omit<RoomHeaderProps, 'head' | 'isComing' | 'look' | 'isTyping' | 'onBack'>;

function HeaderMenu({ menu, isMuted, isBlocked, onMute, onBlock, onUnfriend }: HeaderMenuProps) {
  const button = useRef<HTMLButtonElement>(null);
  const [isOpen, setOpen] = useState(false);
  // A given `menu` replaces muting and blocking even when it is an empty list, since `??` gives
  // way only to null and undefined. Unfriending is added after either set.
  const items = [
    ...(menu ?? [
      { label: tx(isMuted ? 'Sesi Aç' : 'Sessize Al'), icon: isMuted ? BellRing : BellOff, onSelect: onMute },
      { label: tx(isBlocked ? 'Engeli Kaldır' : 'Engelle'), icon: Ban, danger: true, onSelect: onBlock },
    ]),
    ...(onUnfriend
      ? [{ label: tx('Arkadaşlıktan Çıkar'), icon: UserMinus, danger: true, onSelect: onUnfriend }]
      : []),
  ];
  // An empty `menu` without `onUnfriend` leads here, and then the button is left out too. The
  // hooks have to stay above this return.
  if (items.length === 0) return null;
  const label = tx('Sohbet menüsü');
  return (
    <>
      <IconButton
        ref={button}
        icon={EllipsisVertical}
        label={label}
        aria-haspopup="menu"
        aria-expanded={isOpen}
        round
        onClick={() => setOpen(!isOpen)}
      />
      <Menu open={isOpen} onClose={() => setOpen(false)} anchor={button} label={label} items={items} />
    </>
  );
}
