/*
 * Shows a player's picture and name, with rank and company as smaller lines beneath. Either line
 * is left out when its value is null, missing or empty, so a caller can drop one by emptying it.
 * The viewer's own name is followed by "(sen)".
 */
import { Avatar } from '@/components/ui/Avatar';

type PlayerNameProps = {
  player: { name: string; photoURL: string | null; rank?: string | null; companyName?: string | null };
  isMe: boolean;
  /** Of the picture, in pixels. */
  size: number;
};

export const PlayerName = ({ player, isMe, size }: PlayerNameProps) => (
  <div className="flex min-w-0 flex-1 items-center gap-2">
    <Avatar name={player.name} photoURL={player.photoURL} size={size} className="cramped:hidden" />
    <div className="min-w-0">
      <p className="wrap-break-word line-clamp-2 font-semibold text-[15px]/5">
        {player.name}
        {isMe && ' (sen)'}
      </p>
      {player.rank && <p className="wrap-break-word text-balance text-caption text-ink-sub">{player.rank}</p>}
      {player.companyName && (
        <p className="wrap-break-word text-balance text-caption text-ink-sub">{player.companyName}</p>
      )}
    </div>
  </div>
);
