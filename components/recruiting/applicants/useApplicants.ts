import { useEffect, useRef, useState } from 'react';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import type { AccountDocument } from '@/services/account/accountDocument';
import { type Applicant, toApplicant } from '@/services/applications/applicant';
import type { Application } from '@/services/applications/application';
import {
  followAccount,
  followApplication,
  type KnownAccounts,
  readAccounts,
  readApplications,
} from '@/services/applications/readApplicants';
import type { ApplicantsOpening } from './applicantWindow';
import { inListOrder } from './inListOrder';

type List = { opening: ApplicantsOpening; applicants: readonly Applicant[]; loading: boolean };

/** The applicants of the opened post, read once for each opening, and the chosen one, who is followed live. */
export function useApplicants(opening: ApplicantsOpening) {
  const companyUid = useCompanyUid();
  const accounts = useRef<KnownAccounts>(new Map());
  const [list, setList] = useState<List>({ opening, applicants: [], loading: true });
  const [chosenId, choose] = useState(opening.applicationId);
  if (list.opening !== opening) {
    const isSame = list.opening.post.id === opening.post.id;
    setList({ opening, applicants: isSame ? list.applicants : [], loading: true });
    choose(opening.applicationId ?? chosenId);
  }

  useEffect(() => {
    const show = (applicants: Applicant[]) =>
      setList((now) => (now.opening === opening ? { opening, applicants, loading: false } : now));
    const read = async () => {
      const applications = await readApplications(companyUid, opening.post.id);
      await readAccounts(applications, accounts.current);
      show(inListOrder(applications).map((one) => toApplicant(one, accounts.current.get(one.candidateUid!))));
    };
    read().catch(() => show([]));
  }, [companyUid, opening]);

  const chosen = list.applicants.find(({ application }) => application.id === chosenId);
  const followed = chosen?.application.id;
  const seafarer = chosen?.application.candidateUid;

  useEffect(() => {
    if (!followed) return;
    const replace = (application: Application) =>
      setList((now) => ({
        ...now,
        applicants: now.applicants.map((one) =>
          one.application.id === application.id ? { ...one, application } : one,
        ),
      }));
    return followApplication(followed, replace);
  }, [followed]);

  const [live, setLive] = useState<{ uid: string; account: AccountDocument }>();
  useEffect(() => {
    if (seafarer) return followAccount(seafarer, (account) => setLive({ uid: seafarer, account }));
  }, [seafarer]);

  return {
    ...list,
    chosen,
    account: live?.uid === seafarer ? live?.account : undefined,
    choose,
  };
}
