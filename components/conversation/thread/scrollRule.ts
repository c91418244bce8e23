/** Distances of the view from the newest end of a thread, in pixels. */
export type ScrollRule = {
  /** Nearer than this the reader counts as being there. */
  atEnd: number;
  /** Nearer than this the thread goes along with what others write; 0 for never. */
  follows: number;
  /** Nearer than this it stays at its foot when the last lines grow, as an answer does that is being written. */
  holds: number;
  /** The way back to the newest message tells how many have come meanwhile. */
  counts: boolean;
};

export const ROOM_RULE: ScrollRule = { atEnd: 200, follows: 600, holds: 2, counts: true };

/** Of the view's height: nearer to the oldest end than this, older messages are fetched. */
export const NEAR_START = 0.3;

/** A longer way is jumped. */
export const LONGEST_GLIDE = 2500;

/**
 * The way to the newest end after new messages. Three times, because late layout makes the last ones grow; the last
 * time without gliding, so that the thread ends there in any case.
 */
export const FOLLOWING = [
  { after: 80, glides: true },
  { after: 200, glides: true },
  { after: 400, glides: false },
] as const;

type Place = {
  /** From the newest end, before the new messages. */
  distance: number;
  isAtEnd: boolean;
};

/** Whether the thread goes to new messages by itself. `hasOwn`: one of them is the reader's, sent or still waiting. */
export const followsNew = (hasOwn: boolean, { distance, isAtEnd }: Place, { follows }: ScrollRule) =>
  hasOwn || (follows > 0 && (isAtEnd || distance < follows));
