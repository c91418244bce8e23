/** Whoever asked to be forgotten. */
export interface Person {
  uid: string;
  email: string | undefined;
  /** Of staff who leave alone: their files in its chats and tournaments are the company's. */
  companyStays?: true;
}
