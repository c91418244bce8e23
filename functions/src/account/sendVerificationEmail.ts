import { sendLetter } from '../services/mail';
import { auth } from '../shared/backend';
import { callable } from '../shared/callable';
import { invalid } from '../shared/input';
import { languageOf } from '../shared/language';
import { countDone, HOUR } from '../shared/rateLimit';
import { linkToSignIn } from './linkToSignIn';
import { VERIFICATION } from './signInLetters';

const LIMIT = {
  action: 'sendVerificationEmail',
  times: 5,
  per: HOUR,
  message: 'Kısa sürede çok fazla doğrulama bağlantısı istediniz. Lütfen bir süre sonra tekrar deneyin.',
};

/** Sends the caller a link that confirms the own address. */
export const sendVerificationEmail = callable(
  languageOf,
  async (language, { uid, email, origin }) => {
    if (!email) throw invalid('Hesabınızda e-posta adresi yok.');
    return countDone(LIMIT, uid, async () => {
      const link = await linkToSignIn(
        origin,
        (page) => auth.generateEmailVerificationLink(email, page),
        language,
      );
      const { subject, text } = VERIFICATION[language];
      await sendLetter({ to: email, subject, text: text(link) });
      return null;
    });
  },
  { takesUnconfirmed: true },
);
