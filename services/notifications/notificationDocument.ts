import type { StoredTime } from '@/utils/dates/readTime';
import type { NotificationKind } from '@/utils/notificationKinds';
import type { NotificationData } from '@/utils/resolveNotificationPath';

type Person = { candidateName?: string; name?: string };

/** `users/{uid}/notifications/{id}`: news for a seafarer or a company. Its ids lead a press to a screen. */
export type NotificationDocument = Omit<NotificationData, 'type'> &
  Person & {
    id: string;
    /** What is stored may be of a kind that is no more: read it by `kindOf`. */
    type?: NotificationKind;
    /** Whom it is for. */
    userId?: string;
    title?: string;
    body?: string;
    /** Older ones have the text under one of these. */
    message?: string;
    content?: string;
    icon?: string;
    senderName?: string;
    /** Whose message or request it tells of. */
    senderUid?: string;
    /** The reader's comment that was answered or liked. */
    commentId?: string;
    /** Older ones have their ids and the person here, a notice of a paper that ends its name and the days left. */
    data?: NotificationData & Person & { docName?: string; days?: number };
    createdAt?: StoredTime | null;
    read?: boolean;
    readAt?: StoredTime | null;
    isRead?: boolean;
  };

export const isUnread = ({ read, isRead }: NotificationDocument) => read !== true && isRead !== true;
