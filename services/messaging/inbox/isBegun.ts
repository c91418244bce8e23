/** Of ids that an older version made: such a chat cannot be opened any more. */
const OLD = 'dm_';

/** Somebody has written in this chat: only then it stands in an inbox and counts as new. */
export const isBegun = ({ id, lastMessageTime }: { id: string; lastMessageTime?: unknown }) =>
  Boolean(lastMessageTime) && !id.startsWith(OLD);
