export type Said = {
  readonly senderId: string;
  /** Milliseconds; none while the server has not answered. */
  readonly createdAt?: number | null;
};

export type Run = {
  /** Its day's first message. */
  startsDay: boolean;
  /** The message before, or after, is of the same person and day. */
  continues: boolean;
  goesOn: boolean;
};

const dayOf = ({ createdAt }: Said) => (createdAt ? new Date(createdAt).toDateString() : '');

/** A message's place among its neighbours, which decides its corners, its distance and whose picture stands beside it. */
export function runOf(message: Said, before: Said | undefined, after: Said | undefined): Run {
  const joins = (other: Said | undefined) =>
    other !== undefined && other.senderId === message.senderId && dayOf(other) === dayOf(message);
  return {
    startsDay: !before || dayOf(before) !== dayOf(message),
    continues: joins(before),
    goesOn: joins(after),
  };
}
