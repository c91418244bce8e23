import { isEmail } from '@/utils/text/isEmail';
import { isWholePhone } from '@/utils/text/phoneDigits';

export type Mode = 'login' | 'register';
export type AccountKind = 'candidate' | 'company';

/** Everything that is typed or chosen on the sign-in screen; changing mode or account kind keeps all of it. */
export type SignInForm = {
  mode: Mode;
  role: AccountKind;
  email: string;
  password: string;
  firstName: string;
  lastName: string;
  /** As `phoneDigits` gives it. */
  phone: string;
  companyName: string;
  /** An entry of `POSITIONS`. */
  position: string;
  acceptsTerms: boolean;
  allowsAnalytics: boolean;
  isRepresentative: boolean;
};
export type ChangeForm = (change: Partial<SignInForm>) => void;

export const openForm = (address: { mode?: string; role?: string }): SignInForm => ({
  mode: address.mode === 'register' ? 'register' : 'login',
  role: address.role === 'company' ? 'company' : 'candidate',
  email: '',
  password: '',
  firstName: '',
  lastName: '',
  phone: '',
  companyName: '',
  position: '',
  acceptsTerms: false,
  allowsAnalytics: false,
  isRepresentative: false,
});

export const PASSWORD_LENGTH = 6;

const MARKS = {
  firstName: ({ firstName }: SignInForm) => firstName === '',
  lastName: ({ lastName }: SignInForm) => lastName === '',
  phone: ({ phone }: SignInForm) => phone !== '' && !isWholePhone(phone),
  email: ({ email }: SignInForm) => email !== '' && !isEmail(email),
  password: ({ password }: SignInForm) => password !== '' && password.length < PASSWORD_LENGTH,
};
export type MarkedField = keyof typeof MARKS;

/** Whether a field that has been left shall be marked as wrong. */
export const isMarked = (field: MarkedField, form: SignInForm) => MARKS[field](form);
