/*
 * Tells a player what a new round brings: a bye with its point, or a pairing with the reader on
 * the left and the opponent on the right. The standings serve only to find the reader's own name
 * and photo; the table itself is not drawn here.
 */
import { Crown, Swords } from 'lucide-react';
import { Avatar } from '@/components/ui/Avatar';
import type { RoundAnnouncement } from '@/services/chess/tournamentAnnouncement';
import { PulsingMark } from './PulsingMark';

const COLOURS = { w: 'Beyaz', b: 'Siyah' };

export function RoundNews({ news, myUid }: { news: RoundAnnouncement; myUid: string }) {
  const { isBye, opponent, myColor, standings } = news;
  // Leaves before the pairing is worked out: a bye has no opponent to show.
  if (isBye)
    return (
      <section className="grid justify-items-center gap-3">
        <PulsingMark icon={Crown} className="bg-emerald-500/18 text-emerald-400" />
        <p className="font-bold text-h3">Bu tur bye geçiyorsun</p>
        <p className="max-w-80 text-balance text-ink-sub text-sm">
          Maçsız +1 puan aldın. Sonraki turda eşleşeceksin.
        </p>
      </section>
    );
  // Undefined when the reader is not in the standings; the left side then falls back to "Sen" for
  // its avatar and has no photo.
  const me = standings.find(({ uid }) => uid === myUid);
  // Both colour labels come from this one flag, so the two sides can't show the same colour.
  const isWhite = myColor === 'w';
  return (
    <section>
      <div className="grid grid-cols-[minmax(0,1fr)_auto_minmax(0,1fr)] items-center gap-3">
        <Side
          name="Sen"
          initial={me?.name}
          photoURL={me?.photoURL}
          colour={COLOURS[isWhite ? 'w' : 'b']}
          ring="ring-blue-500"
        />
        <PulsingMark icon={Swords} size="md" className="bg-surface-hover text-ink" />
        <Side
          name={opponent?.name ?? 'Rakip'}
          photoURL={opponent?.photoURL}
          colour={COLOURS[isWhite ? 'b' : 'w']}
          ring="ring-neutral-600"
        />
      </div>
      <p className="mt-5 font-semibold text-body">{opponent?.name ?? 'Rakibin'} ile eşleştin</p>
      <p className="mt-1 text-ink-sub text-sm">Bol şans! ♟{'\uFE0F'}</p>
    </section>
  );
}

type SideProps = {
  name: string;
  /** Whose first letter stands in for a photo, when not `name`. */
  initial?: string;
  photoURL?: string | null;
  colour: string;
  ring: string;
};

/**
 * The default takes effect when `initial` is undefined, which is why the opponent's side can leave
 * it out.
 */
const Side = ({ name, initial = name, photoURL, colour, ring }: SideProps) => (
  <div className="grid min-w-0 justify-items-center gap-1">
    <Avatar name={initial} photoURL={photoURL} size={72} className={`mb-2 ring-4 ${ring}`} />
    <p className="line-clamp-2 max-w-full break-words font-bold text-[15px]/5">{name}</p>
    <p className="text-[13px]/4.5 text-ink-sub">{colour}</p>
  </div>
);
