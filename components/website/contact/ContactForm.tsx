import { type FormEvent, type ReactNode, useEffect, useRef, useState } from 'react';
import { TextArea } from '@/components/ui/TextArea';
import { TextField } from '@/components/ui/TextField';
import { CARD_BOX } from '@/components/website/frame/SectionCard';
import {
  type ContactMessage,
  EMPTY_MESSAGE,
  isFilledIn,
  messageFault,
} from '@/services/website/contactMessage';
import { countSentMessage, isLimitReached } from '@/services/website/dailyLimit';
import { PhotoRow } from './PhotoRow';
import { SendButton } from './SendButton';

const SUCCESS_STAYS = 3000;

/** The part that talks to the backend: fetched when somebody starts to write, not with the page. */
const loadStore = () => import('@/services/website/storeContactMessage');

export function ContactForm() {
  const [message, setMessage] = useState(EMPTY_MESSAGE);
  const [sending, setSending] = useState(false);
  const [sent, setSent] = useState(false);
  const change = (part: Partial<ContactMessage>) => setMessage((old) => ({ ...old, ...part }));
  const form = useRef<HTMLFormElement>(null);

  // What was written before the page's script had arrived.
  useEffect(() => {
    const typed = Object.fromEntries(new FormData(form.current!)) as Partial<ContactMessage>;
    if (Object.values(typed).some(Boolean)) setMessage((old) => ({ ...old, ...typed }));
  }, []);

  const sendContactMessage = async () => {
    if (!isFilledIn(message)) return;
    const fault = messageFault(message);
    if (fault) return alert(fault);
    if (isLimitReached()) return alert('Güvenlik nedeniyle günde en fazla 3 kez mesaj gönderebilirsiniz.');
    setSending(true);
    try {
      const { storeContactMessage } = await loadStore();
      await storeContactMessage(message);
    } catch {
      alert('Mesajınız gönderilemedi. Lütfen daha sonra tekrar deneyin.');
      return setSending(false);
    }
    countSentMessage();
    setSent(true);
    setSending(false);
    setTimeout(() => {
      setSent(false);
      setMessage(EMPTY_MESSAGE);
    }, SUCCESS_STAYS);
  };
  const submit = (event: FormEvent) => {
    event.preventDefault();
    void sendContactMessage();
  };

  const field = (name: 'name' | 'email' | 'phone' | 'subject' | 'message') => ({
    name,
    value: message[name],
    onChange: (text: string) => change({ [name]: text }),
  });
  return (
    <form
      ref={form}
      noValidate
      onSubmit={submit}
      onFocus={() => void loadStore().catch(() => {})}
      className={`${CARD_BOX} space-y-5 [--card:#0b0d12]`}
    >
      <h2 className="font-bold text-[18px] leading-6">Mesaj Gönder</h2>
      <TextField
        label={<Required>Ad Soyad</Required>}
        placeholder="Örnek: Deniz Kumsal"
        autoComplete="name"
        aria-required
        {...field('name')}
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
          {...field('email')}
        />
        <TextField
          label={<Required>Telefon Numaranız</Required>}
          placeholder="0500 000 00 00"
          type="tel"
          autoComplete="tel"
          aria-required
          {...field('phone')}
        />
      </div>
      <TextField label="Konu" placeholder="Sertifika Onayı Hk." {...field('subject')} />
      <TextArea
        label={<Required>Mesajınız</Required>}
        placeholder="Size nasıl yardımcı olabiliriz?"
        rows={4}
        aria-required
        {...field('message')}
      />
      <PhotoRow photo={message.photo} onChange={(photo) => change({ photo })} />
      <SendButton isFilledIn={isFilledIn(message)} sending={sending} sent={sent} />
    </form>
  );
}

const Required = ({ children }: { children: ReactNode }) => (
  <>
    {children}{' '}
    <span aria-hidden className="text-red-500">
      *
    </span>
  </>
);
