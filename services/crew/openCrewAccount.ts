import { tx } from '@/i18n/tx';
import { callFunction } from '@/services/backend/callFunction';
import { failureText } from '@/services/logging/failureText';
import type { CrewExpiryField, CrewFields } from '@/utils/crew/crewRecord';

/** The dates that an account made for a member starts with. */
const ACCOUNT_DATES = [
  'passportExp',
  'seamanBookExp',
  'medicalExp',
  'stcwExp',
  'stcwFirstAidExp',
  'vaccinationExp',
  'yellowFeverExp',
] as const satisfies readonly CrewExpiryField[];

/** Payload of the server function `createCrewAccount`. */
export type CrewAccountRequest = Pick<CrewFields, 'name' | 'email' | 'phone' | 'rank' | 'vessel'> & {
  companyUid: string;
  companyName: string;
  /** The member was told of the account, as the data protection law wants it. */
  consentConfirmed?: boolean;
  tempPassword?: string;
  docDates: Partial<Record<(typeof ACCOUNT_DATES)[number], string>>;
};

export type CrewAccountAnswer = { uid?: string; message?: string; alreadyExists?: boolean };

export type OpenedAccount = {
  userUid: string | null;
  /** What the company is told in place of the screen's own words. */
  message?: string;
  alreadyExists: boolean;
  failure?: undefined;
};
/** The member is added all the same, without an account. */
export type UnopenedAccount = { userUid?: undefined; failure: string };

type Company = Pick<CrewAccountRequest, 'companyUid' | 'companyName'>;
type Options = Pick<CrewAccountRequest, 'consentConfirmed' | 'tempPassword'> & {
  /** The account that the company said is somebody else's: it must not come back through the e-mail address. */
  rejectedUid?: string;
};

/** Has an account made for a member, or finds the one that the e-mail address has. Never throws. */
export async function openCrewAccount(
  crew: Partial<CrewFields>,
  company: Company,
  { rejectedUid, ...options }: Options = {},
): Promise<OpenedAccount | UnopenedAccount> {
  const { name = '', email = '', phone = '', rank = '', vessel = '' } = crew;
  const docDates = Object.fromEntries(ACCOUNT_DATES.map((field) => [field, crew[field] ?? '']));
  const request = { name, email, phone, rank, vessel, ...company, ...options, docDates };
  try {
    const answer = await callFunction<CrewAccountAnswer | null>(
      'createCrewAccount',
      request satisfies CrewAccountRequest,
    );
    const { uid = null, message, alreadyExists = false } = answer ?? {};
    if (uid && uid === rejectedUid)
      return { failure: tx('Bu e-posta adresi, reddettiğiniz Keldo hesabına ait.') };
    return { userUid: uid, message, alreadyExists };
  } catch (error) {
    return { failure: failureText(error) };
  }
}
