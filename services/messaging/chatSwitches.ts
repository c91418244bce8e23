/** What each party, by its id, has switched in a chat. */
export type ChatSwitches = {
  mutedBy?: Record<string, boolean>;
  /** Wants to hear nothing more of the other. */
  blockedBy?: Record<string, boolean>;
};
