import { CircleCheck, Hourglass } from 'lucide-react';
import type { Tournament } from '@/services/chess/tournament';
import { MIN_TOURNAMENT_PARTICIPANTS } from '@/utils/chess/chessConstants';
import { readTime } from '@/utils/dates/readTime';

type RegistrationBannerProps = { tournament: Tournament; isOrganiser: boolean };

const LOOKS = {
  enough: { icon: CircleCheck, ground: 'bg-ok-soft', ink: 'text-ok' },
  waiting: { icon: Hourglass, ground: 'bg-warn-soft', ink: 'text-warn' },
};

function wordsOf(count: number, isOrganiser: boolean) {
  if (count < MIN_TOURNAMENT_PARTICIPANTS)
    return {
      title: `Katılımcı bekleniyor — ${MIN_TOURNAMENT_PARTICIPANTS - count} kişi daha gerekli`,
      text: `Turnuvanın başlaması için en az ${MIN_TOURNAMENT_PARTICIPANTS} katılımcı gerekiyor. Şu an ${count} kişi kayıtlı.`,
    };
  return isOrganiser
    ? {
        title: 'Başlatmaya hazır',
        text: `${count} kişi kaydoldu. Başlat'a bastığında 1. tur eşleşir ve herkese bildirim gider.`,
      }
    : {
        title: 'Turnuva başlamak üzere',
        text: 'Yeterli katılımcı toplandı. Organizatör başlattığında bildirim alacaksın.',
      };
}

function deadlineText({ registrationDeadline, autoStart }: Tournament) {
  const deadline = readTime(registrationDeadline);
  if (deadline === null) return '';
  const date = new Date(deadline).toLocaleString('tr-TR', {
    ...{ day: 'numeric', month: 'long', hour: '2-digit', minute: '2-digit' },
  });
  return autoStart
    ? ` Kayıtlar ${date}'de kapanıyor; yeterli katılımcı varsa turnuva otomatik başlar.`
    : ` Kayıtlar ${date}'de kapanıyor.`;
}

export function RegistrationBanner({ tournament, isOrganiser }: RegistrationBannerProps) {
  const count = tournament.participantCount ?? 0;
  const { title, text } = wordsOf(count, isOrganiser);
  const { icon: Sign, ground, ink } = LOOKS[count < MIN_TOURNAMENT_PARTICIPANTS ? 'waiting' : 'enough'];
  return (
    <section className={`flex gap-3.5 rounded-card p-4 ${ground}`}>
      <Sign aria-hidden className={`mt-0.5 size-5.5 shrink-0 ${ink}`} />
      <div className="min-w-0">
        <h2 className={`font-bold text-[15px]/5.5 ${ink}`}>{title}</h2>
        <p className="mt-1 text-sm/5.5">{text + deadlineText(tournament)}</p>
      </div>
    </section>
  );
}
