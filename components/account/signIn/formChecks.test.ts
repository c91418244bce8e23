import { expect, test } from 'vitest';
import {
  checkGoogleProfile,
  checkLogin,
  checkPasswordAndConsents,
  checkPersonAndAddress,
} from './formChecks';
import { openForm, type SignInForm } from './signInForm';

type Step = [mended: Partial<SignInForm>, nextProblem: string | undefined];

/** Mends one thing after the other and sees what is found next. */
function walk(start: SignInForm, check: (form: SignInForm) => { title: string } | undefined, steps: Step[]) {
  let form = start;
  for (const [mended, title] of steps) {
    form = { ...form, ...mended };
    expect(check(form)?.title).toBe(title);
  }
}
const registration = (form: SignInForm) => checkPersonAndAddress(form) ?? checkPasswordAndConsents(form);

test('sign-in asks for what is missing, and only that', () => {
  walk(openForm({}), checkLogin, [
    [{}, 'Eksik Bilgi'],
    [{ password: ' ' }, 'E-posta Gerekli'],
    [{ email: ' selin', password: '' }, 'Şifre Gerekli'],
    [{ password: '12345' }, undefined],
  ]);
});

test('a seafarer is asked in the order of the form', () => {
  walk(openForm({ mode: 'register' }), registration, [
    [{ firstName: ' KELDO', lastName: ' ' }, 'Eksik Bilgi'],
    [{ lastName: 'Destek' }, 'Geçersiz Ad'],
    [{ firstName: 'Resmî', lastName: 'Keldo' }, 'Geçersiz Ad'],
    [{ firstName: 'Selin', lastName: 'Aydoğan', phone: '532123456' }, 'Telefon Gerekli'],
    [{ phone: '5321234567' }, 'Pozisyon Gerekli'],
    [{ position: 'Kaptan (Master)' }, 'E-posta Gerekli'],
    [{ email: ' selin@ornek.com' }, 'Geçersiz E-posta'],
    [{ email: 'selin@ornek' }, 'Geçersiz E-posta'],
    [{ email: 'selin@ornek.com' }, 'Şifre Gerekli'],
    [{ password: '12345' }, 'Şifre Kısa'],
    [{ password: '123456' }, 'Koşullar'],
    [{ acceptsTerms: true }, undefined],
  ]);
});

test('a company needs no name, but somebody who may speak for it', () => {
  walk(openForm({ mode: 'register', role: 'company' }), registration, [
    [{ companyName: '7/24 Keldo' }, 'Geçersiz Ad'],
    [{ companyName: 'M/V Pruva & Oğulları A.Ş.' }, 'E-posta Gerekli'],
    [{ companyName: '' }, 'E-posta Gerekli'],
    [{ email: 'crewing@pruva.com', password: '123456' }, 'Koşullar'],
    [{ acceptsTerms: true }, 'Yetki Beyanı'],
    [{ isRepresentative: true }, undefined],
  ]);
});

test('a newcomer from Google completes the rest', () => {
  const withAddress = (form: SignInForm) => checkGoogleProfile(form, 'mert@gmail.example');
  walk(openForm({}), withAddress, [
    [{ firstName: 'Mert' }, 'Ad Soyad Gerekli'],
    [{ lastName: 'Aksoy' }, 'Telefon Gerekli'],
    [{ phone: '5321234567' }, 'Pozisyon Gerekli'],
    [{ position: 'Kaptan (Master)' }, 'Koşullar'],
    [{ acceptsTerms: true }, undefined],
  ]);
});
