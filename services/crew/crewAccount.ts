import type { CrewExpiryDates, CrewFields } from '@/utils/crew/crewRecord';

/** What the server function `createCrewAccount` is asked. */
export type CrewAccountRequest = Pick<CrewFields, 'name' | 'email' | 'phone' | 'rank' | 'vessel'> & {
  companyUid: string;
  companyName: string;
  /** The company has told the member of the account, as the data protection law wants it. */
  consentConfirmed?: boolean;
  tempPassword?: string;
  docDates: CrewExpiryDates;
};

export type CrewAccountAnswer = {
  uid?: string;
  /** For the company, in place of the screen's own words. */
  message?: string;
  /** The e-mail address had an account before. */
  alreadyExists?: boolean;
};
