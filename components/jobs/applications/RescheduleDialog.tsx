import { useState } from 'react';
import { Button } from '@/components/ui/Button';
import { TextField } from '@/components/ui/fields/TextField';
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { Application } from '@/services/applications/application';
import { type Seafarer, suggestNewTime } from '@/services/applications/seafarerMoves';
import { tellInBox } from '@/services/messageBox';
import { useMove } from './useMove';

type RescheduleDialogProps = { application: Application | null; user: Seafarer; onClose: () => void };

const asError = (message: string) => `Hata: ${message}`;

/** The seafarer proposes another interview time, in free words. */
export function RescheduleDialog({ application, user, onClose }: RescheduleDialogProps) {
  const [text, setText] = useState('');
  const { move, moving } = useMove(asError);

  function close() {
    setText('');
    onClose();
  }
  const send = () =>
    application &&
    text.trim() &&
    move('send', async () => {
      await suggestNewTime(application, user, text);
      close();
      tellInBox('Zaman öneriniz şirkete iletildi.');
    });

  return (
    <Sheet open={application !== null} onClose={close} insist title="Farklı Bir Zaman Önerin">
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
          <Button type="submit" busy={moving !== null}>
            Gönder
          </Button>
        </div>
      </form>
    </Sheet>
  );
}
