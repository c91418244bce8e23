import type { AlertType } from '@/components/core/alerts/AlertProvider';
import { txk } from '@/i18n/tx';
import type { GoogleRefusal } from '@/services/account/googleUser';
import type { Problem } from './formChecks';

export type Notice = Problem & { type: AlertType };

/** Why an account that Google knows may not come in this way. */
export const REFUSALS: Record<GoogleRefusal, Notice> = {
  notLinked: {
    type: 'warning',
    title: txk('Google Girişi Devre Dışı'),
    message: txk(
      'Bu hesap Google ile bağlantılandırılmamış. Lütfen email ve şifrenizle giriş yapın. Profilinizden Google hesabınızı bağlayabilirsiniz.',
    ),
  },
  banned: {
    type: 'error',
    title: txk('Erişim Engellendi'),
    message: txk('Hesabınız sistem yöneticileri tarafından askıya alınmıştır.'),
  },
  company: {
    type: 'warning',
    title: txk('Google Girişi Kullanılamaz'),
    message: txk('Şirket hesapları Google ile giriş yapamaz. Lütfen e-posta ve şifrenizle giriş yapın.'),
  },
};

type PopupFailure = {
  /** None: the person has closed the window and knows it. */
  notice?: Notice;
  /** Context of the record in the error log, where the failure is worth one. */
  log?: string;
  /** The way in is the password. */
  leadsToLogin?: boolean;
};

/** By the code of a failed popup; any other is logged as "google_auth". */
export const POPUP_FAILURES: Record<string, PopupFailure> = {
  SIGN_IN_CANCELLED: {},
  IN_PROGRESS: {},
  PLAY_SERVICES_NOT_AVAILABLE: {
    notice: {
      type: 'error',
      title: txk('Hata'),
      message: txk('Google Play Hizmetleri güncel değil veya yok.'),
    },
  },
  '10': {
    log: 'google_auth_developer_error',
    notice: {
      type: 'error',
      title: txk('Google Girişi Yapılandırılamadı'),
      message: txk(
        'Play Store doğrulama anahtarı (SHA-1) eşleşmedi. Lütfen Play Console SHA-1 anahtarının Firebase Console’a eklendiğinden emin olun.',
      ),
    },
  },
  'auth/credential-already-in-use': {
    notice: {
      type: 'warning',
      title: txk('Google Hesabı Bağlı'),
      message: txk('Bu Google hesabı başka bir kullanıcıyla zaten bağlı.'),
    },
  },
  'auth/account-exists-with-different-credential': {
    leadsToLogin: true,
    notice: {
      type: 'warning',
      title: txk('Hesap Zaten Var'),
      message: txk(
        'Bu e-posta adresi e-posta/şifre ile kayıtlı. Lütfen şifrenizle giriş yapın, ardından profilden Google hesabınızı bağlayabilirsiniz.',
      ),
    },
  },
};
