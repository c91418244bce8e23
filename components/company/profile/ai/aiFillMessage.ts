import { tx } from '@/i18n/tx';
import type { ProfileAnalysis } from '@/services/company/profile/analyzeCompanyProfile';

const UNREACHABLE = /erişilemedi|EAI|ENOTFOUND|fetch/;

/** Why nothing was found; an address that cannot be reached is taken out of its field. */
export function aiFillMessage(url: string, answer: ProfileAnalysis | undefined) {
  if (!answer) return { message: tx('AI analiz başarısız. Lütfen tekrar deneyin.'), url };
  const { error = '' } = answer;
  if (url && UNREACHABLE.test(error))
    return {
      message: tx(
        'Web sitesine erişilemedi. Lütfen aşağıdaki metin kutusuna "Hakkımızda" içeriğinizi yapıştırın.',
      ),
      url: '',
    };
  return { message: error || tx('AI bilgi çıkaramadı. Lütfen metni elle yapıştırın.'), url };
}
