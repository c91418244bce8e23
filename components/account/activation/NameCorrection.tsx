/*
 * Shows a warning with two name fields and hands the typed names back to the activation hook,
 * which owns them and does the checking and saving. The form keeps no copy of its own, so each
 * keystroke goes through setNames and comes back as props. Submitting calls confirmNames, which
 * reads the names from the hook's state.
 */
import { TriangleAlert } from 'lucide-react';
import { type FormEvent, useEffect, useRef } from 'react';
import { Button } from '@/components/ui/Button';
import { TextField } from '@/components/ui/fields/TextField';
import type { Activation } from './useActivation';

/**
 * Picked from the hook's return type, so a change of signature there shows up here at compile
 * time.
 */
type NameCorrectionProps = Pick<Activation, 'names' | 'setNames' | 'confirmNames' | 'busy'>;

/** Asks for the names as the registry knows them, when the account's are others. */
export function NameCorrection({ names, setNames, confirmNames, busy }: NameCorrectionProps) {
  const panel = useRef<HTMLFormElement>(null);
  // Runs once on mount: the panel appears in answer to a query, perhaps outside the visible part
  // of the page, and is brought to the middle.
  useEffect(() => {
    panel.current?.scrollIntoView({ block: 'center' });
  }, []);
  // Without preventDefault the browser would submit the form itself and reload the page. The
  // promise is dropped because confirmNames reports a failed save through the hook's message.
  const submit = (event: FormEvent) => {
    event.preventDefault();
    void confirmNames();
  };
  return (
    <form
      ref={panel}
      noValidate
      onSubmit={submit}
      aria-labelledby="name-correction"
      className="space-y-4 rounded-2xl border border-warn-line bg-warn-soft p-4"
    >
      <div role="alert">
        <h2 id="name-correction" className="flex items-center gap-2 text-body font-bold text-warn">
          <TriangleAlert aria-hidden className="size-5 shrink-0" />
          İsim / Soyisim Eşleşmedi
        </h2>
        <p className="mt-1.5 text-sm text-ink">
          Kayıt sırasında girdiğiniz isim, devlet kayıtlarıyla uyuşmuyor. Lütfen doğru bilgilerinizi girin.
        </p>
        <p className="mt-1.5 text-section font-normal text-ink-sub">
          Eğer isim uyuşmazsa lütfen girilen bilgilerin size ait olduğunu kontrol ediniz.
        </p>
      </div>
      <div className="grid grid-cols-2 gap-3">
        <TextField
          label="Ad"
          placeholder="Adınız"
          autoComplete="given-name"
          value={names.firstName}
          onChange={(firstName) => setNames({ ...names, firstName })}
        />
        <TextField
          label="Soyad"
          placeholder="Soyadınız"
          autoComplete="family-name"
          value={names.lastName}
          onChange={(lastName) => setNames({ ...names, lastName })}
        />
      </div>
      <Button type="submit" tone="ocean" busy={busy} className="w-full">
        Devam Et
      </Button>
    </form>
  );
}
