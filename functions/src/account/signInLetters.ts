import type { Language } from '../shared/language';

type Words = { subject: string; text: (link: string) => string };

export const VERIFICATION: Record<Language, Words> = {
  tr: {
    subject: 'E-posta adresinizi doğrulayın',
    text: (link) => `Merhaba,

Keldo hesabınızı etkinleştirmek için aşağıdaki bağlantıyı açın:

${link}

Bu hesabı siz açmadıysanız bu e-postayı dikkate almayın.

Keldo`,
  },
  en: {
    subject: 'Confirm your e-mail address',
    text: (link) => `Hello,

Open this link to activate your Keldo account:

${link}

If you have not opened this account, please ignore this e-mail.

Keldo`,
  },
  ka: {
    subject: 'დაადასტურეთ თქვენი ელფოსტა',
    text: (link) => `გამარჯობა,

თქვენი Keldo-ს ანგარიშის გასააქტიურებლად გახსენით ეს ბმული:

${link}

თუ ეს ანგარიში თქვენ არ გაგიხსნიათ, უბრალოდ არ მიაქციოთ ყურადღება ამ წერილს.

Keldo`,
  },
};

export const NEW_PASSWORD: Record<Language, Words> = {
  tr: {
    subject: 'Şifrenizi yenileyin',
    text: (link) => `Merhaba,

Keldo hesabınıza yeni bir şifre belirlemek için aşağıdaki bağlantıyı açın:

${link}

Bağlantı kısa süre geçerlidir ve bir kez kullanılabilir. Bu isteği siz yapmadıysanız bu e-postayı dikkate almayın; şifreniz değişmez.

Keldo`,
  },
  en: {
    subject: 'Set a new password',
    text: (link) => `Hello,

Open this link to set a new password for your Keldo account:

${link}

The link is valid for a short time and works once. If you have not asked for it, please ignore this e-mail; your password stays as it is.

Keldo`,
  },
  ka: {
    subject: 'შეცვალეთ თქვენი პაროლი',
    text: (link) => `გამარჯობა,

Keldo-ს ანგარიშისთვის ახალი პაროლის დასაყენებლად გახსენით ეს ბმული:

${link}

ბმული მოქმედებს მცირე ხნით და მხოლოდ ერთხელ. თუ ეს თქვენ არ მოგითხოვიათ, უბრალოდ არ მიაქციოთ ყურადღება ამ წერილს; თქვენი პაროლი არ შეიცვლება.

Keldo`,
  },
};
