/*
 * Lists the players who can be challenged: the matches of a search, or the people aboard while the
 * text is too short for one. Both sources are brought into the same shape for `LoadState`, so
 * loading, failure and emptiness are handled alike. Each row also gets its friendship state from
 * one shared `useFriendships`, while the selection belongs to the parent.
 */
import { ListSkeleton } from '@/components/ui/ListSkeleton';
import { LoadState } from '@/components/ui/lists/LoadState';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { tx } from '@/i18n/tx';
import type { ChessOpponent } from '@/services/chess/tournament';
import { OpponentRow } from './OpponentRow';
import { useFriendships } from './useFriendships';
import { useOpponentSearch } from './useOpponentSearch';
import { useShipmates } from './useShipmates';

type OpponentListProps = {
  uid: string | null;
  /** What is searched for; too short a text shows the crew of the own ship. */
  text: string;
  selectedUid: string | undefined;
  /**
   * Null when the selected player is pressed once more, which takes the selection back.
   */
  onSelect: (player: ChessOpponent | null) => void;
};

/**
 * A search decides first, whether or not the user is aboard; only without one does the ship
 * matter.
 */
const emptyText = (isSearch: boolean, isAboard: boolean) =>
  isSearch
    ? tx('Bu isimde oyuncu bulunamadı. Farklı bir yazım dene.')
    : isAboard
      ? tx('Gemide uygulamayı kullanan başka personel bulunamadı. Yukarıdan isimle arayabilirsin.')
      : tx('Yukarıdaki arama kutusundan Keldo’da bir oyuncu bul ve meydan oku.');

export function OpponentList({ uid, text, selectedUid, onSelect }: OpponentListProps) {
  // Null means no search, which differs from a search with an empty answer. The heading, the list
  // and the empty text all hang on this.
  const search = useOpponentSearch(text, uid);
  const aboard = useShipmates(uid);
  // May still be missing while the status is 'ready'. The status is then passed on as 'loading',
  // or the empty text would show before there is an answer.
  const { value: shipmates } = aboard;
  const { friendshipWith, askFriend } = useFriendships(uid);
  // An empty search answer is still an array, so `??` keeps it and does not fall back to the
  // shipmates.
  const players = search?.items ?? shipmates?.players ?? [];
  return (
    <section className="mt-5">
      {!search && (
        <SectionHeader
          size="sm"
          title={tx(shipmates?.isFallback ? 'ÇEVRİMDIŞI — DAHA ÖNCE OYNAYANLAR' : 'GEMİ ARKADAŞLARIN')}
        />
      )}
      <LoadState
        list={
          search ?? {
            ...aboard,
            items: players,
            status: !shipmates && aboard.status === 'ready' ? 'loading' : aboard.status,
          }
        }
        skeleton={<ListSkeleton rows={4} />}
        empty={
          <p
            role="status"
            className="text-balance rounded-card border border-line-strong border-dashed px-6 py-9 text-center text-ink-sub text-row"
          >
            {emptyText(search !== null, shipmates?.isAboard ?? false)}
          </p>
        }
      >
        <ul className="-mx-3 space-y-1">
          {players.map((player) => (
            <OpponentRow
              key={player.uid}
              player={player}
              selected={player.uid === selectedUid}
              onPress={() => onSelect(player.uid === selectedUid ? null : player)}
              friendship={friendshipWith(player.uid)}
              onAskFriend={() => askFriend(player.uid)}
            />
          ))}
        </ul>
      </LoadState>
    </section>
  );
}
