/*
 * Explains how to ask the assistant by WhatsApp and brings together the parts that link and unlink
 * phones. One call of `useLinkedNumbers` feeds the whole card. If the service reports that it is
 * not configured, a badge and a notice stand in for the warning, the code button and the list.
 * There is one error line for both actions: a failed code request and a failed removal write to
 * the same message, so the later one replaces the earlier.
 */
import { TriangleAlert } from 'lucide-react';
import { Badge } from '@/components/ui/Badge';
import { Notice } from '@/components/ui/Notice';
import { WhatsAppIcon } from '@/components/ui/WhatsAppIcon';
import { tx } from '@/i18n/tx';
import { LinkCodeBox } from './LinkCodeBox';
import { LinkedNumberList } from './LinkedNumberList';
import { useLinkedNumbers } from './useLinkedNumbers';

/** Phones from which the company's assistant can be asked. */
export function WhatsAppLinkCard() {
  // Called here and not in the children, because each call has its own state: a second one would
  // neither share the error nor know of removed phones.
  const numbers = useLinkedNumbers();
  // `isComing` turns true only with an answer that says so. During the first read, and after a
  // failed one, the code button and the list are shown.
  const { isComing, error, setError } = numbers;
  return (
    <section
      aria-labelledby="whatsapp-title"
      className="min-w-0 gap-x-8 rounded-2xl border border-line bg-card p-4 text-ink shadow-card [--ground:var(--card)] lg:col-span-2 lg:grid lg:grid-cols-2 lg:p-5"
    >
      <div>
        <header className="mb-3 flex items-center gap-3">
          <span className="grid size-9 shrink-0 place-items-center rounded-xl bg-emerald-100 text-emerald-700 dark:bg-emerald-500/15 dark:text-emerald-300">
            <WhatsAppIcon size={20} color="currentColor" />
          </span>
          <h2 id="whatsapp-title" className="min-w-0 font-bold text-panel">
            {tx("WhatsApp'ı Bağla")}
          </h2>
          {isComing && <Badge>{tx('Yakında')}</Badge>}
        </header>
        <p className="text-ink-sub text-sm">
          {tx(
            "Numaranızı bağlayın, Keldo AI'ya uygulamaya girmeden WhatsApp'tan soru sorun. Yazabilir veya sesli mesaj gönderebilirsiniz.",
          )}
        </p>
        {!isComing && (
          <Notice icon={TriangleAlert} tone="warn" className="mt-3 text-warn!">
            {tx(
              'Bağlanan telefonu elinde tutan herkes şirketinizin aday ve mürettebat bilgilerini görebilir. Ortak kullanılan bir hat bağlamayın.',
            )}
          </Notice>
        )}
      </div>
      <div className="max-lg:mt-3">
        {isComing ? (
          <Notice>
            {tx(
              'WhatsApp hattımız hazırlanıyor. Aktif olduğunda buradan numaranızı bağlayıp Keldo AI ile WhatsApp üzerinden konuşabileceksiniz.',
            )}
          </Notice>
        ) : (
          <>
            {error && (
              <Notice tone="danger" alert className="mb-3 text-danger!">
                {error}
              </Notice>
            )}
            <LinkCodeBox onError={setError} />
            <LinkedNumberList {...numbers} />
          </>
        )}
      </div>
    </section>
  );
}
