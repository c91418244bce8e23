import { useEffect, useState } from 'react';
import { isExamOpen } from '@/components/core/isFreeMoment';
import { useTour } from '@/components/core/tour/useTour';
import { useAuthUser } from '@/components/core/useAuth';
import { onDemand } from '@/components/ui/onDemand';
import { useRouter } from '@/router';
import { announcementKey, type TournamentAnnouncement } from '@/services/chess/tournamentAnnouncement';
import { untilLoaded } from '@/utils/keepTrying';
import { seenAnnouncements } from './seenAnnouncements';

const TournamentAnnouncementModal = onDemand(() => import('./TournamentAnnouncementModal'));

/** Milliseconds between two looks whether an exam has ended. */
const LOOK = 250;

/** Tells a player of new rounds and ended tournaments, each once on a device. */
export function TournamentAnnouncementHost() {
  const uid = useAuthUser()?.uid;
  return uid && <Announcements key={uid} uid={uid} />;
}

function Announcements({ uid }: { uid: string }) {
  const router = useRouter();
  const { active: isTouring } = useTour();
  const [announcement, setAnnouncement] = useState<TournamentAnnouncement | null>(null);

  useEffect(() => {
    const seen = seenAnnouncements(uid);
    let isOver = false;
    let close = () => {};
    const show = async (arrived: TournamentAnnouncement) => {
      while (isExamOpen() && !isOver) await new Promise((resolve) => setTimeout(resolve, LOOK));
      const key = announcementKey(arrived);
      if (isOver || seen.has(key)) return;
      seen.add(key);
      setAnnouncement(arrived);
    };
    void untilLoaded(() => import('@/services/chess/watchAnnouncements')).then((service) => {
      if (isOver) return;
      close = service.subscribeTournamentAnnouncements(uid, seen.has, (arrived) =>
        // Without its code it counts as not seen, and comes with the next notice.
        TournamentAnnouncementModal.preload().then(
          () => show(arrived),
          () => {},
        ),
      );
    });
    return () => {
      isOver = true;
      close();
    };
  }, [uid]);

  if (!announcement || isTouring) return null;
  const forget = () => setAnnouncement(null);
  const open = (path: string) => {
    forget();
    router.push(path);
  };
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
