/*
 * Takes the result of useFriendRequests spread into its props and draws a card for each request.
 * The hook's answering names a sender, so the card with the same from is the busy one.
 */
import { FriendRequestCard } from './FriendRequestCard';
import type { useFriendRequests } from './useFriendRequests';

type FriendRequestListProps = ReturnType<typeof useFriendRequests> & {
  /** Where neither rank nor ship is known. */
  otherwise: string;
  avatarSize: number;
};

export const FriendRequestList = ({ requests, answering, answer, ...look }: FriendRequestListProps) => (
  <ul className="space-y-2.5">
    {requests.map((request) => (
      <FriendRequestCard
        key={request.id}
        request={request}
        busy={answering === request.from}
        onAnswer={answer}
        {...look}
      />
    ))}
  </ul>
);
