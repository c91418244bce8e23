import { txk } from '@/i18n/tx';
import { isEmail } from '@/utils/text/isEmail';
import { nameProblem } from '@/utils/text/nameProblem';
import { isWholePhone } from '@/utils/text/phoneDigits';
import { PASSWORD_LENGTH, type SignInForm } from './signInForm';

/** `field`: the name of the control that is to be mended. */
export type Problem = { title: string; message: string; field?: keyof SignInForm };
type Check = Omit<Problem, 'message'> &
  (
    | { message: string; fails: (form: SignInForm) => boolean }
    /** Yields the message. */
    | { problemIn: (form: SignInForm) => string | undefined }
  );

const isBlank = (text: string) => text.trim() === '';
const lacksName = ({ firstName, lastName }: SignInForm) => isBlank(firstName) || isBlank(lastName);
const lacksPhone = ({ phone }: SignInForm) => !isWholePhone(phone);
const lacksPosition = ({ position }: SignInForm) => position === '';

const EMAIL_MISSING: Check = {
  fails: ({ email }) => email === '',
  field: 'email',
  title: txk('E-posta Gerekli'),
  message: txk('E-posta adresi alanı boş bırakılamaz.'),
};
const PASSWORD_MISSING: Check = {
  fails: ({ password }) => password === '',
  field: 'password',
  title: txk('Şifre Gerekli'),
  message: txk('Şifre alanı boş bırakılamaz.'),
};
const POSITION_MISSING: Check = {
  fails: lacksPosition,
  field: 'position',
  title: txk('Pozisyon Gerekli'),
  message: txk('Lütfen çalışmak istediğiniz pozisyonu seçiniz.'),
};
const TERMS_OPEN: Check = {
  fails: ({ acceptsTerms }) => !acceptsTerms,
  field: 'acceptsTerms',
  title: txk('Koşullar'),
  message: txk("Devam etmek için Kullanım Şartları'nı kabul etmeniz gerekmektedir."),
};

const PERSONS_NAME: Check = {
  problemIn: ({ firstName, lastName }) => nameProblem(firstName, lastName),
  field: 'firstName',
  title: txk('Geçersiz Ad'),
};
const COMPANYS_NAME: Check = {
  problemIn: ({ companyName }) => nameProblem(companyName),
  field: 'companyName',
  title: txk('Geçersiz Ad'),
};

const LOGIN: Check[] = [
  {
    fails: ({ email, password }) => email === '' && password === '',
    field: 'email',
    title: txk('Eksik Bilgi'),
    message: txk('Lütfen giriş bilgilerinizi giriniz.'),
  },
  EMAIL_MISSING,
  PASSWORD_MISSING,
];
const SEAFARER: Check[] = [
  {
    fails: lacksName,
    field: 'firstName',
    title: txk('Eksik Bilgi'),
    message: txk('Ad ve soyad alanları zorunludur.'),
  },
  PERSONS_NAME,
  {
    fails: lacksPhone,
    field: 'phone',
    title: txk('Telefon Gerekli'),
    message: txk('Geçerli bir telefon numarası giriniz.'),
  },
  POSITION_MISSING,
];
const ADDRESS: Check[] = [
  EMAIL_MISSING,
  {
    fails: ({ email }) => !isEmail(email),
    field: 'email',
    title: txk('Geçersiz E-posta'),
    message: txk('Lütfen geçerli bir e-posta adresi giriniz.'),
  },
];
const PASSWORD_AND_CONSENTS: Check[] = [
  PASSWORD_MISSING,
  {
    fails: ({ password }) => password.length < PASSWORD_LENGTH,
    field: 'password',
    title: txk('Şifre Kısa'),
    message: txk('Şifre en az 6 karakter olmalıdır.'),
  },
  TERMS_OPEN,
  {
    fails: ({ role, isRepresentative }) => role === 'company' && !isRepresentative,
    field: 'isRepresentative',
    title: txk('Yetki Beyanı'),
    message: txk('Devam etmek için şirket adına kayıt yapmaya yetkili olduğunuzu onaylamanız gerekmektedir.'),
  },
];
const GOOGLE_PROFILE: Check[] = [
  {
    fails: lacksName,
    field: 'firstName',
    title: txk('Ad Soyad Gerekli'),
    message: txk('Lütfen adınızı ve soyadınızı giriniz.'),
  },
  PERSONS_NAME,
  {
    fails: lacksPhone,
    field: 'phone',
    title: txk('Telefon Gerekli'),
    message: txk('Lütfen geçerli bir telefon numarası giriniz.'),
  },
  POSITION_MISSING,
  TERMS_OPEN,
];

function firstProblem(checks: Check[], form: SignInForm): Problem | undefined {
  for (const check of checks) {
    const message = 'fails' in check ? check.fails(form) && check.message : check.problemIn(form);
    if (message) return { title: check.title, message, field: check.field };
  }
  return undefined;
}

export const checkLogin = (form: SignInForm) => firstProblem(LOGIN, form);
/** Registration is checked in two halves: between them the address itself is looked at, and perhaps mended. */
export const checkPersonAndAddress = (form: SignInForm) =>
  firstProblem([...(form.role === 'candidate' ? SEAFARER : [COMPANYS_NAME]), ...ADDRESS], form);
export const checkPasswordAndConsents = (form: SignInForm) => firstProblem(PASSWORD_AND_CONSENTS, form);

export const checkGoogleProfile = (form: SignInForm, googleEmail: string): Problem | undefined =>
  firstProblem(GOOGLE_PROFILE, form) ??
  (googleEmail
    ? undefined
    : { title: txk('E-posta Eksik'), message: txk('Google hesabınızdan e-posta adresi alınamadı.') });
