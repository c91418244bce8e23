import { useEffect, useEffectEvent, useRef } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { tx } from '@/i18n/tx';
import { askServerTime } from '@/services/backend/serverTime';
import type { CrewMember } from '@/services/crew/crewMember';
import { lacksMainDates } from '@/utils/crew/missingCrewDates';
import { quietly } from '@/utils/quietly';
import { progressOfMember } from './crewEntry';

const DAY = 86_400_000;

/**
 * Sends everybody on leave whose contract has ended: when the register opens, and whenever somebody comes or goes. An
 * import brings many people one by one, and is waited for.
 */
export function useAutoLeave(crew: readonly CrewMember[], isImporting: boolean) {
  const { showAlert } = useAlert();
  /** Nothing else keeps where they were: a message that another one has replaced is told again with the next. */
  const untold = useRef<string[]>([]);
  const sendEndedOnLeave = useEffectEvent(async () => {
    const ended = crew.filter((member) => (progressOfMember(member).daysLeft ?? 1) <= 0);
    if (ended.length === 0) return;
    const { leaveAfterContract } = await import('@/services/crew/crewDuties');
    if (Math.abs((await askServerTime()) - Date.now()) > DAY) return; // the contracts would not have ended
    let isTold = true;
    for (const { id, name = '' } of ended) {
      // Whoever could not be moved is tried again the next time.
      const vessel = await leaveAfterContract(id).catch(() => undefined);
      if (!vessel) continue;
      untold.current.push(`${name} (${vessel})`);
      isTold = false;
    }
    if (isTold) return;
    const names = [...untold.current];
    const answer = await showAlert({
      type: 'warning',
      cancelText: null, // nothing is undone
      title: tx('Kontrat Süresi Aşımı'),
      message: tx(
        'Belirttiğiniz göreve başlama tarihi ve kontrat süresine göre, "{name}" isimli personelin kontrat süresi dolmuş görünmektedir.\n\nBu nedenle personel sistem tarafından otomatik olarak \'İzinde\' (Gemi atanmamış) statüsüne alınmıştır. Eğer bu personel aktif olarak gemide ise lütfen göreve başlama tarihini veya kontrat süresini güncelleyiniz.',
        { name: names.join(', ') },
      ),
    });
    if (answer !== undefined) untold.current = untold.current.filter((name) => !names.includes(name));
  });
  const { length } = crew;
  useEffect(() => {
    if (length > 0 && !isImporting) sendEndedOnLeave().catch(quietly); // its code could not be fetched
  }, [length, isImporting]);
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
