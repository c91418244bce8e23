/*
 * Holds the consent tick and wraps form actions so that they run only once it is set. Callers put
 * box inside their form and pass withConsent(action) as its onSubmit.
 */
import { type FormEvent, useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { CheckBox } from '@/components/ui/fields/CheckBox';

/** Dimmed, but it answers: with what is missing. */
const DIMMED = 'bg-surface-hover! text-ink-sub!';

/** Without the tick nothing is asked for. */
export function useConsent() {
  const { showAlert } = useAlert();
  // Starts unticked and is kept in component state alone, so consent is asked for again after a
  // remount.
  const [isGiven, setGiven] = useState(false);
  const withConsent = (act: () => void) => (event: FormEvent) => {
    // Must come before the check: with or without consent, the browser would otherwise submit the
    // form and reload the page.
    event.preventDefault();
    if (isGiven) return act();
    void showAlert({
      type: 'warning',
      cancelText: null,
      title: 'Onay Gerekli',
      message: 'Lütfen veri doğrulama ve rıza onayını kabul edin.',
    });
  };
  const box = (
    <CheckBox compact checked={isGiven} onChange={setGiven} className="mt-4 [&_label]:text-[12.5px]/[18px]">
      Sertifikalarımın otomatik doğrulanması ve süre takibinin yapılabilmesi için bilgilerimin Ulaştırma
      Bakanlığı kayıtlarıyla sorgulanmasını <b className="text-ink">onaylıyorum</b>. (Resmi belgeniz
      depolanmaz; sadece belge adı ve geçerlilik tarihi süre takibi için kaydedilir.)
    </CheckBox>
  );
  // The button is dimmed by style and not disabled, since a disabled one could not submit and the
  // warning would not appear.
  return { withConsent, box, buttonLook: isGiven ? '' : DIMMED };
}
export type Consent = ReturnType<typeof useConsent>;
