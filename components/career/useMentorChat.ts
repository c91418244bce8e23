import { useEffect, useMemo, useRef, useState, useSyncExternalStore } from 'react';
import { paced } from '@/components/conversation/answer/paced';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useAuth } from '@/components/core/useAuth';
import { useOnce } from '@/components/core/useOnce';
import { useLive } from '@/services/backend/useLive';
import type { DisplayChatMessage } from '@/services/career/displayMessage';
import type { Enclosure } from '@/services/career/getGeminiResponse';
import type { MentorChat } from '@/services/career/MentorChat';
import { mentorSource } from '@/services/career/mentorFeed';

/** The conversation with the mentor. `enclosure` goes with every question: who asks, the market, the model. */
export function useMentorChat(enclosure: Enclosure) {
  const { showAlert } = useAlert();
  const { user, loading } = useAuth();
  const isGuest = !user && !loading;
  const feed = useLive(mentorSource, user?.uid ?? null);
  const opened = useOnce(feed.sessionId !== null);
  const [isEarly, setEarly] = useState(false);
  const latest = useRef({ chat: feed.chat, enclosure });
  useEffect(() => {
    latest.current = { chat: feed.chat, enclosure };
  });

  const actions = useMemo(() => {
    const tell = ({ message }: Error) => {
      void showAlert({ title: 'Hata', message, type: 'error' });
      return false;
    };
    /** Answers false when the question was not taken: its words still belong to the seafarer. */
    const send = async (text: string, files?: Pick<Enclosure, 'images' | 'files'>): Promise<boolean> => {
      if (isGuest || !text.trim()) return false;
      // On a slow line the first question comes before the conversations do.
      setEarly(true);
      await opened;
      setEarly(false);
      const { chat, enclosure } = latest.current;
      return chat!.ask(text, { ...enclosure, ...files }).catch(tell);
    };
    return {
      send,
      /** Asks the question before a failed answer again. */
      retry(index: number) {
        const question = latest.current.chat?.getMessages()[index - 1];
        if (question?.sender !== 'user') return;
        const { text, images, files } = question;
        void send(text, { images, files });
      },
      stop: () => latest.current.chat?.stop(),
      openNew: () => latest.current.chat?.openNew(),
      openSession: (id: string) => latest.current.chat?.openSession(id),
      deleteSession: (id: string) => void latest.current.chat?.deleteSession(id).catch(tell),
    };
  }, [isGuest, opened, showAlert]);

  return { ...feed, ...actions, isGenerating: feed.isGenerating || isEarly };
}

const NONE: readonly DisplayChatMessage[] = [];
const noMessages = () => NONE;
const never = () => () => {};

/** What is said in the open conversation. For the part of the screen that shows it: it changes with every word. */
export function useMentorMessages(chat: MentorChat | null) {
  const subscribe = useMemo(() => (chat ? paced(chat) : never), [chat]);
  return useSyncExternalStore(subscribe, chat?.getMessages ?? noMessages, noMessages);
}
