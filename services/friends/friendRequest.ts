/** `friendRequests/{id}`: written by the backend; who is asked only marks it as seen. */
export type FriendRequest = {
  id: string;
  from?: string;
  to?: string;
  fromName?: string;
  fromPhoto?: string | null;
  fromRank?: string;
  fromVessel?: string;
  seenByTo?: boolean;
};
