import { txk } from '@/i18n/tx';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { Application } from './application';

/** Who applied to a post: the application, and what the seafarer's account tells the company. */
export type Applicant = {
  application: Application;
  /** As it was when the list was read. Empty while it is closed to the company, and when there is none any more. */
  account: AccountDocument;
  /** Empty when nobody knows it. */
  name: string;
  /** To be translated where it shows. */
  position: string;
};

export const toApplicant = (application: Application, account: AccountDocument = {}): Applicant => ({
  application,
  account,
  name: account.name || application.candidateName || '',
  position:
    account.position || account.rank || application.candidatePosition || txk('Pozisyon belirtilmemiş'),
});

/** As stored, to be compared with other ranks; empty when nobody knows it. */
export const rankOf = ({ account, application }: Applicant) =>
  account.position || account.rank || application.candidatePosition || application.position || '';

/** By the registry or by Keldo. */
export const isVerified = ({ isVerified, gemiadamiData }: AccountDocument) =>
  isVerified === true || Boolean(gemiadamiData);
