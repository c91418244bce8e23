import { deviceStore } from '@/services/deviceStore';
import { untilLoaded } from '@/utils/keepTrying';
import type { Said } from './assistantMessage';
import { newId, type StaffTalk } from './StaffTalk';
import { deviceKey, isStored, titleOf } from './storedTalk';
import type { StoredTalk, TalkChange } from './talkStore';

/** A page that is loaded anew breaks its calls off: by then it is gone, and no such failure is stored. */
const DELAY = 800;

/** Stores a conversation shortly after each change, a question at once, also while another one is open. */
export class TalkKeeper {
  /** Under which it is stored; none before the first time. */
  session: string | undefined;
  /** Ids of the messages. */
  #stored: Set<string>;
  #nextSeq: number;
  #isCut: boolean;
  #said: readonly Said[];
  #timer: ReturnType<typeof setTimeout> | undefined;
  readonly #leave: () => void;

  constructor(
    private readonly uid: string,
    readonly talk: StaffTalk,
    known?: StoredTalk & { session: string },
  ) {
    this.session = known?.session;
    this.#stored = new Set(known && !known.isOld ? known.said.map(({ id }) => id) : []);
    this.#nextSeq = known?.nextSeq ?? 0;
    this.#isCut = known?.isCut ?? false;
    this.#said = talk.getSaid();
    this.#leave = talk.subscribe(() => this.#notice());
  }

  /** Something is still to be said in it, or to be stored. */
  get isBusy(): boolean {
    return this.talk.isBusy() || this.#timer !== undefined;
  }

  /** Stores what waits for it. */
  flush(): void {
    if (this.#timer === undefined) return;
    clearTimeout(this.#timer);
    this.#timer = undefined;
    void this.#store();
  }

  /** Its conversation is deleted: a late answer must not bring it back. */
  drop(): void {
    this.#leave();
    clearTimeout(this.#timer);
    this.talk.stop();
  }

  #notice(): void {
    const said = this.talk.getSaid();
    if (said === this.#said) return; // only the answer in the making has grown
    this.#said = said;
    clearTimeout(this.#timer);
    this.#timer = setTimeout(() => this.flush(), DELAY);
    if (said.at(-1)?.sender === 'user') this.flush();
  }

  async #store(): Promise<void> {
    const said = this.talk.getSaid();
    const added = said.filter((message) => isStored(message) && !this.#stored.has(message.id));
    const removed = [...this.#stored].filter((id) => !said.some((message) => message.id === id));
    if (said.length <= 1 || added.length + removed.length === 0) return;
    const isNew = this.session === undefined;
    this.session ??= newId();
    const seq = this.#nextSeq;
    this.#nextSeq += added.length;
    for (const { id } of added) this.#stored.add(id);
    for (const id of removed) this.#stored.delete(id);
    // The first question of a long conversation may not be loaded.
    const title = this.#isCut ? undefined : titleOf(said);
    const change: TalkChange = { session: this.session, isNew, title, added, removed, seq };
    // Until it is stored the device has it, should the page be loaded anew.
    const key = `${deviceKey(this.uid)}:${newId()}`;
    deviceStore.writeValue(key, change);
    const { storeTalk } = await untilLoaded(() => import('./talkStore'));
    await storeTalk(this.uid, change).catch(() => {
      // The next change tries again.
      if (isNew) this.session = undefined;
      for (const { id } of added) this.#stored.delete(id);
      for (const id of removed) this.#stored.add(id);
    });
    deviceStore.remove(key);
  }
}
