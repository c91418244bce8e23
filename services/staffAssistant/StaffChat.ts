import { StaffTalk } from './StaffTalk';

/** The conversations of one account with the staff assistant; one of them is open. */
export class StaffChat {
  #talk = new StaffTalk();
  #listeners = new Set<() => void>();

  subscribe = (listener: () => void) => {
    this.#listeners.add(listener);
    return () => void this.#listeners.delete(listener);
  };
  getTalk = () => this.#talk;

  openNew = () => this.#show(new StaffTalk());

  #show(talk: StaffTalk): void {
    this.#talk = talk;
    for (const listener of [...this.#listeners]) listener();
  }
}
