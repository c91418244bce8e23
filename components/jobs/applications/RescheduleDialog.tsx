import { useState } from 'react';
import { Button } from '@/components/ui/Button';
import { Sheet } from '@/components/ui/Sheet';
import { TextField } from '@/components/ui/TextField';
import type { Application } from '@/services/jobs/application';
import { moveErrorMessage } from '@/services/jobs/moveApplication';
import { type Seafarer, suggestNewTime } from '@/services/jobs/seafarerMoves';

type RescheduleDialogProps = { application: Application | null; user: Seafarer; onClose: () => void };

/** The seafarer proposes another interview time, in free words. */
export function RescheduleDialog({ application, user, onClose }: RescheduleDialogProps) {
  const [text, setText] = useState('');
  const [isSending, setSending] = useState(false);

  function close() {
    setText('');
    onClose();
  }
  async function send() {
    if (!application || !text.trim() || isSending) return;
    setSending(true);
    try {
      await suggestNewTime(application, user, text);
      close();
      alert('Zaman öneriniz şirkete iletildi.');
    } catch (error) {
      alert(`Hata: ${moveErrorMessage(error)}`);
    } finally {
      setSending(false);
    }
  }

  return (
    <Sheet open={application !== null} onClose={close} title="Farklı Bir Zaman Önerin">
      <form
        onSubmit={(event) => {
          event.preventDefault();
          send();
        }}
      >
        <TextField
          label="Görüşme için uygun olduğunuz tarihi ve saati belirtebilirsiniz."
          placeholder="Örn: 15 Haziran, 14:00"
          value={text}
          onChange={setText}
        />
        <div className="mt-6 grid grid-cols-2 gap-3">
          <Button tone="plain" onClick={close}>
            Vazgeç
          </Button>
          <Button type="submit" busy={isSending}>
            Gönder
          </Button>
        </div>
      </form>
    </Sheet>
  );
}
