/*
 * Collects a short note in a sheet and sends it as a request to use the platform without papers.
 * An empty note is refused before anything is sent. While a request is on its way the caller is
 * told through `onSending`; success closes the sheet, and failure leaves it open with the note
 * still in it.
 */
import { FlaskConical } from 'lucide-react';
import { useId, useState } from 'react';
import { useForm } from '@/components/core/useForm';
import { Button } from '@/components/ui/Button';
import { TextArea } from '@/components/ui/fields/TextArea';
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { tx } from '@/i18n/tx';
import { tellInBox } from '@/services/messageBox';

/**
 * `onSending` is called with true and later with false for each request that starts, so the caller
 * can hold back what must not happen meanwhile.
 */
type TestRequestProps = OverlayProps & { uid: string; onSending: (isSending: boolean) => void };

/** Asks Keldo's staff to let a company in without papers, to try it. */
export function TestRequest({ uid, onSending, open, onClose }: TestRequestProps) {
  // The submit button sits in the sheet's footer, outside the form, and reaches it only through
  // this id.
  const formId = useId();
  const [note, setNote] = useState('');
  // A change may come without a note; it then counts as empty text.
  const { busy, run, field, refuse, submit } = useForm({ note }, (change) => setNote(change.note ?? ''));
  const send = async () => {
    // Spaces alone do not count as a note. The refusal names the field and returns before `run`,
    // so `onSending` is not called.
    if (!note.trim()) {
      const message = tx('Lütfen test amacınızı kısaca açıklayın.');
      return refuse({ box: { type: 'error', title: tx('Eksik Bilgi'), message }, fields: ['note'] });
    }
    await run(async () => {
      // Raised before the import, so the time spent loading the code is covered too.
      onSending(true);
      try {
        const { requestTestUse } = await import('@/services/company/registration');
        await requestTestUse(uid, note.trim());
        // Closes only after the request was accepted; a rejection skips this and the success
        // message.
        onClose();
        tellInBox(tx('Test talebiniz başarıyla alındı.'));
      } catch {
        tellInBox(tx('Talebiniz iletilirken bir sorun oluştu.'));
      } finally {
        // Runs after success and failure alike; without it the caller would go on believing that a
        // request is under way.
        onSending(false);
      }
    });
  };
  return (
    <Sheet
      open={open}
      onClose={onClose}
      insist
      title={tx('Test Talebi')}
      mark={<FlaskConical aria-hidden className="size-6 text-accent-ink" />}
      footer={
        <Button size="lg" tone="accent" type="submit" form={formId} busy={busy} className="w-full">
          {tx('Talebi İlet')}
        </Button>
      }
    >
      <form id={formId} noValidate onSubmit={submit(send)}>
        <p className="mb-4 text-[15px]/6 text-ink-sub">
          {tx(
            'Platformu test amaçlı kullanmak istediğinizi belirtmek için lütfen kısa bir açıklama veya not yazın (Örn: Demo amacıyla hesap oluşturuyorum).',
          )}
        </p>
        <TextArea
          rows={4}
          maxLength={5000}
          aria-label={tx('Not')}
          placeholder={tx('Test talebi notunuz...')}
          {...field('note')}
        />
      </form>
    </Sheet>
  );
}
