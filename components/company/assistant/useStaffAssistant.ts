import { useEffect, useMemo, useRef, useState, useSyncExternalStore } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useCompanyCrew, useCompanyJobs, useCompanyShips } from '@/components/core/CompanyDataProvider';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { useAuthUser } from '@/components/core/useAuth';
import { useCompanyIdentity } from '@/components/core/useCompanyIdentity';
import { useOnce } from '@/components/core/useOnce';
import { tx } from '@/i18n/tx';
import { useIsShown, useRouter } from '@/router';
import type { Asked, Office } from '@/services/staffAssistant/answerCommand';
import {
  type ActionData,
  type AssistantMessage,
  jobFormAddress,
} from '@/services/staffAssistant/assistantMessage';
import { fleetViewOf } from '@/services/staffAssistant/fleetView';
import { foldedCommand, localReply } from '@/services/staffAssistant/localReply';
import { StaffChat } from '@/services/staffAssistant/StaffChat';
import { newAnswerId, openQuestion, type Work } from '@/services/staffAssistant/StaffTalk';
import { isKnown } from '@/utils/loading';
import { pause } from '@/utils/pause';
import { waitAtMost } from '@/utils/waitAtMost';

/** Long enough to be seen as an answer. */
const LOCAL_REPLY_MS = 600;
/** By then the page has taken over what the server has told. */
const TAKEN_OVER_MS = 50;
/** For ships, crew and posts on a slow line. */
const LOAD_PATIENCE_MS = 20_000;
const loadAnswers = () => import('@/services/staffAssistant/answerCommand');

function useOffice() {
  const router = useRouter();
  const uid = useAuthUser()?.uid ?? '';
  const companyUid = useCompanyUid();
  const { companyName } = useCompanyIdentity();
  const lists = [useCompanyShips(), useCompanyCrew(), useCompanyJobs()] as const;
  const [{ items: ships }, { items: crew }, { items: jobs }] = lists;
  const loaded = useOnce(lists.every((list) => isKnown(list) || list.status === 'failed'));
  const fleet = useMemo(() => fleetViewOf(ships, crew, jobs), [ships, crew, jobs]);
  const isShown = useIsShown();
  const openJobForm = (proposal: ActionData) => {
    if (isShown()) router.push(jobFormAddress(proposal));
  };
  const office: Office = { uid, companyUid, companyName, fleet, jobs, openJobForm };
  /** Without them nobody could tell an empty fleet from one that did not come. */
  const askForMissing = () => {
    const missing = lists.filter((list) => !isKnown(list));
    for (const { reload } of missing) reload?.();
    return missing.length > 0;
  };
  return { office, askForMissing, loaded };
}

/**
 * The conversation with the staff assistant. A screen makes one and hands it to `StaffConversation`, to the quick
 * commands and to the cards.
 */
export function useStaffAssistant() {
  const { showAlert } = useAlert();
  const { office, askForMissing, loaded } = useOffice();
  const { uid, fleet } = office;
  const latest = useRef({ office, askForMissing });
  useEffect(() => {
    latest.current = { office, askForMissing };
  });
  const chat = useMemo(() => new StaffChat(uid), [uid]);
  useEffect(() => chat.flush, [chat]);
  const { talk, isOpening } = useSyncExternalStore(chat.subscribe, chat.getOpen, chat.getOpen);
  const isWaiting = useSyncExternalStore(talk.subscribe, talk.isWaiting, talk.isWaiting);
  const [writeCommand] = useState(() => ({ current: (_: string) => {} }));

  const actions = useMemo(() => {
    const tell = (message: string) => () => void showAlert({ title: tx('Hata'), message, type: 'error' });
    return {
      openNew: chat.openNew,
      openSession: (id: string) => chat.openSession(id).catch(tell(tx('Sohbet yüklenemedi.'))),
      deleteSession: (id: string) => chat.deleteSession(id).catch(tell(tx('Sohbet silinemedi.'))),
      getSession: chat.getSession,
      /** Stores what has been said without the usual pause. */
      keep: chat.flush,
      /** Puts a command into the field, ready to be sent. */
      suggest: (text: string) => writeCommand.current(text),
      /** For the composer. */
      writeCommand,
    };
  }, [chat, showAlert, writeCommand]);

  return useMemo(() => {
    /** As it stands now. A form opens only over the conversation that has asked for it. */
    const findOffice = async (): Promise<Office> => {
      await waitAtMost(loaded, LOAD_PATIENCE_MS);
      // At first the lists are what the device remembers.
      const { companyRenewed } = await import('@/services/liveData/watchCompany');
      await companyRenewed(latest.current.office.companyUid);
      await pause(TAKEN_OVER_MS);
      if (latest.current.askForMissing()) throw new Error('The company’s lists are not there.');
      return {
        ...latest.current.office,
        openJobForm: (proposal) => {
          if (chat.getOpen().talk === talk) latest.current.office.openJobForm(proposal);
        },
      };
    };
    const send = (text: string) => {
      const answerId = newAnswerId();
      void talk.ask(text, answerTo({ text, said: talk.getSaid(), answerId }, findOffice), { answerId });
    };
    /**
     * Has the applicants of a post compared. `question` is what the company says for it; without one it has just picked
     * the post for those who can still be hired.
     */
    const analyzeJobApplicants = (jobId: string, question: string | null = null) => {
      const said = talk.getSaid();
      const answer = async () => {
        const office = await findOffice();
        return (await loadAnswers()).answerAboutJob({ jobId, withDecided: question !== null }, said, office);
      };
      void talk.ask(question, answer, { answerId: newAnswerId(), jobId });
    };
    return {
      ...actions,
      /** Figures and lists of the company, live. */
      fleet,
      /** The open conversation: cards say things in it, change their message, and have it wait for an answer. */
      talk,
      isOpening,
      isWaiting,
      /** Does nothing while an answer is awaited. */
      send,
      /** Asks again for an answer that did not come. The question is said anew: by it a page loaded anew finds the answer. */
      retry: () => {
        const said = talk.getSaid();
        const question = openQuestion(said);
        if (!question || talk.isWaiting()) return;
        for (const { id } of said.slice(said.indexOf(question))) talk.remove(id);
        if (question.jobId) analyzeJobApplicants(question.jobId, question.text);
        else send(question.text);
      },
      analyzeJobApplicants,
    };
  }, [actions, chat, loaded, fleet, talk, isOpening, isWaiting]);
}
export type StaffAssistant = ReturnType<typeof useStaffAssistant>;

const answerTo =
  (asked: Omit<Asked, 'command'>, findOffice: () => Promise<Office>) =>
  async (work: Work): Promise<AssistantMessage> => {
    const office = await findOffice();
    const command = foldedCommand(asked.text);
    const reply = localReply(command, office.fleet);
    if (!reply) return (await loadAnswers()).answerCommand({ ...asked, command }, office, work);
    await pause(LOCAL_REPLY_MS);
    return reply;
  };
