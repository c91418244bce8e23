import { reachMailServer, sendLetter } from '../services/mail';
import { auth } from '../shared/backend';
import { openCallable } from '../shared/callable';
import { invalid, readTexts } from '../shared/input';
import { languageOf } from '../shared/language';
import { countDone, HOUR } from '../shared/rateLimit';
import { linkToSignIn } from './linkToSignIn';
import { NEW_PASSWORD } from './signInLetters';

const LIMIT = {
  action: 'sendPasswordReset',
  times: 5,
  per: HOUR,
  message: 'Kısa sürede çok fazla sıfırlama bağlantısı istendi. Lütfen bir süre sonra tekrar deneyin.',
};

function readRequest(data: unknown) {
  const { email } = readTexts(data, 'email');
  if (!/^[^\s@]+@[^\s@]+$/.test(email)) throw invalid('Geçerli bir e-posta adresi giriniz.');
  return { email: email.toLowerCase(), language: languageOf(data) };
}

/** Sends a link to a new password. The answer never tells whether the address has an account. */
export const sendPasswordReset = openCallable(readRequest, ({ email, language }, origin) =>
  countDone(LIMIT, email, async () => {
    await reachMailServer(); // or a failure would tell who has one
    const known = await auth.getUserByEmail(email).catch((error) => {
      if (error.code === 'auth/user-not-found') return null;
      throw error;
    });
    if (!known) return null;
    const link = await linkToSignIn(origin, (page) => auth.generatePasswordResetLink(email, page), language);
    const { subject, text } = NEW_PASSWORD[language];
    await sendLetter({ to: email, subject, text: text(link) }).catch((error) =>
      console.error('A letter for a new password was refused:', error),
    );
    return null;
  }),
);
