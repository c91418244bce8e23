/*
 * Runs the joining, leaving, starting, ending and cancelling of one tournament, and tells whether
 * the account is registered in it. Joining starts at once, while the other actions ask in a box
 * first. They all pass through `act`, which shares one busy state and turns a failure into a
 * message. A successful join or leave is remembered here and overrides the answer loaded before.
 */
import { useState } from 'react';
import { useBusy } from '@/components/core/useBusy';
import type { Profile } from '@/services/account/accountDocument';
import { useLoaded } from '@/services/backend/useLoaded';
import type { Tournament } from '@/services/chess/tournament';
import {
  cancelTournament,
  endTournamentNow,
  isParticipant,
  joinTournament,
  leaveTournament,
  startTournament,
} from '@/services/chess/tournamentService';
import { trackEvent } from '@/services/gamification/trackEvent';
import { failureText } from '@/services/logging/failureText';
import { askInBox, tellInBox } from '@/services/messageBox';
import { roundWarning } from '@/utils/chess/roundAdvice';
import { scoreText } from '@/utils/chess/scoreText';

/** What players and organisers do with a tournament, one thing at a time. */
export function useTournamentActions(id: string, account: Profile | null) {
  const uid = account?.uid;
  const { busy, run } = useBusy();
  const asked = useLoaded(uid ? `${id}/${uid}` : null, () => isParticipant(id, uid!));
  /** Whoever has joined or left meanwhile knows better. */
  const [changed, setRegistered] = useState<boolean>();
  // A `changed` of false counts too, since `??` passes over only null and undefined. A failed
  // question reads as not registered; an unanswered one stays undefined, so that "not known yet"
  // differs from "no".
  const isRegistered = changed ?? asked.value ?? (asked.status === 'failed' ? false : undefined);

  // A rejected step ends `action` right there: a refused join neither sets the flag nor announces
  // success, and only the failure message appears.
  const act = (failure: string, action: () => Promise<void>) =>
    run(async () => {
      try {
        await action();
      } catch (error) {
        tellInBox(failure, failureText(error, 'Bir hata oluştu.'));
      }
    });

  const join = () =>
    act('Katılamadın', async () => {
      await joinTournament(id);
      setRegistered(true);
      // Not awaited, so the message below doesn't wait for the event.
      if (uid) void trackEvent(uid, { type: 'tournament_join', metadata: { tournamentId: id } }, account);
      tellInBox('Kayıt Tamam ✅', 'Turnuvaya kaydoldun. Başlayınca bildirim alacaksın.');
    });

  const leave = ({ status }: Tournament) => {
    const question =
      status === 'running'
        ? 'Turnuva sürüyor — ayrılırsan açık oyunlarını hükmen kaybedersin.'
        : 'Kaydını silmek istediğine emin misin?';
    if (!askInBox('Turnuvadan Ayrıl', question)) return;
    act('Hata', async () => {
      await leaveTournament(id);
      setRegistered(false);
    });
  };

  const start = ({ participantCount, roundCount }: Tournament) => {
    const warning = roundWarning(participantCount, roundCount);
    const question = `${participantCount} katılımcıyla 1. tur eşleştirilecek.`;
    if (askInBox('Turnuvayı Başlat', question, ...(warning ? ['', `⚠\uFE0F ${warning}`] : [])))
      act('Başlatılamadı', () => startTournament(id));
  };

  const end = ({ standings: [leader] }: Tournament) => {
    const question = 'Devam eden maçlar iptal edilir ve puan tablosunun lideri şampiyon ilan edilir.';
    // An empty table has no first entry, so `leader` is undefined and the question goes without
    // this line.
    const lead = leader ? ['', `Şu anki lider: ${leader.name} (${scoreText(leader.score)} puan)`] : [];
    if (askInBox('Turnuvayı Bitir', question, ...lead)) act('Bitirilemedi', () => endTournamentNow(id));
  };

  const cancel = () => {
    if (askInBox('Turnuvayı İptal Et', 'Bu işlem geri alınamaz. Tüm katılımcılara bildirilecek.'))
      act('Hata', () => cancelTournament(id));
  };

  return { busy, isRegistered, join, leave, start, end, cancel };
}
