/*
 * Collects a contact message, checks it, stores it and empties itself after success. The whole
 * draft lives in one state object: the text fields reach it through useForm, the photo through
 * change directly. Sending goes through the checks first and then to the storing module, which
 * loads on demand; focus anywhere in the form already starts that load, so it is often there by
 * the time of sending.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { useForm } from '@/components/core/useForm';
import { TextArea } from '@/components/ui/fields/TextArea';
import { TextField } from '@/components/ui/fields/TextField';
import { CARD_BOX } from '@/components/website/frame/SectionCard';
import { tellInBox } from '@/services/messageBox';
import {
  type ContactMessage,
  EMPTY_MESSAGE,
  isFilledIn,
  messageFault,
} from '@/services/website/contactMessage';
import { countSentMessage, isLimitReached } from '@/services/website/dailyLimit';
import { quietly } from '@/utils/quietly';
import { PhotoRow } from './PhotoRow';
import { SendButton } from './SendButton';

/**
 * In milliseconds: the success state is seen for 3 seconds before the form is emptied.
 */
const SUCCESS_STAYS = 3000;

/** The part that talks to the backend: fetched when somebody starts to write, not with the page. */
const loadStore = () => import('@/services/website/storeContactMessage');

export function ContactForm() {
  const [message, setMessage] = useState(EMPTY_MESSAGE);
  const [sent, setSent] = useState(false);
  // Merges into the latest state, so two changes in quick succession don't undo each other.
  const change = (part: Partial<ContactMessage>) => setMessage((old) => ({ ...old, ...part }));
  const { busy, run, field, refuse, submit } = useForm(message, change);
  const form = useRef<HTMLFormElement>(null);

  // What was written before the page's script had arrived.
  useEffect(() => {
    // FormData holds only inputs with a name. The file input in PhotoRow has none, so the photo in
    // the state is not overwritten.
    const typed = Object.fromEntries(new FormData(form.current!)) as Partial<ContactMessage>;
    // An untouched form yields only empty strings, and then no state is set.
    if (Object.values(typed).some(Boolean)) setMessage((old) => ({ ...old, ...typed }));
  }, []);

  // An incomplete form stops without a word, a faulty one goes to refuse, and a used-up daily
  // limit is told in a box. None of these reaches the backend.
  const sendContactMessage = submit(async () => {
    if (!isFilledIn(message)) return;
    const fault = messageFault(message);
    if (fault) return refuse(fault);
    if (isLimitReached())
      return tellInBox('Güvenlik nedeniyle günde en fazla 3 kez mesaj gönderebilirsiniz.');
    await run(async () => {
      // Loading the module and storing the message share one try, so a failed download is reported
      // like a failed store. The return skips the counting below: a failed attempt uses up none of
      // the day's messages.
      try {
        const { storeContactMessage } = await loadStore();
        await storeContactMessage(message);
      } catch {
        return tellInBox('Mesajınız gönderilemedi. Lütfen daha sonra tekrar deneyin.');
      }
      countSentMessage();
      setSent(true);
      // Not awaited, so run is finished before the fields are cleared.
      setTimeout(() => {
        setSent(false);
        setMessage(EMPTY_MESSAGE);
      }, SUCCESS_STAYS);
    });
  });

  // The name attribute equals the key in ContactMessage, which lets the effect above merge what
  // FormData read without any mapping.
  const named = (name: 'name' | 'email' | 'phone' | 'subject' | 'message') => ({ name, ...field(name) });
  return (
    <form
      ref={form}
      noValidate
      onSubmit={sendContactMessage}
      onFocus={() => void loadStore().catch(quietly)}
      className={`${CARD_BOX} space-y-5 [--card:#0b0d12]`}
    >
      <h2 className="font-bold text-[18px] leading-6">Mesaj Gönder</h2>
      <TextField
        label={<Required>Ad Soyad</Required>}
        placeholder="Örnek: Deniz Kumsal"
        autoComplete="name"
        aria-required
        {...named('name')}
      />
      <div className="grid grid-cols-1 gap-5 md:grid-cols-2">
        {/* Not of the type "email": the browser would change what was typed. */}
        <TextField
          label={<Required>E-Posta Adresiniz</Required>}
          placeholder="deniz@ornek.com"
          inputMode="email"
          autoComplete="email"
          autoCapitalize="none"
          spellCheck={false}
          aria-required
          {...named('email')}
        />
        <TextField
          label={<Required>Telefon Numaranız</Required>}
          placeholder="0500 000 00 00"
          type="tel"
          autoComplete="tel"
          aria-required
          {...named('phone')}
        />
      </div>
      <TextField label="Konu" placeholder="Sertifika Onayı Hk." {...named('subject')} />
      <TextArea
        label={<Required>Mesajınız</Required>}
        placeholder="Size nasıl yardımcı olabiliriz?"
        rows={4}
        aria-required
        {...named('message')}
      />
      <PhotoRow photo={message.photo} onChange={(photo) => change({ photo })} />
      <SendButton isFilledIn={isFilledIn(message)} sending={busy} sent={sent} />
    </form>
  );
}

/**
 * The star is hidden from assistive technology because the fields say the same with aria-required.
 */
const Required = ({ children }: { children: ReactNode }) => (
  <>
    {children}{' '}
    <span aria-hidden className="text-red-500">
      *
    </span>
  </>
);
