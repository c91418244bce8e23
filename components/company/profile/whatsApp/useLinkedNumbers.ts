/*
 * Reads the company's linked phones and removes single ones, keeping the error text that the whole
 * card shares.
 */
import { useState } from 'react';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { tx } from '@/i18n/tx';
import { useLoaded } from '@/services/backend/useLoaded';
import { failureText } from '@/services/logging/failureText';

const whatsAppLinks = () => import('@/services/company/whatsAppLinks');
const readLinks = async () => (await whatsAppLinks()).listWhatsAppLinks();

/** Read once: a phone that is linked meanwhile shows when the card is opened anew. */
export function useLinkedNumbers() {
  const { value, status, reload } = useLoaded(useCompanyUid(), readLinks);
  // Phones removed since the read. The loaded value is not fetched again after a removal, so they
  // are filtered out of it below.
  const [removed, setRemoved] = useState<readonly string[]>([]);
  const [error, setError] = useState('');
  const [leaving, setLeaving] = useState<string>();
  const items = value?.links.filter(({ phone }) => !removed.includes(phone)) ?? [];

  const unlink = async (phone: string) => {
    setLeaving(phone);
    setError('');
    try {
      await (await whatsAppLinks()).unlinkWhatsApp(phone);
      // Added only after the service has agreed, and onto the latest list, since two removals may
      // overlap.
      setRemoved((last) => [...last, phone]);
    } catch (failure) {
      setError(failureText(failure, tx('Bağlantı kaldırılamadı.')));
    }
    // Reached after a failure too, because the catch does not throw on.
    setLeaving(undefined);
  };
  return {
    links: { items, status, reload },
    /** The service is still to come. */
    isComing: value?.configured === false,
    error,
    setError,
    leaving,
    unlink,
  };
}
