import { tx } from '@/i18n/tx';

const UNREACHABLE = /erişilemedi|EAI|ENOTFOUND|fetch|unavailable/;

/** Why nothing was found; an address that cannot be reached is taken out of its field. */
export function aiFillMessage(url: string, error = ''): { message: string; url: string } {
  if (url && UNREACHABLE.test(error))
    return {
      message: tx(
        'Web sitesine erişilemedi. Lütfen aşağıdaki metin kutusuna "Hakkımızda" içeriğinizi yapıştırın.',
      ),
      url: '',
    };
  return { message: error || tx('AI bilgi çıkaramadı. Lütfen metni elle yapıştırın.'), url };
}
