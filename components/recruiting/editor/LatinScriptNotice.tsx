/*
 * Asks for the post to be written in Latin letters, either as a quiet reminder or as a warning
 * that names the fields concerned. It only informs; the question before publishing is put by
 * PostEditor.
 */
import { Languages } from 'lucide-react';
import { Notice } from '@/components/ui/Notice';
import { aktifDil } from '@/i18n/aktifDil';
import { tx } from '@/i18n/tx';
import type { CheckedPost } from '@/utils/jobs/checkedPost';
import { latinDisiAlanAdlari } from '@/utils/jobs/postWarnings';

type LatinScriptNoticeProps = { ilan?: CheckedPost };

/** Georgians are reminded beforehand, everybody else once a foreign letter stands in the post. */
export function LatinScriptNotice({ ilan }: LatinScriptNoticeProps) {
  // Without a post there are no names, so only the reminder can appear.
  const names = ilan ? latinDisiAlanAdlari([ilan]) : [];
  const isWarning = names.length > 0;
  // With the language 'ka' the notice is there from the start, and it turns from reminder to
  // warning once names has an entry.
  if (!isWarning && aktifDil() !== 'ka') return null;
  return (
    <Notice
      alert={isWarning}
      icon={Languages}
      tone={isWarning ? 'warn' : 'accent'}
      title={tx('İlanı Latin alfabesiyle yazın')}
    >
      {tx(
        'Başlık, açıklama, gereksinimler ve lokasyonu lütfen Latin alfabesiyle (İngilizce veya Türkçe) yazın. İlanı okuyan denizcilerin çoğu Gürcü alfabesini okuyamaz.',
      )}
      {isWarning && (
        <b className="mt-1 block font-semibold text-warn">
          {tx('Latin dışı harf var: {alanlar}', { alanlar: names.join(', ') })}
        </b>
      )}
    </Notice>
  );
}
