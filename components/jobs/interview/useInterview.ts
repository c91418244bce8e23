/*
 * Loads an interview for the signed-in reader and keeps what is written on top of it. Answers go
 * into local state and into a draft on the device with each change; submitting sends them, drops
 * the draft and moves the local copy on to the next status. The role decides whether the reader
 * reviews or answers.
 */
import { useState } from 'react';
import { useAuth } from '@/components/core/useAuth';
import type { Application } from '@/services/applications/application';
import { type Answers, readDraft, writeDraft } from '@/services/applications/interviewDraft';
import { answerKey } from '@/services/applications/interviewQuestions';
import { submitAnswers } from '@/services/applications/seafarerMoves';
import { readApplication, rewardInterview } from '@/services/applications/writtenInterview';
import { useLoaded } from '@/services/backend/useLoaded';
import { isCompanyRole } from '@/utils/isCompanyRole';

type Interview = { application: Application | null; answers: Answers };

/** For its seafarer's answers. */
export const isWaiting = ({ status }: Application) => status === 'async_interview';

/** Also when the application has moved on since. */
const hasAnswers = ({ status, answeredAt }: Application) =>
  status === 'interview_submitted' || (status !== 'async_interview' && Boolean(answeredAt));

async function loadInterview(id: string, reader: string): Promise<Interview> {
  const application = await readApplication(id);
  // On a shared device the company must not read what has not been sent.
  const isMine = application?.candidateUid === reader;
  // After sending, a leftover draft no longer counts and the answers stored with the application
  // show.
  const draft = isMine && isWaiting(application) ? readDraft(id) : null;
  return { application, answers: draft ?? application?.interviewAnswers ?? {} };
}

/** The written interview of one application: answered by its seafarer, read by its company. */
export function useInterview(applicationId: string | undefined) {
  const { user, userData, loading } = useAuth();
  // Undefined while the account is loading, which keeps the key below null. The reader is part of
  // the key because the result depends on who asks.
  const reader = loading ? undefined : user?.uid;
  const {
    value: loaded,
    status,
    reload,
  } = useLoaded(applicationId && reader ? `${applicationId}/${reader}` : null, () =>
    loadInterview(applicationId!, reader!),
  );
  /** What was written since it was loaded. */
  const [written, setWritten] = useState<{ loaded?: Interview; interview: Interview }>();
  // Written answers hold only for the very object they were based on. Once a reload brings another
  // one, they give way to it.
  const interview = written && written.loaded === loaded ? written.interview : loaded;
  const setInterview = (interview: Interview) => setWritten({ loaded, interview });

  const application = interview?.application;
  const answers = interview?.answers ?? {};
  const isReview = isCompanyRole(userData?.role);

  // isOpen and isAnswered are never true together, since hasAnswers rules out the waiting status.
  // Both may be false, as for an application that has moved on without answers.
  return {
    status,
    reload,
    application,
    answers,
    isReview,
    isOpen: !isReview && Boolean(application && isWaiting(application)),
    isAnswered: Boolean(application && hasAnswers(application)),
    answer(position: number, text: string) {
      if (!application) return;
      const changed = { ...answers, [answerKey(position)]: text };
      setInterview({ application, answers: changed });
      writeDraft(application.id, changed);
    },
    async submit() {
      if (!application) return;
      // Has to succeed first: if it throws, the draft stays and the interview remains open for
      // another try.
      await submitAnswers(application, userData, answers);
      writeDraft(application.id, null);
      // Closes the form at once, without loading the application again.
      setInterview({ application: { ...application, status: 'interview_submitted' }, answers });
      // Not awaited, so the sending counts as finished without it.
      if (userData) void rewardInterview(application, userData);
    },
  };
}
