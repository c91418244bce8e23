import { sendLetter } from '../services/mail';
import { auth } from '../shared/backend';
import { callable } from '../shared/callable';
import { invalid, readNothing } from '../shared/input';
import { countUse, HOUR } from '../shared/rateLimit';
import { linkToSignIn } from './linkToSignIn';

const LIMIT = {
  action: 'sendVerificationEmail',
  times: 5,
  per: HOUR,
  message: 'Kısa sürede çok fazla doğrulama bağlantısı istediniz. Lütfen bir süre sonra tekrar deneyin.',
};

/** Sends the caller a link that confirms the own address. */
export const sendVerificationEmail = callable(readNothing, async (_, { uid, email, origin }) => {
  if (!email) throw invalid('Hesabınızda e-posta adresi yok.');
  await countUse(LIMIT, uid);
  const link = await linkToSignIn(origin, (page) => auth.generateEmailVerificationLink(email, page));
  await sendLetter({
    to: email,
    subject: 'E-posta adresinizi doğrulayın',
    text: `Merhaba,

Keldo hesabınızı etkinleştirmek için aşağıdaki bağlantıyı açın:

${link}

Bu hesabı siz açmadıysanız bu e-postayı dikkate almayın.

Keldo`,
  });
  return null;
});
