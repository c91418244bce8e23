/*
 * Holds the rows of the opened post and keeps them current from several sources. The opening
 * brings three promises: the first fills the list, the other two add accounts to it. The chosen
 * application is followed live, and its account comes through a separate live source. All of them
 * write into one list state, mostly through updater functions, so that answers arriving in any
 * order build on the latest rows.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { AccountDocument } from '@/services/account/accountDocument';
import { type Applicant, toApplicant } from '@/services/applications/applicant';
import type { Application } from '@/services/applications/application';
import { followApplication } from '@/services/applications/followApplication';
import { useLive } from '@/services/backend/useLive';
import { linkedAccountSource } from '@/services/crew/linkedAccount';
import { isTakenUp } from '@/utils/applications/isTakenUp';
import type { ApplicantsOpening } from './applicantWindow';

/**
 * The opening is stored with its rows, so that a late answer can be matched against it.
 */
type List = {
  opening: ApplicantsOpening;
  applicants: readonly Applicant[];
  state: 'loading' | 'ready' | 'failed';
};

const isEmpty = (account: AccountDocument) => Object.keys(account).length === 0;

/** The applications may have changed since, or be gone. */
function withAccountsOf(complete: readonly Applicant[], applicants: readonly Applicant[]) {
  // Goes through the current rows, so one removed meanwhile does not return. The later account
  // data is spread over the row, but the current application is put back last, because a live
  // change may be newer than that answer.
  const byId = new Map(complete.map((one) => [one.application.id, one]));
  return applicants.map((one) => ({ ...one, ...byId.get(one.application.id), application: one.application }));
}

/** The applicants of the opened post: read once for each opening. The chosen one is followed live, with the account. */
export function useApplicants(opening: ApplicantsOpening) {
  const [list, setList] = useState<List>({ opening, applicants: [], state: 'loading' });
  const [chosenId, choose] = useState(opening.applicationId);
  // Setting state during rendering makes React render again at once, before the old rows are shown
  // for the new opening. The stored opening then matches, which ends the repetition.
  if (list.opening !== opening) {
    // The same post read again keeps its rows and the chosen person meanwhile, unless the opening
    // names somebody; another post starts empty.
    const isSamePost = list.opening.post.id === opening.post.id;
    setList({ opening, applicants: isSamePost ? list.applicants : [], state: 'loading' });
    if (opening.applicationId || !isSamePost) choose(opening.applicationId);
  }

  useEffect(() => {
    // A slow answer to an earlier opening comes too late.
    const update = (edit: (now: List) => Partial<List>) =>
      setList((now) => (now.opening === opening ? { ...now, ...edit(now) } : now));
    // A failure changes only the state, so rows from an earlier reading of the post stay visible.
    opening.applicants.then(
      (applicants) => update(() => ({ applicants, state: 'ready' })),
      () => update(() => ({ state: 'failed' })),
    );
    // These only enrich the rows, so a failure is ignored and the list remains as it was.
    for (const later of [opening.filled, opening.complete])
      later.then(
        (complete) => update(({ applicants }) => ({ applicants: withAccountsOf(complete, applicants) })),
        () => {},
      );
  }, [opening]);

  // Merges single fields into one application; an unknown id leaves the rows as they are.
  const change = (id: string, changed: Partial<Application>) =>
    setList((now) => ({
      ...now,
      applicants: now.applicants.map((one) =>
        one.application.id === id ? { ...one, application: { ...one.application, ...changed } } : one,
      ),
    }));

  // Looked up by id on each render, because rows are replaced by new objects. Once a row is
  // removed this becomes undefined, and the detail side has nobody to show.
  const chosen = list.applicants.find(({ application }) => application.id === chosenId);
  const { account, reload } = useLive(linkedAccountSource, chosen?.application.candidateUid ?? null);
  const followed = chosen?.application.id;
  // As an effect event it sees the latest `chosen` without being a dependency, so new rows do not
  // restart the following. A null application means it is gone, and its row is removed.
  const receive = useEffectEvent((application: Application | null) => {
    if (!application)
      return setList((now) => ({
        ...now,
        applicants: now.applicants.filter((one) => one.application.id !== followed),
      }));
    // Who takes up an invitation opens the account with it.
    if (chosen && !isTakenUp(chosen.application) && isTakenUp(application)) reload();
    change(application.id, application);
  });
  // Restarts only when another application is chosen. What followApplication returns goes to React
  // as the effect's cleanup.
  useEffect(() => {
    if (followed) return followApplication(followed, receive);
  }, [followed]);

  // Accounts open a moment after the application has come.
  if (chosen && isEmpty(chosen.account) && account && !isEmpty(account))
    setList({
      ...list,
      applicants: list.applicants.map((one) =>
        one === chosen ? toApplicant(one.application, account) : one,
      ),
    });

  return { ...list, chosen, choose, change, account: account ?? undefined };
}
