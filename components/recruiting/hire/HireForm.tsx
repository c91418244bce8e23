/*
 * Turns an applicant into a crew member, starting from a form filled in by hireOf. Saving checks
 * the fields with faultOf, then takes one of two paths: an applicant with a user id is added under
 * it, while for others an account that fits is looked for first. If one is found, nothing is
 * stored until the dialog is answered; if not, the member is added together with a new account.
 * Each storing path goes through store, which tells the outcome and closes the window on success,
 * and they share one CrewAdmission.
 */
import { useState } from 'react';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { useAuthData } from '@/components/core/useAuth';
import { type Fault, useForm } from '@/components/core/useForm';
import { CrewMemberModal } from '@/components/crew/form/CrewMemberModal';
import { contactTrouble, wrongValues } from '@/components/crew/form/crewFaults';
import { eachOpening } from '@/components/ui/overlays/eachOpening';
import { useIsOpen } from '@/components/ui/overlays/useIsOpen';
import { tx } from '@/i18n/tx';
import type { Application } from '@/services/applications/application';
import { hireMove, moveAsCompany } from '@/services/applications/companyMoves';
import { CrewAdmission, KnownMember } from '@/services/crew/CrewAdmission';
import type { MatchedAccount } from '@/services/crew/matchedAccount';
import { tellInBox } from '@/services/messageBox';
import type { CrewFields } from '@/utils/crew/crewRecord';
import type { ApplicantWindowProps } from '../applicants/applicantWindow';
import { tellOutcome } from '../tellOutcome';
import { hireOf } from './hireOf';
import { RegisteredUserDialog } from './RegisteredUserDialog';

/**
 * Gives the first trouble only, in a fixed order: missing name or rank, then wrong values, then
 * contact details. An empty name with a bad e-mail is thus reported as the missing name alone.
 * Undefined means that the form may be stored.
 */
function faultOf(crew: CrewFields, before: CrewFields): Fault<CrewFields> | undefined {
  const missing = (['name', 'rank'] as const).filter((name) => !crew[name]);
  if (missing.length > 0) return { box: tx('Ad Soyad ve Rütbe zorunludur.'), fields: missing };
  const [wrong] = wrongValues(crew, before);
  if (wrong) return { box: wrong.note, fields: wrong.fields };
  const contact = contactTrouble(crew);
  if (!contact) return undefined;
  const { isMissing, fields } = contact;
  return {
    box: isMissing
      ? tx('Telefon (+ ülke kodu ile) ve E-posta zorunludur.')
      : tx('Geçerli bir e-posta adresi giriniz.'),
    fields,
  };
}

/** Enters an applicant into the crew register. */
export default eachOpening(HireForm);

function HireForm({ open, onClose, applicant, account, post }: ApplicantWindowProps) {
  const isOpen = useIsOpen(open);
  const { application } = applicant;
  // Stays as the form began, because setCrew changes only the copy below. faultOf hands both to
  // wrongValues, which needs the starting values beside the typed ones.
  const [before] = useState(() => hireOf(applicant, post, account ?? applicant.account));
  const [crew, setCrew] = useState(before);
  const form = useForm(crew, (part) => setCrew((last) => ({ ...last, ...part })));
  const admission = useAdmission(application);
  // After an answer the account is kept with isShown false instead of being cleared, so the dialog
  // stays mounted with its text while it closes.
  const [matched, setMatched] = useState<{ account: MatchedAccount; isShown: boolean }>();

  // Expects add to resolve to the text to tell, or to undefined where nothing was stored. The
  // window closes only if tellOutcome gives a truthy result.
  const store = (add: () => Promise<string | undefined>) =>
    form.run(async () => {
      const isStored = await tellOutcome(() =>
        add().catch((error) => {
          // Only KnownMember is dealt with here, by a message and an undefined result. Other
          // errors go on to tellOutcome.
          if (!(error instanceof KnownMember)) throw error;
          // What was typed stays: a colleague's record may lack it.
          setMatched((last) => last && { ...last, isShown: false });
          tellInBox(error.message);
          return undefined;
        }),
      );
      if (isStored) onClose();
    });

  const addHiredToCrew = async () => {
    const fault = faultOf(crew, before);
    if (fault) return form.refuse(fault);
    await store(async () => {
      const told = tx('{name} personel olarak eklendi ✅', { name: crew.name });
      // With a user id the account is known already, so neither the search nor the dialog is
      // needed.
      const userUid = application.candidateUid;
      if (userUid) {
        await admission.add({ ...crew, userUid, source: 'keldo' });
        return told;
      }
      const found = await admission.findAccount(crew);
      if (!isOpen()) return undefined; // cancelled before anything was stored
      if (found) {
        setMatched({ account: found, isShown: true });
        return undefined;
      }
      // A failure here concerns the account alone: the member has been added. It is therefore
      // returned as text and not thrown, so that it counts as stored.
      const { failure, message } = await admission.addWithAccount(crew);
      return failure === undefined
        ? message || told
        : tx('Personel eklendi ancak Keldo hesabı oluşturulamadı: {message}', { message: failure });
    });
  };

  const confirmMatchedCrewUser = ({ account }: { account: MatchedAccount }) =>
    store(async () => {
      // The dialog is hidden only after the link has succeeded. If it fails for a reason other
      // than KnownMember, the dialog stays up and can be answered again.
      await admission.link(crew, account);
      setMatched({ account, isShown: false });
      return tx('{v1} personel olarak eklendi ✅', { v1: account.name || crew.name });
    });

  return (
    <>
      <CrewMemberModal open={open} onClose={onClose} form={form} onSave={addHiredToCrew} saving={form.busy} />
      {matched && (
        <RegisteredUserDialog
          open={matched.isShown}
          account={matched.account}
          busy={form.busy}
          onReject={() => setMatched({ ...matched, isShown: false })}
          onLink={() => void confirmMatchedCrewUser(matched)}
        />
      )}
    </>
  );
}

/** The record has the application's id, as when the seafarer joins: nobody stands in the register twice. */
function useAdmission(application: Application) {
  const companyUid = useCompanyUid();
  const { userData } = useAuthData();
  // Built once per mounted form, so findAccount and the addWithAccount or link that follows work
  // on the same instance. The company's uid and name are those of the first render.
  const [admission] = useState(
    () =>
      new CrewAdmission({ companyUid, companyName: userData?.companyName ?? '' }, application.id, (enter) =>
        moveAsCompany(application, [hireMove(enter)]),
      ),
  );
  return admission;
}
