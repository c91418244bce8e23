import { serverTimestamp } from 'firebase/firestore';
import { dateInNotice } from '@/utils/notificationWordings';
import type { HandshakeDetails } from './application';
import { isToBeSettled } from './interview';
import type { Move } from './moveApplication';
import { filled, SEAFARER_NOTICES } from './seafarerNotices';

export type PoolInterview = Required<Pick<HandshakeDetails, 'type' | 'location' | 'reviewer'>> & {
  /** As the company has entered it. */
  date: string;
};

/** Settles the interview of a seafarer who took up an invitation. Opens the contact details to both sides. */
export const confirmPoolInterview = ({ date, ...place }: PoolInterview): Move => ({
  from: isToBeSettled,
  change: {
    status: 'interview_confirmed',
    handshakeDetails: { ...place, dates: [date], requirements: '' },
    acceptedDate: date,
    agreedDate: date,
    companyConfirmedAt: serverTimestamp(),
    updatedAt: serverTimestamp(),
  },
  notice: filled(SEAFARER_NOTICES.invitationSettled, { agreedDate: dateInNotice(date) }),
});
