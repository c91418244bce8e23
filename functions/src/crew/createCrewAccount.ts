import { randomBytes } from 'node:crypto';
import type { UserRecord } from 'firebase-admin/auth';
import { HttpsError } from 'firebase-functions/https';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { CrewAccountAnswer } from '@/services/crew/crewAccount';
import type { NewDocument } from '@/services/storedDocument';
import type { CrewExpiryField } from '@/utils/crew/crewRecord';
import type { DocumentEntries, DocumentKey } from '@/utils/documents/documentEntry';
import { pause } from '@/utils/pause';
import { asName } from '@/utils/text/asName';
import { isEmail } from '@/utils/text/isEmail';
import { linkToSignIn } from '../account/linkToSignIn';
import { sendLetter } from '../services/mail';
import { auth, db } from '../shared/backend';
import { callable } from '../shared/callable';
import { companyOf } from '../shared/companyOf';
import { invalid, readTexts } from '../shared/input';
import { languageOf } from '../shared/language';
import { countUse, DAY } from '../shared/rateLimit';
import { settings } from '../shared/settings';
import { isAddressShut } from '../shared/shutAddresses';
import { hasProvenAddress, isSeafarer, noteKnownAccounts } from './knownAccounts';
import { newAccountLetter } from './newAccountLetter';

const LIMIT = {
  ...{ action: 'createCrewAccount', times: 3000, per: DAY },
  message: 'Bugün çok fazla Keldo hesabı açtınız. Lütfen yarın tekrar deneyin.',
};

/** The papers of the new account that take over a date of the crew record. */
const PAPERS = [
  ['passportExp', 'passport'],
  ['seamanBookExp', 'seaman_book'],
  ['medicalExp', 'health_report'],
  ['stcwExp', 'stcw_cert'],
  ['stcwFirstAidExp', 'first_aid'],
  ['vaccinationExp', 'vaccine_card'],
  ['yellowFeverExp', 'yellow_fever'],
] as const satisfies readonly (readonly [CrewExpiryField, DocumentKey])[];

/** The letter names the password: it must not become a sentence or a link of the company's. "Keldo2026" is neither. */
const isSayable = (password: unknown): password is string =>
  typeof password === 'string' &&
  /^\S{6,64}$/.test(password) &&
  asName(password.replace(/^keldo(?=\d)/i, '')) !== '';

const noAddress = () => invalid('Geçerli bir e-posta adresi giriniz.');
const shutAddress = () => new HttpsError('failed-precondition', 'Bu e-posta adresiyle hesap açılamaz.');

function readMember(data: unknown) {
  const member = readTexts(data, 'name', 'email', 'phone', 'rank', 'companyUid');
  const { docDates, consentConfirmed, tempPassword } = (data ?? {}) as Record<string, unknown>;
  if (!member.name) throw invalid('Personelin adı eksik.');
  if (!asName(member.name)) throw invalid('Bu ad kullanılamaz. Lütfen personelin adını kontrol edin.');
  if (member.email.length > 254 || !isEmail(member.email)) throw noAddress();
  if (tempPassword !== undefined && !isSayable(tempPassword))
    throw invalid('Geçici şifre 6 ile 64 karakter arasında olmalı, boşluk veya bağlantı içermemelidir.');
  return {
    ...member,
    language: languageOf(data),
    email: member.email.toLowerCase(),
    documents: readPapers(docDates),
    isInformed: consentConfirmed === true,
    password: tempPassword ?? randomBytes(9).toString('base64url'),
  };
}
type Member = ReturnType<typeof readMember>;

function readPapers(docDates: unknown): DocumentEntries {
  const dates = (docDates ?? {}) as Record<string, unknown>;
  const entries: DocumentEntries = {};
  for (const [field, key] of PAPERS) {
    const expiryDate = dates[field];
    if (typeof expiryDate === 'string' && expiryDate.trim() && expiryDate.length <= 40)
      entries[key] = { expiryDate: expiryDate.trim(), source: 'company' };
  }
  return entries;
}

type Company = { companyUid: string; companyName: string };

/** As after a registration, but that nobody has agreed to anything yet or looks for work. */
const accountOf = (uid: string, member: Member, { companyUid, companyName }: Company, now: string) =>
  ({
    ...{ uid, email: member.email, role: 'candidate', name: member.name, position: asName(member.rank) },
    ...{ phone: member.phone.replace(/\s/g, ''), availableForWork: false, providers: ['password'] },
    ...{ analyticsConsent: false, analyticsConsentAt: null, createdAt: now },
    ...{ isAutoCreated: true, createdByCompany: companyUid, companyName, documents: member.documents },
    ...(member.isInformed && { consentConfirmedAt: now }),
  }) satisfies NewDocument<AccountDocument>;

const isCode = (code: string) => (error: { code?: string }) => {
  // The sign-in takes fewer addresses than ours look like, as none with a "ğ".
  if (error.code === 'auth/invalid-email') throw noAddress();
  if (error.code !== code) throw error;
  return undefined;
};

const JUST_NOW = 10_000;
const PAUSE = 300;

/** A colleague may be opening it at this moment: the sign-in comes first. */
async function accountTo({ uid, metadata }: UserRecord): Promise<AccountDocument | undefined> {
  const account: AccountDocument | undefined = (await db.doc(`users/${uid}`).get()).data();
  if (account || Date.now() - Date.parse(metadata.creationTime) > JUST_NOW) return account;
  await pause(PAUSE);
  return accountTo(await auth.getUser(uid));
}

/** The seafarer who has this address. One that somebody else has, or has not confirmed, cannot get an account. */
async function findSeafarer(email: string, companyUid: string): Promise<string | undefined> {
  const known = await auth.getUserByEmail(email).catch(isCode('auth/user-not-found'));
  if (!known) return undefined;
  const account = await accountTo(known);
  if (account?.status === 'banned' && isSeafarer(account)) throw shutAddress();
  const isOthers = account && !isSeafarer(account);
  if (account && !isOthers && hasProvenAddress(account, known, companyUid)) return known.uid;
  throw new HttpsError(
    'failed-precondition',
    isOthers
      ? 'Bu e-posta adresi bir şirket hesabına ait. Personelin kendi adresini girin.'
      : 'Bu e-posta adresiyle başlanmış bir kayıt henüz tamamlanmamış.',
  );
}

/**
 * All or nothing: an account of which its owner never hears would only block the address. None where somebody else was
 * faster.
 */
async function open(
  member: Member,
  company: Company,
  origin: string | undefined,
): Promise<string | undefined> {
  const { email, password, name } = member;
  if (await isAddressShut(email)) throw shutAddress();
  const signIn = await auth
    .createUser({ email, password, displayName: name })
    .catch(isCode('auth/email-already-exists'));
  if (!signIn) return undefined;
  const { uid } = signIn;
  const document = db.doc(`users/${uid}`);
  try {
    await document.create(accountOf(uid, member, company, new Date().toISOString()));
    await noteKnownAccounts(company.companyUid, [uid]);
    const link = await linkToSignIn(
      origin,
      (page) => auth.generatePasswordResetLink(email, page),
      member.language,
    );
    await sendLetter({ to: email, ...newAccountLetter(member, company.companyName, link) });
    return uid;
  } catch (error) {
    await Promise.allSettled([document.delete(), auth.deleteUser(uid)]);
    throw error;
  }
}

/** Gives a crew member a seafarer's account, or finds the one that the address has. */
export const createCrewAccount = callable(readMember, async (member, caller): Promise<CrewAccountAnswer> => {
  const company = await companyOf(caller, 'crew', 'jobs');
  if (member.companyUid && member.companyUid !== company.companyUid)
    throw new HttpsError('permission-denied', 'Yalnızca kendi şirketiniz için hesap açabilirsiniz.');
  await countUse(LIMIT, company.companyUid);
  const find = () => findSeafarer(member.email, company.companyUid);
  const found = await find();
  const uid = found ? undefined : await open(member, company, caller.origin);
  const known = found ?? (uid ? undefined : await find());
  if (known) {
    await noteKnownAccounts(company.companyUid, [known]);
    return {
      ...{ uid: known, alreadyExists: true },
      message: `${member.name} personel olarak eklendi ve bu e-posta adresinin mevcut Keldo hesabına bağlandı.`,
    };
  }
  return {
    uid,
    ...(!settings.smtpUrl && {
      message: `${member.name} için hesap oluşturuldu ve personel olarak eklendi. E-posta sunucusu bağlı olmadığı için giriş bilgileri giden kutusunda bekliyor.`,
    }),
  };
});
