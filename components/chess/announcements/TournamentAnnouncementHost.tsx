/*
 * Subscribes to the tournament announcements of the signed-in user and shows the latest one in a
 * modal. The service is imported lazily and handed three things: a test for keys already seen, a
 * wait until the screen is free, and `show`, which records a key before anything is displayed.
 */
import { useEffect, useState } from 'react';
import { isHeldBack } from '@/components/core/isFreeMoment';
import { useAuthUser } from '@/components/core/useAuth';
import { onDemand } from '@/components/ui/onDemand';
import { useRouter } from '@/router';
import { announcementKey, type TournamentAnnouncement } from '@/services/chess/tournamentAnnouncement';
import { untilLoaded } from '@/utils/keepTrying';
import { pause } from '@/utils/pause';
import { seenAnnouncements } from './seenAnnouncements';

const TournamentAnnouncementModal = onDemand(() => import('./TournamentAnnouncementModal'));

/** Milliseconds between two looks whether it may come. */
const LOOK = 250;

/** Tells a player of new rounds and ended tournaments, each once on a device. */
export function TournamentAnnouncementHost() {
  const uid = useAuthUser()?.uid;
  // The key remounts everything when the account changes, so the old subscription ends and no
  // announcement is carried over to the next user.
  return uid && <Announcements key={uid} uid={uid} />;
}

function Announcements({ uid }: { uid: string }) {
  const router = useRouter();
  const [announcement, setAnnouncement] = useState<TournamentAnnouncement | null>(null);

  useEffect(() => {
    const seen = seenAnnouncements(uid);
    // Cleanup may run before the import below has resolved. `close` is then still the empty
    // function, and this flag is what keeps a subscription from starting afterwards.
    let isOver = false;
    let close = () => {};
    const untilFree = async () => {
      await untilLoaded(TournamentAnnouncementModal.preload); // without its code it counts as not seen
      while (isHeldBack() && !isOver) await pause(LOOK);
    };
    const show = (arrived: TournamentAnnouncement) => {
      const key = announcementKey(arrived);
      // Unmounting also ends the wait in `untilFree`, so news can still arrive here and must be
      // dropped. The key is looked up again because another tab may have told it during the wait.
      if (isOver || seen.has(key)) return;
      seen.add(key);
      // A player already at the board of the new game is not interrupted, yet the round counts as
      // seen.
      const isAtBoard =
        arrived.kind === 'round' && router.current.match.pathname === `/chess/game/${arrived.gameId}`;
      if (!isAtBoard) setAnnouncement(arrived);
    };
    void untilLoaded(() => import('@/services/chess/watchAnnouncements')).then((service) => {
      if (isOver) return;
      close = service.subscribeTournamentAnnouncements(uid, seen.has, untilFree, show);
    });
    return () => {
      isOver = true;
      close();
    };
  }, [uid, router]);

  if (!announcement) return null;
  const forget = () => setAnnouncement(null);
  const open = (path: string) => {
    forget();
    router.push(path);
  };
  // The key gives an announcement that replaces another a fresh modal, and with it a full
  // countdown.
  return (
    <TournamentAnnouncementModal
      key={announcementKey(announcement)}
      announcement={announcement}
      myUid={uid}
      onClose={forget}
      onOpenGame={(id) => open(`/chess/game/${id}`)}
      onOpenTournament={(id) => open(`/chess/tournament/${id}`)}
    />
  );
}
