/** Whoever asked to be forgotten. */
export interface Person {
  uid: string;
  /** Of staff who leave alone: their files in its chats and tournaments are the company's. */
  companyStays?: true;
}

/** Anybody can sign up with a stranger's address: what is found by one goes only with whoever has proved that it is theirs. */
export type Known = Person & { email: string | undefined };
