/*
 * Keeps the duty being filled in for one member and carries out its two endings, going aboard a
 * ship or going on leave. What is shown is the proposal from his record with the typed values laid
 * over it, and that same merged duty is checked and saved. An assignment passes through room on
 * the ship, required fields, valid values and doubtful papers before it reaches the write, and a
 * stop at any of these leaves the record untouched. Both actions run through the caller's `run`.
 */
import { useState } from 'react';
import { useCompanyCrew } from '@/components/core/CompanyDataProvider';
import type { Run } from '@/components/core/useBusy';
import { useForm } from '@/components/core/useForm';
import { wrongValues } from '@/components/crew/form/crewFaults';
import { useSavingCode } from '@/components/ui/onDemand';
import { tx } from '@/i18n/tx';
import type { CrewMember } from '@/services/crew/crewMember';
import { failureText } from '@/services/logging/failureText';
import { askInBox, tellInBox } from '@/services/messageBox';
import { changedFields } from '@/utils/changedFields';
import type { CrewExpiryField } from '@/utils/crew/crewRecord';
import { doubtfulPapers } from '@/utils/crew/doubtfulPapers';
import { type DutyFields, dutyOf, proposedDuty } from './proposedDuty';
import { fullPost } from './rankLimit';

const tellFailure = (error: unknown) => tellInBox(tx('Hata: {mesaj}', { mesaj: failureText(error) }));

/** Whether the ship takes one more of this rank, and who makes room for him. */
function askForRoom(member: CrewMember, shipName: string, crew: readonly CrewMember[]) {
  // Null means there is room, or that the member has no rank to count, and then nothing is asked.
  const post = fullPost(member, shipName, crew);
  if (!post) return { isAgreed: true };
  const { limit, holders } = post;
  const message = tx(
    '{shipName} gemisinde şu an {existingCrewSayisi} adet {rank} var. (Limit: {limit}). Devam etmek için birini çıkarmalısınız.',
    { shipName, existingCrewSayisi: holders.length, rank: tx(member.rank!), limit },
  );
  // Only the first holder is offered for relief. He exists because a post counts as full only with
  // at least `limit` holders, and the limit is 1 or more.
  const [holder] = holders;
  const question = tx('{message}\n\n{name} isimli personeli gemiden indirip yerine atamak ister misiniz?', {
    message,
    name: holder!.name ?? '',
  });
  // The id is returned even when the answer is no, so a caller has to look at `isAgreed` first.
  return { isAgreed: askInBox(question), relievedId: holder!.id };
}

/**
 * A module is loaded once however often it is imported, so calling this again on saving reuses
 * what is already there.
 */
const loadDuties = () => import('@/services/crew/crewDuties');

/** The duty that is being filled in, and the two ways out of it. Everything is asked before anything is written. */
export function useAssignment(member: CrewMember, run: Run, onDone: () => void) {
  const { items: crew } = useCompanyCrew();
  // Only what was typed: what a colleague changes meanwhile shows here, and stays.
  const [typed, setTyped] = useState<Partial<DutyFields>>({});
  const [doubtful, setDoubtful] = useState<readonly CrewExpiryField[]>([]);
  const proposed = proposedDuty(member);
  // `typed` comes last so that it wins, even when empty: clearing a proposed '6' leaves '' and not
  // the proposal, and the length then counts as missing.
  const duty = { ...proposed, ...typed };
  const { form, field, refuse } = useForm(duty, (part) => setTyped({ ...typed, ...part }));

  useSavingCode(loadDuties);

  // True means go on, because no paper is doubtful or the user wants to assign anyway. A refusal
  // marks the papers in the form and ends the assignment without a further message.
  const askAboutPapers = () => {
    const papers = doubtfulPapers(duty);
    if (papers.length === 0) return true;
    const issueLabels = papers.map(([label]) => tx(label)).join(', ');
    const question = tx(
      'Şu belgeler eksik veya süresi geçmiş: {issueLabels}. Yine de atamak istiyor musunuz?',
      { issueLabels },
    );
    if (askInBox(question)) return true;
    setDoubtful(papers.map(([, name]) => name));
    return false;
  };

  const assign = async (vessel: string) => {
    // Agreeing here relieves nobody yet; the id is only carried along to the write at the end, so
    // a later stop leaves the holder aboard.
    const { isAgreed, relievedId } = askForRoom(member, vessel, crew);
    if (!isAgreed) return;
    // Catches the day that the proposal leaves empty after an ended contract.
    const missing = (['joinDate', 'contractMonths'] as const).filter((name) => !duty[name]);
    if (missing.length > 0) {
      const box = tx('Atama için Katılış Tarihi ve Kontrat Süresi zorunludur.');
      return refuse({ box, fields: missing });
    }
    const [wrong] = wrongValues(duty, proposed);
    if (wrong) return refuse({ box: wrong.note, fields: wrong.fields });
    if (!askAboutPapers()) return;
    try {
      const { assignToShip } = await loadDuties();
      // Compared with the record and not with the proposal, so proposed values that nobody touched
      // are saved too: with no length on record, '6' differs from '' and is a change.
      const change = { ...changedFields(duty, dutyOf(member)), vessel };
      await assignToShip(member.id, member.vessel, change, relievedId);
    } catch (error) {
      // Returning here skips `onDone`, so the form stays open with what was typed.
      return tellFailure(error);
    }
    tellInBox(tx('Atama başarılı.'));
    onDone();
  };

  const leave = async () => {
    try {
      const { sendOnLeave } = await loadDuties();
      await sendOnLeave(member.id, member.vessel);
      tellInBox(tx('{name} izne çıkarıldı.', { name: member.name ?? '' }));
    } catch (error) {
      tellFailure(error);
    }
    onDone();
  };

  return {
    form,
    field,
    doubtful,
    // Wrapped as a whole, so that the checks and questions also fall within the busy time, not
    // just the write.
    assign: (vessel: string) => run(() => assign(vessel)),
    leave: () => run(leave),
  };
}
