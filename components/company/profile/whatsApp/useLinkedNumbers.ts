import { useEffect, useState } from 'react';
import { tx } from '@/i18n/tx';
import type { LinkedNumber } from '@/services/company/whatsAppLink';
import { failureText } from '@/services/logging/failureText';

/** Read once: a phone that is linked meanwhile shows when the card is opened anew. */
export function useLinkedNumbers() {
  const [{ links, configured, loading }, setNumbers] = useState({
    links: [] as readonly LinkedNumber[],
    configured: false,
    loading: true,
  });
  const [error, setError] = useState('');
  const [leaving, setLeaving] = useState<string>();

  useEffect(() => {
    let isOver = false;
    import('@/services/company/whatsAppLinks')
      .then((service) => service.listWhatsAppLinks())
      .then(
        (found) => isOver || setNumbers({ ...found, loading: false }),
        () => {
          if (isOver) return;
          setNumbers((last) => ({ ...last, loading: false }));
          setError(tx('Bağlı numaralar okunamadı.'));
        },
      );
    return () => {
      isOver = true;
    };
  }, []);

  const unlink = async (phone: string) => {
    setLeaving(phone);
    setError('');
    try {
      const service = await import('@/services/company/whatsAppLinks');
      await service.unlinkWhatsApp(phone);
      setNumbers((last) => ({ ...last, links: last.links.filter((link) => link.phone !== phone) }));
    } catch (failure) {
      setError(failureText(failure, tx('Bağlantı kaldırılamadı.')));
    }
    setLeaving(undefined);
  };
  return { links, configured, loading, error, setError, leaving, unlink };
}
