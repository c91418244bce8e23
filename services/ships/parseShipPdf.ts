import { tx } from '@/i18n/tx';
import { callFunction } from '@/services/backend/callFunction';
import { requireConnection } from '@/services/backend/requireConnection';
import { pause } from '@/utils/pause';
import type { ShipParticulars } from '@/utils/ships/shipParticulars';

const PAUSE = 2_000;
const isTransientAiError = (message: string) =>
  /503|500|overloaded|unavailable|deadline/.test(message.toLowerCase());

/** What people read for a failed call. The first fitting row decides. */
function explain({ message, code }: Error & { code?: string }): string {
  if (code === 'functions/resource-exhausted') return message; // the company's own limit
  if (message.includes('429'))
    return tx('Yapay zeka kotası doldu (Rate Limit). Lütfen 1 dakika sonra tekrar deneyin.');
  if (/403|PERMISSION_DENIED|denied access/.test(message))
    return tx(
      'Yetki hatası: Yapay zeka servisine erişim reddedildi. Lütfen daha sonra tekrar deneyin veya manuel girin.',
    );
  if (isTransientAiError(message))
    return tx(
      'Yapay zeka servisi şu anda yoğun. Otomatik tekrar denendi ama başarısız oldu. Lütfen birkaç dakika sonra tekrar deneyin veya manuel girin.',
    );
  if (/işlenemedi|boş veya geçersiz|Veri çıkarılamadı/.test(message))
    return tx(
      'Bu belgenin düzeni yapay zeka tarafından net okunamadı (karmaşık tablo veya taranmış görüntü olabilir). Lütfen manuel olarak girin.',
    );
  return tx('Beklenmeyen bir hata oluştu. Lütfen tekrar deneyin veya manuel girin.');
}

/** Reads a ship's particulars out of a PDF or picture. Fails with a sentence that can be shown. */
export async function parseShipPdf(
  base64Data: string,
  mimeType = 'application/pdf',
): Promise<ShipParticulars> {
  if (!base64Data) throw new Error(tx('Dosya okunamadı (Base64 verisi boş).'));
  await requireConnection();
  const read = () => callFunction<ShipParticulars>('parseShipPdf', { base64Data, mimeType });
  try {
    return await read().catch(async (error: Error) => {
      if (!isTransientAiError(error.message)) throw error;
      await pause(PAUSE);
      return read();
    });
  } catch (error) {
    throw new Error(explain(error as Error));
  }
}
