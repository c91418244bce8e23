/*
 * Brings together two lists with separate sources: the requests from useFriendRequests and the
 * friends from a live source. Both sets of actions are held here, once for the whole screen, and
 * the cards only learn whether they are the one concerned. Requests stand outside the LoadState,
 * so they can be answered while the friends are still loading or have failed to load.
 */
import { UserPlus } from 'lucide-react';
import type { ReactNode } from 'react';
import { useAuthUser, useOwner } from '@/components/core/useAuth';
import { useChatActor } from '@/components/messaging/useChatActor';
import { Button } from '@/components/ui/Button';
import { ListSkeleton } from '@/components/ui/ListSkeleton';
import { LoadState } from '@/components/ui/lists/LoadState';
import { Page } from '@/components/ui/Page';
import { useHead } from '@/router';
import { useLive } from '@/services/backend/useLive';
import { friendsSource } from '@/services/friends/friendSources';
import { inboxAddress } from '@/services/messaging/roomAddress';
import { FriendCard } from './FriendCard';
import { FriendRequestList } from './FriendRequestList';
import { useFriendActions } from './useFriendActions';
import { useFriendRequests } from './useFriendRequests';

/** Requests first, they wait for an answer; then the friends, one press away from a chat. */
export function FriendsScreen() {
  // Null until a user is known, as the code below has to render without one too.
  const uid = useAuthUser()?.uid ?? null;
  const me = useChatActor();
  const friends = useLive(friendsSource, useOwner());
  const asked = useFriendRequests(uid);
  const { requests } = asked;
  // One instance for all cards: opening and leaving each hold at most one uid, and each card
  // compares it with its own friend's. They are separate, so one friend's chat can open while
  // another is being removed.
  const { open, opening, remove, leaving } = useFriendActions(me);
  useHead({ title: 'Arkadaşlar - Keldo' });
  // Both headings appear only when there are requests; a lone list of friends needs none below the
  // page title. With requests on show, an empty list of friends gets just a short line instead of
  // the large invitation, which would draw the eye away from them.
  return (
    <Page title="Arkadaşlar" back={inboxAddress(me?.side)} width="text">
      <div lang="tr">
        {requests.length > 0 && (
          <>
            <Heading>GELEN İSTEKLER ({requests.length})</Heading>
            <FriendRequestList {...asked} otherwise="Denizci" avatarSize={44} />
            <Heading>ARKADAŞLARIM</Heading>
          </>
        )}
        <LoadState
          list={friends}
          failure="Arkadaşların yüklenemedi."
          skeleton={<ListSkeleton />}
          empty={
            requests.length > 0 ? <p className="text-ink-sub text-sm">Henüz arkadaşın yok.</p> : <NoFriends />
          }
        >
          <ul className="space-y-2.5">
            {friends.items.map((friend) => (
              <FriendCard
                key={friend.uid}
                friend={friend}
                isOpening={opening === friend.uid}
                isLeaving={leaving === friend.uid}
                onOpen={() => open(friend)}
                onRemove={() => remove(friend)}
              />
            ))}
          </ul>
        </LoadState>
      </div>
    </Page>
  );
}

/**
 * The margin above sets a section apart from the one before it and falls away for the first, which
 * already stands at the top.
 */
const Heading = ({ children }: { children: ReactNode }) => (
  <h2 className="mt-8 mb-3 font-bold text-[11px]/4 text-ink-sub tracking-[.08em] first:mt-0">{children}</h2>
);

/**
 * Shown when there are neither friends nor requests. It leads to the chess challenge page, from
 * which its text says a request can be sent.
 */
const NoFriends = () => (
  <section className="flex flex-col items-center rounded-3xl border-2 border-line-strong border-dashed px-6 py-12 text-center">
    <span className="grid size-20 place-items-center rounded-full bg-blue-50 text-blue-600 dark:bg-blue-500/12 dark:text-blue-400">
      <UserPlus aria-hidden className="size-9" strokeWidth={1.5} />
    </span>
    <h2 className="mt-5 text-h3">Henüz arkadaşın yok.</h2>
    <p className="mt-2 max-w-76 text-balance text-ink-sub text-sm">
      Satranç → “Meydan Oku” ekranından bir oyuncuya arkadaşlık isteği gönderebilirsin.
    </p>
    <Button className="mt-6" href="/chess/new-challenge">
      Oyuncu Bul
    </Button>
  </section>
);
