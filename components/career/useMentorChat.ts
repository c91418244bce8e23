import { useCallback, useEffect, useMemo, useRef } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useAuthUser } from '@/components/core/useAuth';
import type { Enclosure } from '@/services/career/Conversation';
import type { MentorChat } from '@/services/career/MentorChat';
import { mentorSource } from '@/services/career/mentorFeed';
import { useLive } from '@/services/liveData/useLive';

/** The conversation with the mentor. `enclosure` goes with every question: who asks, the market, the model. */
export function useMentorChat(enclosure: Enclosure) {
  const { showAlert } = useAlert();
  const { chat, ...feed } = useLive(mentorSource, useAuthUser()?.uid ?? null);
  const latest = useRef({ enclosure, messages: feed.messages });
  useEffect(() => {
    latest.current = { enclosure, messages: feed.messages };
  });
  const opened = useOpened(feed.sessionId === null ? null : chat);

  const actions = useMemo(() => {
    const tell = ({ message }: Error) => {
      void showAlert({ title: 'Hata', message, type: 'error' });
      return false;
    };
    /** Answers false when the question was not taken: its words still belong to the seafarer. */
    const send = async (text: string, files?: Pick<Enclosure, 'images' | 'files'>): Promise<boolean> =>
      (await opened()).ask(text, { ...latest.current.enclosure, ...files }).catch(tell);
    return {
      send,
      /** Asks the question before a failed answer again. */
      retry(index: number) {
        const question = latest.current.messages[index - 1];
        if (question?.sender === 'user') void send(question.text);
      },
      stop: () => chat?.stop(),
      openNew: () => chat?.openNew(),
      openSession: (id: string) => chat?.openSession(id),
      deleteSession: (id: string) => void chat?.deleteSession(id).catch(tell),
    };
  }, [chat, opened, showAlert]);

  return { ...feed, ...actions };
}

/** A question may come before the conversations are there: it waits for them. */
function useOpened(chat: MentorChat | null) {
  const latest = useRef(chat);
  const waiting = useRef<((chat: MentorChat) => void)[]>([]);
  useEffect(() => {
    latest.current = chat;
    if (chat) for (const begin of waiting.current.splice(0)) begin(chat);
  }, [chat]);
  return useCallback(
    async () => latest.current ?? new Promise<MentorChat>((begin) => waiting.current.push(begin)),
    [],
  );
}
