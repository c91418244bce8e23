import { type DataSnapshot, get, off, onValue, ref, remove, update } from 'firebase/database';
import { rtdb } from '@/services/backend/rtdb';
import { quietly } from '@/utils/quietly';
import { AnswerWatchdog } from './AnswerWatchdog';
import { type ChatStreamNode, isFinal, readChatStreamNode } from './chatStreamNode';

const REMOVED_AFTER_END = 2_000;
const REMOVED_AFTER_STOP = 1_000; // by then the server has seen the wish

/** Where an answer is made, and the id of its message. */
export type AnswerPlace = { uid: string; conversation: string; messageId: string };
type Listener = {
  /** The last one is "done" or "error"; after it nothing more is reported. */
  onProgress: (progress: ChatStreamNode) => void;
  /** Nothing has changed for two minutes. Tells whether the answer has been given up; else it is asked again. */
  onSilence: () => Promise<boolean>;
};

export type FollowedAnswer = {
  /** Tells the server to end the answer, and listens no more. */
  stop: () => void;
  /** Listens no more; the answer goes on. */
  leave: () => void;
  /** The answer has come another way: nobody needs its progress any more. */
  end: () => void;
  /** Looks for silence after so many milliseconds. */
  arm: (timeoutMs?: number) => void;
};

const nodeOf = ({ uid, conversation, messageId }: AnswerPlace) =>
  ref(rtdb, `chat_streams/${uid}/${conversation}/${messageId}`);

/** Whether the server is making it, or has just ended it. */
export const isAnswerThere = async (place: AnswerPlace) => (await get(nodeOf(place))).exists();

/** Follows an assistant's answer while the server makes it. */
export function followAnswer(place: AnswerPlace, { onProgress, onSilence }: Listener): FollowedAnswer {
  const node = nodeOf(place);
  const watchdog = new AnswerWatchdog(async () => {
    const isGivenUp = await onSilence();
    if (isGivenUp) leave();
    return isGivenUp;
  });
  function leave() {
    off(node, 'value', look); // alone: another visit may follow the same answer
    watchdog.end();
  }
  const removeAfter = (pause: number) => setTimeout(() => remove(node).catch(quietly), pause);

  function look(snapshot: DataSnapshot) {
    if (!snapshot.exists()) return;
    const progress = readChatStreamNode(snapshot.val());
    if (isFinal(progress)) {
      leave();
      removeAfter(REMOVED_AFTER_END);
    } else watchdog.arm();
    onProgress(progress);
  }

  watchdog.arm();
  onValue(node, look, quietly); // without its progress the answer itself still comes
  return {
    leave,
    arm: (timeoutMs) => watchdog.arm(timeoutMs),
    end() {
      leave();
      remove(node).catch(quietly);
    },
    stop() {
      leave();
      update(node, { status: 'stopped', stopRequested: true }).then(
        () => removeAfter(REMOVED_AFTER_STOP),
        quietly, // the server ends such an answer by itself
      );
    },
  };
}
