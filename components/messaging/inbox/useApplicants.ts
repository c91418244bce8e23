import { useEffect, useRef, useState } from 'react';
import type { Application } from '@/services/applications/application';
import type { ApplicantCard } from '@/services/messaging/inbox/readApplicantCards';
import { quietly } from '@/utils/quietly';

type Cards = ReadonlyMap<string, ApplicantCard>;

/** What the accounts of applicants say of them, by id. Who could not be read is asked for again when something has changed. */
export function useApplicants(applications: readonly Application[]): Cards {
  const [cards, setCards] = useState<Cards>(new Map());
  const asked = useRef(new WeakSet<Application>()).current;
  useEffect(() => {
    const due = applications.filter((one) => !asked.has(one) && !cards.has(one.candidateUid ?? ''));
    if (due.length === 0) return;
    for (const application of due) asked.add(application);
    import('@/services/messaging/inbox/readApplicantCards')
      .then(({ readApplicantCards }) => readApplicantCards(due))
      .then(
        (found) => found.size && setCards((now) => new Map([...now, ...found])),
        quietly, // the applications name them too
      );
  }, [applications, cards, asked]);
  return cards;
}
