import type { MentorChat } from '@/services/career/MentorChat';

/** Drawing an answer's words takes at most this share of the time: a slow phone gets them in larger pieces. */
const SHARE = 0.08;
const LONGEST_PAUSE = 450;

/** Only words that follow others may wait: a new message, a first word and an answer's end are told at once. */
export const paced = (chat: MentorChat) => (listener: () => void) => {
  let next = 0;
  let timer = 0;
  let told = chat.getMessages();
  const tell = () => {
    clearTimeout(timer);
    timer = 0;
    told = chat.getMessages();
    listener();
    requestAnimationFrame(() => {
      const start = performance.now();
      setTimeout(() => {
        const now = performance.now();
        next = now + Math.min(LONGEST_PAUSE, (now - start) / SHARE);
      });
    });
  };
  const leave = chat.subscribe(() => {
    const messages = chat.getMessages();
    const isGrowth = messages.length === told.length && messages.at(-1)?.isStreaming && told.at(-1)?.text;
    const pause = next - performance.now();
    if (!isGrowth || pause <= 0) tell();
    else timer ||= window.setTimeout(tell, pause);
  });
  return () => {
    clearTimeout(timer);
    leave();
  };
};
