import { aktifDil } from '@/i18n/aktifDil';
import { tx } from '@/i18n/tx';
import { callFunction } from '@/services/backend/callFunction';
import { failureText } from '@/services/logging/failureText';
import type { CrewExpiryField, CrewFields } from '@/utils/crew/crewRecord';
import { nameProblem } from '@/utils/text/nameProblem';
import type { CrewAccountAnswer, CrewAccountRequest } from './crewAccount';

/** The dates that a member's new account begins with. */
const ACCOUNT_DATES = [
  'passportExp',
  'seamanBookExp',
  'medicalExp',
  'stcwExp',
  'stcwFirstAidExp',
  'vaccinationExp',
  'yellowFeverExp',
] as const satisfies readonly CrewExpiryField[];

export type OpenedAccount = Pick<CrewAccountAnswer, 'message' | 'alreadyExists'> & {
  /** For the crew record. */
  userUid: string | null;
  failure?: undefined;
};
/** The member is added all the same, without an account. */
export type UnopenedAccount = {
  failure: string;
  userUid?: undefined;
  message?: undefined;
  alreadyExists?: undefined;
};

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
  const problem = nameProblem(name);
  if (problem) return { failure: tx(problem) };
  const docDates = Object.fromEntries(ACCOUNT_DATES.map((field) => [field, crew[field] ?? '']));
  const request: CrewAccountRequest = {
    ...{ name, email, phone, rank, vessel, docDates },
    ...company,
    ...options,
  };
  try {
    const answer = await callFunction<CrewAccountAnswer | null>('createCrewAccount', {
      ...request,
      dil: aktifDil(),
    });
    const { uid = null, message: told, alreadyExists } = answer ?? {};
    const about = name.trim();
    const message = told && tx(told.replace(about, '{name}'), { name: about });
    if (uid && uid === rejectedUid)
      return { failure: tx('Bu e-posta adresi, reddettiğiniz Keldo hesabına ait.') };
    return { userUid: uid, message, alreadyExists };
  } catch (error) {
    return { failure: failureText(error) };
  }
}
