type Talk = {
  /** Oldest first. */
  getMessages: () => readonly { text: string; isStreaming?: boolean }[];
  subscribe: (listener: () => void) => () => void;
};

/** Drawing an answer's words takes at most this share of the time: a slow phone gets them in larger pieces. */
const SHARE = 0.3;
const LONGEST_PAUSE = 450;

/** Only words that follow others may wait: a new message, a first word and an answer's end are told at once. */
export const paced = (talk: Talk) => (listener: () => void) => {
  let next = 0;
  let timer = 0;
  let frame = 0;
  let told = talk.getMessages();
  const stopWaiting = () => {
    clearTimeout(timer);
    cancelAnimationFrame(frame);
    timer = frame = 0;
  };
  const tell = () => {
    stopWaiting();
    told = talk.getMessages();
    listener();
    requestAnimationFrame(() => {
      const start = performance.now();
      setTimeout(() => {
        const now = performance.now();
        next = now + Math.min(LONGEST_PAUSE, (now - start) / SHARE);
      });
    });
  };
  /** Reading what has arrived and drawing it would be too much for one frame: the words get the next one to themselves. */
  const tellAfterFrame = () => {
    frame = requestAnimationFrame(() => {
      timer = window.setTimeout(tell);
    });
  };
  const leave = talk.subscribe(() => {
    const messages = talk.getMessages();
    const isGrowth = messages.length === told.length && messages.at(-1)?.isStreaming && told.at(-1)?.text;
    if (!isGrowth) tell();
    else timer ||= window.setTimeout(tellAfterFrame, next - performance.now());
  });
  return () => {
    stopWaiting();
    leave();
  };
};
