/*
 * Tells how a tournament's registration stands, or that the tournament was cancelled. wordsOf
 * chooses look, title and text from the number of participants and the viewer's part, and
 * RegistrationBanner adds a sentence about the deadline. Both exported banners end in Banner,
 * which finds icon and colours in LOOKS.
 */
import { CircleCheck, CircleX, Hourglass } from 'lucide-react';
import type { Tournament } from '@/services/chess/tournament';
import { MIN_TOURNAMENT_PARTICIPANTS } from '@/utils/chess/chessConstants';
import { readTime } from '@/utils/dates/readTime';
import { useIsRegistrationOver } from './useIsRegistrationOver';

type RegistrationBannerProps = { tournament: Tournament; isOrganiser: boolean };

const LOOKS = {
  enough: { icon: CircleCheck, ground: 'bg-ok-soft', ink: 'text-ok' },
  cancelled: { icon: CircleX, ground: 'bg-danger-soft', ink: 'text-danger' },
  waiting: { icon: Hourglass, ground: 'bg-warn-soft', ink: 'text-warn' },
};

/**
 * look is bound to the keys of LOOKS, so a new look has to be added there before it can be named.
 */
type Words = { look: keyof typeof LOOKS; title: string; text: string };

/**
 * A shortage comes first and reads the same for everybody. Were the minimum 4, a count of 3 would
 * ask for 1 more, while 4 would already give the texts that differ between organiser and player.
 */
function wordsOf(count: number, isOrganiser: boolean): Words {
  if (count < MIN_TOURNAMENT_PARTICIPANTS)
    return {
      look: 'waiting',
      title: `Katılımcı bekleniyor — ${MIN_TOURNAMENT_PARTICIPANTS - count} kişi daha gerekli`,
      text: `Turnuvanın başlaması için en az ${MIN_TOURNAMENT_PARTICIPANTS} katılımcı gerekiyor. Şu an ${count} kişi kayıtlı.`,
    };
  return isOrganiser
    ? {
        look: 'enough',
        title: 'Başlatmaya hazır',
        text: `${count} kişi kaydoldu. Başlat'a bastığında 1. tur eşleşir ve herkese bildirim gider.`,
      }
    : {
        look: 'enough',
        title: 'Turnuva başlamak üzere',
        text: 'Yeterli katılımcı toplandı. Organizatör başlattığında bildirim alacaksın.',
      };
}

/** The tournament's page is Turkish for everybody. */
const DEADLINE = new Intl.DateTimeFormat('tr-TR', {
  ...{ day: 'numeric', month: 'long', hour: '2-digit', minute: '2-digit' },
});

/**
 * Each sentence begins with a space because it is joined straight onto the banner's text. A
 * deadline that reads as null adds nothing.
 */
function deadlineText({ registrationDeadline, autoStart }: Tournament) {
  const deadline = readTime(registrationDeadline);
  if (deadline === null) return '';
  const date = DEADLINE.format(deadline);
  return autoStart
    ? ` Kayıtlar ${date} tarihinde kapanıyor; yeterli katılımcı varsa turnuva otomatik başlar.`
    : ` Kayıtlar ${date} tarihinde kapanıyor.`;
}

/**
 * Once registration is over, the closing sentence takes the deadline's place, so the two are never
 * shown together. A tournament without a participantCount counts as having 0 and so as waiting.
 */
export function RegistrationBanner({ tournament, isOrganiser }: RegistrationBannerProps) {
  const isOver = useIsRegistrationOver(tournament);
  const { look, title, text } = wordsOf(tournament.participantCount ?? 0, isOrganiser);
  return (
    <Banner
      look={look}
      title={title}
      text={text + (isOver ? ' Kayıtlar kapandı.' : deadlineText(tournament))}
    />
  );
}

/**
 * Takes the tournament's fields as its own props, so a tournament is spread into it and not passed
 * as one prop.
 */
export const CancelledBanner = ({ finishNote }: Tournament) => (
  <Banner
    look="cancelled"
    title="Turnuva iptal edildi"
    text={finishNote || 'Düzenleyen şirket turnuvayı iptal etti.'}
  />
);

function Banner({ look, title, text }: Words) {
  // The icon gets a capitalised name because JSX takes a lower-case tag for an HTML element.
  const { icon: Sign, ground, ink } = LOOKS[look];
  return (
    <section className={`flex gap-3.5 rounded-card p-4 ${ground}`}>
      <Sign aria-hidden className={`mt-0.5 size-5.5 shrink-0 ${ink}`} />
      <div className="min-w-0">
        <h2 className={`font-bold text-[15px]/5.5 ${ink}`}>{title}</h2>
        <p className="mt-1 text-sm/5.5">{text}</p>
      </div>
    </section>
  );
}
