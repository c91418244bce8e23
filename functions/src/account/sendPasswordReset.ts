import { sendLetter } from '../services/mail';
import { auth } from '../shared/backend';
import { openCallable } from '../shared/callable';
import { invalid, readTexts } from '../shared/input';
import { countUse, HOUR } from '../shared/rateLimit';
import { linkToSignIn } from './linkToSignIn';

const LIMIT = {
  action: 'sendPasswordReset',
  times: 5,
  per: HOUR,
  message: 'Kısa sürede çok fazla sıfırlama bağlantısı istendi. Lütfen bir süre sonra tekrar deneyin.',
};

function readAddress(data: unknown) {
  const { email } = readTexts(data, 'email');
  if (!/^[^\s@]+@[^\s@]+$/.test(email)) throw invalid('Geçerli bir e-posta adresi giriniz.');
  return email.toLowerCase();
}

/** Sends a link to a new password. The answer never tells whether the address has an account. */
export const sendPasswordReset = openCallable(readAddress, async (email, origin) => {
  await countUse(LIMIT, email);
  const known = await auth.getUserByEmail(email).catch((error) => {
    if (error.code === 'auth/user-not-found') return null;
    throw error;
  });
  if (!known) return null;
  const link = await linkToSignIn(origin, (page) => auth.generatePasswordResetLink(email, page));
  await sendLetter({
    to: email,
    subject: 'Şifrenizi yenileyin',
    text: `Merhaba,

Keldo hesabınıza yeni bir şifre belirlemek için aşağıdaki bağlantıyı açın:

${link}

Bağlantı kısa süre geçerlidir ve bir kez kullanılabilir. Bu isteği siz yapmadıysanız bu e-postayı dikkate almayın; şifreniz değişmez.

Keldo`,
  });
  return null;
});
