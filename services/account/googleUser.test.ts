import type { UserInfo } from 'firebase/auth';
import { expect, test } from 'vitest';
import type { AccountDocument } from './accountDocument';
import { type GoogleRefusal, missingFields, profileOf, refusalOf } from './googleUser';

test.each<[AccountDocument, string, GoogleRefusal | null]>([
  [{ providers: ['password'] }, 'password', 'notLinked'],
  [{ providers: ['password'], status: 'banned', role: 'company' }, 'google.com', 'banned'],
  [{ role: 'sub-user' }, 'google.com', 'company'],
  [{ providers: ['google.com'], role: 'candidate' }, 'password', null],
])('an account %j that came through %s is refused as %s', (account, providerId, refusal) => {
  expect(refusalOf({ providerData: [{ providerId } as UserInfo] }, account)).toBe(refusal);
});

test('older accounts get what they lack, and keep what they have', () => {
  const google = { photoURL: 'https://photo.example/1' };
  expect(missingFields(google, {})).toEqual({
    ...google,
    analyticsConsent: false,
    analyticsConsentAt: null,
  });
  const undecided = { photoURL: 'own', analyticsConsent: null } as never;
  expect(missingFields(google, undecided)).toEqual({});
  expect(missingFields(google, { role: 'company', analyticsConsent: true })).toEqual({});
});

test.each([
  ['Mert Can Aksoy', 'Mert', 'Can Aksoy'],
  [' Deniz ', 'Deniz', ''],
  [null, '', ''],
])('the display name %j gives "%s" and "%s"', (displayName, firstName, lastName) => {
  const user = { uid: '1', email: null, displayName, photoURL: null };
  expect(profileOf(user)).toEqual({ uid: '1', email: '', photoURL: '', firstName, lastName });
});
