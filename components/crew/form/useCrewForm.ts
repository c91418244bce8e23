/*
 * Holds what is typed about a crew member and carries it through checks to storage. `save` runs
 * `isSound`, which may refuse or ask about papers, then either hands the values to `onKeep` or
 * goes through `store` to `edit` or `add`. `add` can stop at a found account, after which `link`
 * finishes the job or `reject` sends the user back to save again. The shown record is computed at
 * each render from the stored one and `typed`, never kept as a copy.
 */
import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { useAuthData } from '@/components/core/useAuth';
import { useForm } from '@/components/core/useForm';
import type { CrewFormProps } from '@/components/crew/crewWindows';
import { useIsOpen } from '@/components/ui/overlays/useIsOpen';
import { tx } from '@/i18n/tx';
import { CrewAdmission, KnownMember } from '@/services/crew/CrewAdmission';
import { checkShip } from '@/services/crew/crewDuties';
import type { MatchedAccount } from '@/services/crew/matchedAccount';
import { updateMember } from '@/services/crew/updateMember';
import { failureText } from '@/services/logging/failureText';
import { tellInBox } from '@/services/messageBox';
import { changedFields } from '@/utils/changedFields';
import { type CrewFields, EMPTY_CREW } from '@/utils/crew/crewRecord';
import { doubtfulPapers } from '@/utils/crew/doubtfulPapers';
import { contactFaults, dutyFaults } from './crewFaults';
import { typedOver, valuesOf } from './crewValues';

type Options = Pick<CrewFormProps, 'open' | 'member' | 'start' | 'onKeep' | 'onKnown' | 'onClose'> & {
  isInformed: boolean;
};
type Matched = { account?: MatchedAccount; isShown: boolean };

/** What is typed about one crew member, and the ways in which it is stored. */
export function useCrewForm({
  open,
  member,
  start = EMPTY_CREW,
  onKeep,
  onKnown,
  onClose,
  isInformed,
}: Options) {
  const isOpen = useIsOpen(open);
  const companyUid = useCompanyUid();
  const { userData } = useAuthData();
  const { showAlert } = useAlert();
  // One object has to last through all renders: `reject` tells it of an account, and the next
  // `save` searches with the same object.
  const [admission] = useState(
    () => new CrewAdmission({ companyUid, companyName: userData?.companyName ?? '' }),
  );
  // Only what was typed: what changes meanwhile in the record shows here, and stays.
  const [typed, setTyped] = useState<Partial<CrewFields>>({});
  const before = member ? valuesOf(member) : start;
  const crew = typedOver(before, typed);
  // Merging into the last state keeps both parts when two fields change before the next render.
  const form = useForm(crew, (part) => setTyped((last) => ({ ...last, ...part })));
  const [seenShip, setSeenShip] = useState(member?.vessel);
  const [isWarned, setWarned] = useState(false);
  const [matched, setMatched] = useState<Matched>({ isShown: false });
  const [isMatchRejected, setMatchRejected] = useState(false);

  const papers = crew.vessel ? doubtfulPapers(crew) : [];

  const askAboutPapers = async () => {
    if (papers.length === 0) return true;
    const issueLabels = papers.map(([label]) => tx(label)).join(', ');
    const answer = await showAlert({
      type: 'warning',
      title: tx('Belge Uyarısı'),
      message: tx('Şu belgeler eksik veya süresi geçmiş: {issueLabels}. Yine de kaydetmek istiyor musunuz?', {
        issueLabels,
      }),
      confirmText: tx('Yine de Kaydet'),
    });
    // Declining marks the dates in the form, agreeing clears the marks.
    setWarned(answer !== true);
    return answer === true;
  };

  const isSound = async () => {
    // A spreadsheet without the contract's length leaves it to the register.
    const months = crew.contractMonths || (onKeep ? EMPTY_CREW.contractMonths : '');
    // Both records get the same substitute for an empty contract length, so `wrongValues` does not
    // take it for something typed.
    const [first, ...others] = dutyFaults(
      { ...crew, contractMonths: months },
      { ...before, contractMonths: before.contractMonths || months },
      isInformed || member !== undefined,
    );
    // Worked out before the first refusal, so that contact faults are told together with the
    // others and not one save later.
    const contact = contactFaults(crew);
    if (first) {
      await form.refuse(first, ...others, ...contact);
      return false;
    }
    if (!(await askAboutPapers())) return false;
    const [wrong, ...rest] = contact;
    if (wrong) await form.refuse(wrong, ...rest);
    return !wrong;
  };

  /** The form stays as it is where it fails. */
  const store = (write: () => Promise<string | undefined>) =>
    form.run(async () => {
      try {
        const told = await write();
        if (told === undefined) return; // a question is open
        tellInBox(told);
        onClose();
      } catch (error) {
        if (!(error instanceof KnownMember)) {
          tellInBox(tx('Hata: {mesaj}', { mesaj: failureText(error) }));
          return;
        }
        // The answer may arrive after the form was closed; then neither the message nor `onKnown`
        // should follow.
        if (!isOpen()) return;
        setMatched((last) => ({ ...last, isShown: false }));
        tellInBox(error.message);
        onKnown?.(error.memberId);
      }
    });

  const edit = async (id: string) => {
    // Compares `typed`, not `crew`, so a colleague's change to another field is not written back.
    // A day that `typedOver` emptied is not lost on the way: with a ship set, `dutyFaults` demands
    // it, and the new day lands in `typed`.
    const change = changedFields(typed, before);
    await updateMember(id, (stored) => {
      if (change.vessel === undefined) return change;
      setSeenShip(stored.vessel); // whoever has read of a colleague's assignment and saves again means it
      // `seenShip` is still the value from the render that began this save; the ship just set
      // counts from the next one.
      checkShip(stored, seenShip);
      return change;
    });
    return tx('Personel güncellendi ✅');
  };

  const add = async () => {
    const account = await admission.findAccount(crew);
    if (!isOpen()) return undefined; // cancelled before anything was stored
    if (account) {
      setMatched({ account, isShown: true });
      return undefined;
    }
    const { failure, message } = await admission.addWithAccount(crew, isInformed);
    // The member exists by now, so this is returned as a message rather than thrown: `store` then
    // closes the form, and no second save adds the person again.
    if (failure !== undefined)
      return tx('Personel eklendi ancak Keldo hesabı oluşturulamadı: {message}', { message: failure });
    const { name } = crew;
    return message || tx('{name} için hesap oluşturuldu ve personel olarak eklendi.', { name });
  };

  const save = async () => {
    if (!(await isSound())) return;
    // Here nothing is stored: the caller receives the whole record, after the same checks.
    if (onKeep) {
      onKeep(crew);
      return onClose();
    }
    await store(() => (member ? edit(member.id) : add()));
  };

  // Called from the dialog, which is rendered only while `matched` has an account; hence the `!`
  // on it.
  const link = () =>
    store(async () => {
      const { account } = matched;
      await admission.link(crew, account!);
      setMatched({ account, isShown: false });
      return tx('{v1} personel olarak eklendi ✅', { v1: account!.name || crew.name });
    });

  // Only notes the answer. The form stays open with its values, and the user has to save again.
  const reject = () => {
    admission.reject(matched.account!);
    setMatched({ ...matched, isShown: false });
    setMatchRejected(true);
  };

  // `papers` is worked out at each render, so a mark goes as soon as its date is no longer
  // doubtful.
  return {
    crew,
    form,
    doubtful: isWarned ? papers.map(([, field]) => field) : [],
    matched,
    isMatchRejected,
    save,
    link,
    reject,
  };
}
