/*
 * Draws the greeting with the name, and beside it four round controls: colour scheme, messages,
 * notifications and profile. Only the colour scheme is handled here; counts, link targets and the
 * opening of the notifications come from the caller. Controls that show just an icon or a picture
 * carry their meaning in a spoken label, to which the counts are added.
 */
import { Bell, MessageCircle, Moon, Sun } from 'lucide-react';
import { memo, type ReactNode } from 'react';
import { Avatar } from '@/components/ui/Avatar';
import { Count } from '@/components/ui/Count';
import { Pressable, type PressableProps } from '@/components/ui/Pressable';
import { useDarkMode } from '@/components/ui/theme/useDarkMode';

type DashboardHeaderProps = {
  /**
   * Without a comma, which the header adds itself.
   */
  greeting: string;
  /**
   * Cut off when the line is too short for it; the avatar gets it as well.
   */
  displayName: string;
  photoURL?: string | null;
  /** Chats with something new. */
  unreadMessageCount: number;
  /** Notifications. */
  unreadCount: number;
  /**
   * Link targets, chosen by the caller: the home passes the login page here as long as there is no
   * account data.
   */
  chats: string;
  profile: string;
  /**
   * Has to stay the same function between renders, since `memo` compares props by identity and a
   * new one would draw the header again.
   */
  onOpenNotifications: () => void;
};

/** Who is greeted, and the way to what concerns the whole account. */
export const DashboardHeader = memo(function DashboardHeader(props: DashboardHeaderProps) {
  // A count of 0 leaves the label as the bare word, while 3 unread chats give `Mesajlar, 3
  // okunmamış sohbet`. The bell hands no value to its `Count`, so the number of new notifications
  // stands in the label alone.
  const { greeting, displayName, photoURL, unreadMessageCount, unreadCount } = props;
  // The label and the icon name the mode that a press leads to: in dark mode the sun, in light
  // mode the moon.
  const [isDarkMode, toggleColorScheme] = useDarkMode();
  return (
    <header className="flex items-center gap-3 cramped:flex-wrap">
      <div className="min-w-0 flex-1 cramped:basis-full">
        <p data-fleeting className="text-ink-sub text-sm lg:text-body">
          {greeting},
        </p>
        <h1 className="truncate font-extrabold text-h3 max-sm:text-[20px] max-sm:tracking-[-.5px] lg:text-h1 lg:leading-11">
          {displayName}
        </h1>
      </div>
      <div className="flex shrink-0 items-center gap-1.5 [--ground:var(--sky)] lg:gap-2">
        <RoundButton
          aria-label={isDarkMode ? 'Açık görünüme geç' : 'Koyu görünüme geç'}
          onClick={toggleColorScheme}
        >
          <Swapped isShown={isDarkMode}>
            <Sun />
          </Swapped>
          <Swapped isShown={!isDarkMode}>
            <Moon />
          </Swapped>
        </RoundButton>
        <RoundButton
          aria-label={`Mesajlar${unreadMessageCount ? `, ${unreadMessageCount} okunmamış sohbet` : ''}`}
          href={props.chats}
        >
          <MessageCircle />
          <Count value={unreadMessageCount} className="absolute -top-1.5 -right-1.5" />
        </RoundButton>
        <RoundButton
          aria-label={`Bildirimler${unreadCount ? `, ${unreadCount} yeni` : ''}`}
          aria-haspopup="dialog"
          onClick={props.onOpenNotifications}
        >
          <Bell />
          {unreadCount > 0 && <Count className="absolute top-2 right-2.5" />}
        </RoundButton>
        <Pressable
          aria-label="Profilim"
          href={props.profile}
          className="press ml-0.5 grid size-11 shrink-0 place-items-center rounded-full border-2 border-blue-600"
        >
          <Avatar name={displayName} photoURL={photoURL} size={36} />
        </Pressable>
      </div>
    </header>
  );
});

/**
 * The props are spread after `className`, so a caller's own class would replace this look instead
 * of adding to it.
 */
const RoundButton = (props: PressableProps) => (
  <Pressable
    className="touch press grid size-10 shrink-0 place-items-center rounded-full bg-white/70 text-ink-sub hover:text-ink dark:bg-white/10 [&>svg]:size-5"
    {...props}
  />
);

/** Two icons in one place, of which one zooms out while the other zooms in. */
const Swapped = ({ isShown, children }: { isShown: boolean; children: ReactNode }) => (
  <span
    aria-hidden
    className={`col-start-1 row-start-1 transition-[scale,opacity] duration-180 [&>svg]:size-5 ${isShown ? '' : 'scale-0 opacity-0'}`}
  >
    {children}
  </span>
);
