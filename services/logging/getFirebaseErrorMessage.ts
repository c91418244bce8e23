import { tx, txk } from '@/i18n/tx';
import { codeOf, messageOf } from '@/utils/errorFields';

const NO_CONNECTION = txk('Sunucuya bağlanılamadı. İnternet bağlantınızı kontrol edin.');
const CANCELLED = txk('İşlem iptal edildi.');
/** Also in the browsers' own words for a request, or a part of the program, that did not come. */
export const UNREACHED = /network|failed to fetch|load failed|imported module|importing a module/i;

const MESSAGES = new Map([
  [
    'auth/invalid-credential',
    txk('Kullanıcı bilgileri doğrulanamadı. Lütfen e-posta ve şifrenizi kontrol edin.'),
  ],
  ['auth/user-not-found', txk('Bu e-posta adresine ait bir hesap bulunamadı.')],
  ['auth/wrong-password', txk('Girilen şifre hatalı. Lütfen tekrar deneyin.')],
  ['auth/user-disabled', txk('Bu kullanıcı hesabı askıya alınmıştır. Lütfen destek ile iletişime geçin.')],
  [
    'auth/account-exists-with-different-credential',
    txk('Bu e-posta adresi farklı bir giriş yöntemi (örneğin Google) ile zaten kayıtlı.'),
  ],
  ['auth/email-already-in-use', txk('Bu e-posta adresi zaten kullanımda.')],
  ['auth/invalid-email', txk('Geçersiz e-posta formatı. Lütfen doğru bir e-posta adresi girin.')],
  ['auth/weak-password', txk('Şifre güvenlik gereksinimlerini karşılamıyor (en az 6 karakter olmalı).')],
  [
    'auth/password-does-not-meet-requirements',
    txk(
      'Şifre güvenlik politikasına uymuyor. Lütfen en az bir büyük harf, bir küçük harf ve en az 8 karakter kullandığınızdan emin olun.',
    ),
  ],
  [
    'auth/too-many-requests',
    txk(
      'Çok fazla başarısız deneme. Güvenlik nedeniyle hesabınız geçici olarak kilitlendi. Lütfen bir süre bekleyin.',
    ),
  ],
  ['auth/network-request-failed', NO_CONNECTION],
  ['auth/popup-closed-by-user', txk('Giriş penceresi kapatıldı.')],
  ['auth/cancelled-popup-request', CANCELLED],
  [
    'auth/operation-not-allowed',
    txk('Bu giriş yöntemi şu an aktif değil. Lütfen farklı bir yöntem deneyin.'),
  ],
  ['auth/requires-recent-login', txk('Bu işlem için güvenlik nedeniyle yeniden giriş yapmalısınız.')],
  ['12501', txk('Giriş iptal edildi.')],
  ['12502', txk('İşlem zaten devam ediyor.')],
  ['12500', txk('Google ile giriş yapılamadı. Lütfen tekrar deneyin.')],
  ['PLAY_SERVICES_NOT_AVAILABLE', txk('Google Play Hizmetleri güncel değil veya eksik.')],
]);

function turkishMessage(error: unknown): string | undefined {
  if (!error) return txk('Bilinmeyen bir hata oluştu.');
  const known = MESSAGES.get(codeOf(error) ?? '');
  if (known) return known;
  const message = messageOf(error);
  if (UNREACHED.test(message)) return NO_CONNECTION;
  return /cancel/i.test(message) ? CANCELLED : undefined;
}

/**
 * What a person is told about a failed sign-in or backend call, in the language of the page; `otherwise` where the
 * failure has no sentence of its own.
 */
export function getFirebaseErrorMessage(error: unknown, otherwise?: string): string {
  const known = turkishMessage(error);
  if (!known && otherwise) return otherwise;
  return tx(known ?? txk('İşlem gerçekleştirilemedi. Lütfen tekrar deneyin.'));
}
