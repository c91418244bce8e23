/** Whoever asked to be forgotten. */
export interface Person {
  uid: string;
  email: string | undefined;
}
