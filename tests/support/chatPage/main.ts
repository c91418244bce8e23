import { signInWithEmailAndPassword } from 'firebase/auth';
import { auth } from '@/services/backend/auth';
import { ChatRoom } from '@/services/messaging/ChatRoom';
import { threadOf } from '@/services/messaging/chatThread';
import { MESSAGE_PREVIEWS } from '@/utils/messaging/messagePreview';

/** What a test calls in a page with one open chat. Times are comparable between browsers. */
export type ChatPage = {
  enter(email: string, password: string, id: string): Promise<void>;
  /** Gives the time of the press. */
  send(text: string): number;
  /** When the message stood in the room. */
  shown(text: string): Promise<number>;
};
declare global {
  var chatPage: ChatPage;
}

const now = () => performance.timeOrigin + performance.now();
const times = new Map<string, number>();
const listeners = new Set<() => void>();
let room: ChatRoom;

globalThis.chatPage = {
  async enter(email, password, id) {
    const { user } = await signInWithEmailAndPassword(auth, email, password);
    const me = { uid: user.uid, name: 'Deniz Akıntı', side: 'candidate', uploaderUid: user.uid } as const;
    room = new ChatRoom(threadOf(id), me, { preview: MESSAGE_PREVIEWS.full });
    room.subscribe(() => {
      for (const { text } of room.getState().messages.slice(-3)) if (!times.has(text)) times.set(text, now());
      for (const listener of [...listeners]) listener();
    });
  },
  send(text) {
    const sent = now();
    room.send({ text });
    return sent;
  },
  shown: (text) =>
    new Promise((resolve) => {
      const look = () => {
        const time = times.get(text);
        if (time === undefined) return;
        listeners.delete(look);
        resolve(time);
      };
      listeners.add(look);
      look();
    }),
};
