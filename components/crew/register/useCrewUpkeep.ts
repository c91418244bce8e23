import { useEffect, useEffectEvent, useRef } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { tx } from '@/i18n/tx';
import { askServerTime } from '@/services/backend/serverTime';
import type { CrewMember } from '@/services/crew/crewMember';
import { lacksMainDates } from '@/utils/crew/missingCrewDates';
import { quietly } from '@/utils/quietly';
import { progressOfMember } from './crewEntry';

const DAY = 86_400_000;

/** Sends everybody on leave whose contract has ended: when the register opens, and whenever somebody comes or goes. */
export function useAutoLeave(crew: readonly CrewMember[]) {
  const { showAlert } = useAlert();
  const sendEndedOnLeave = useEffectEvent(async () => {
    const ended = crew.filter((member) => (progressOfMember(member).daysLeft ?? 1) <= 0);
    if (ended.length === 0) return;
    const { leaveAfterContract } = await import('@/services/crew/crewDuties');
    if (Math.abs((await askServerTime()) - Date.now()) > DAY) return; // the contracts would not have ended
    const moved: string[] = [];
    for (const { id, name = '' } of ended) {
      // Whoever could not be moved is tried again the next time.
      const vessel = await leaveAfterContract(id).catch(() => undefined);
      if (vessel) moved.push(`${name} (${vessel})`);
    }
    if (moved.length === 0) return;
    // Nothing else keeps where they were: one message for all, and no button that seems to undo it.
    void showAlert({
      type: 'warning',
      cancelText: null,
      title: tx('Kontrat Süresi Aşımı'),
      message: tx(
        'Belirttiğiniz göreve başlama tarihi ve kontrat süresine göre, "{name}" isimli personelin kontrat süresi dolmuş görünmektedir.\n\nBu nedenle personel sistem tarafından otomatik olarak \'İzinde\' (Gemi atanmamış) statüsüne alınmıştır. Eğer bu personel aktif olarak gemide ise lütfen göreve başlama tarihini veya kontrat süresini güncelleyiniz.',
        { name: moved.join(', ') },
      ),
    });
  });
  const { length } = crew;
  useEffect(() => {
    if (length > 0) sendEndedOnLeave().catch(quietly); // its code could not be fetched
  }, [length]);
}

/** Fills empty dates from the accounts of linked members, each account once per visit. */
export function useAccountDates(crew: readonly CrewMember[]) {
  const handled = useRef(new Set<string>());
  useEffect(() => {
    const fill = async () => {
      for (const member of crew) {
        const { id, userUid } = member;
        if (!userUid || handled.current.has(id)) continue;
        handled.current.add(id);
        if (!lacksMainDates(member)) continue;
        const { fillDatesFromAccount } = await import('@/services/crew/fillDatesFromAccount');
        const { isRefused } = await fillDatesFromAccount(id, userUid);
        if (isRefused) handled.current.delete(id);
      }
    };
    fill().catch(quietly); // its code could not be fetched
  }, [crew]);
}
