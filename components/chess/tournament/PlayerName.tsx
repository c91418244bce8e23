import { Avatar } from '@/components/ui/Avatar';

type PlayerNameProps = {
  player: { name: string; photoURL: string | null };
  isMe: boolean;
  /** Under the name; none when empty. */
  detail: string;
  /** Of the picture, in pixels. */
  size: number;
};

export const PlayerName = ({ player: { name, photoURL }, isMe, detail, size }: PlayerNameProps) => (
  <div className="flex min-w-0 flex-1 items-center gap-2.5">
    <Avatar name={name} photoURL={photoURL} size={size} className="cramped:hidden" />
    <div className="min-w-0">
      <p className="wrap-break-word line-clamp-2 font-semibold text-[15px]/5">
        {name}
        {isMe && ' (sen)'}
      </p>
      {detail && <p className="wrap-break-word line-clamp-2 text-caption text-ink-sub">{detail}</p>}
    </div>
  </div>
);
