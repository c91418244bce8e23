import { isConnected } from '@/services/backend/connection';
import { Listeners } from '@/utils/Listeners';
import { StaffTalk, type Work } from './StaffTalk';
import { TalkKeeper } from './TalkKeeper';

type Open = {
  talk: StaffTalk;
  /** Another conversation is being fetched. */
  isOpening: boolean;
};

/** The conversations of one account with the staff assistant; one of them is open. */
export class StaffChat {
  #keeper: TalkKeeper;
  /** Left, but not at rest yet. */
  #left = new Set<TalkKeeper>();
  #open: Open;
  #listeners = new Listeners();

  constructor(private readonly uid: string) {
    this.#keeper = new TalkKeeper(uid, new StaffTalk());
    this.#open = { talk: this.#keeper.talk, isOpening: false };
  }

  subscribe = this.#listeners.subscribe;
  getOpen = () => this.#open;
  /** None before the open conversation is stored. */
  getSession = () => this.#keeper.session;

  openNew = () => this.#show(new TalkKeeper(this.uid, new StaffTalk()));

  /** Fails when it cannot be read; then the open one stays. */
  async openSession(session: string): Promise<void> {
    if (session === this.#keeper.session) return this.#tell({ talk: this.#keeper.talk, isOpening: false });
    const running = [...this.#left].find((keeper) => keeper.session === session && keeper.isBusy);
    if (running) return this.#show(running);
    const opening = { talk: this.#keeper.talk, isOpening: true };
    this.#tell(opening);
    try {
      const stored = await (await import('./talkStore')).readTalk(this.uid, session);
      if (this.#open !== opening) return; // something else was chosen meanwhile
      const talk = new StaffTalk(stored.said.length ? stored.said : undefined);
      this.#show(new TalkKeeper(this.uid, talk, { ...stored, session }));
      this.#resume(talk);
    } catch (error) {
      if (this.#open === opening) this.#tell({ ...opening, isOpening: false });
      throw error;
    }
  }

  /** What its last question has led to may have come while the page was loaded anew, or may still come. */
  #resume(talk: StaffTalk): void {
    const last = talk.getSaid().at(-1);
    if (last?.sender !== 'user') return;
    const { id, answerId } = last;
    const look = async (work: Work) => {
      if (!answerId) return (await import('./publishDrafts')).resumePublication(id);
      return (await import('./askKeldoAssistant')).resumeAnswer({ uid: this.uid, answerId, work });
    };
    void talk.ask(null, (work) => look(work).catch(() => null));
  }

  async deleteSession(session: string): Promise<void> {
    if (!isConnected()) throw new Error('unavailable');
    const { deleteSession } = await import('@/services/assistants/chatSessions');
    await deleteSession(this.uid, session);
    for (const keeper of [this.#keeper, ...this.#left]) if (keeper.session === session) keeper.drop();
    if (session === this.#keeper.session) this.openNew();
  }

  /** Stores what waits for it, before the screen goes. Answers on their way are stored all the same. */
  flush = () => {
    for (const keeper of [this.#keeper, ...this.#left]) keeper.flush();
  };

  #show(keeper: TalkKeeper): void {
    for (const one of this.#left) if (!one.isBusy) this.#left.delete(one);
    this.#left.add(this.#keeper);
    this.#left.delete(keeper);
    this.#keeper = keeper;
    this.#tell({ talk: keeper.talk, isOpening: false });
  }

  #tell(open: Open): void {
    this.#open = open;
    this.#listeners.tell();
  }
}
