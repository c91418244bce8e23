import { useEffect, useRef, useState } from 'react';
import { Composer } from '@/components/conversation/composer/Composer';
import { tx } from '@/i18n/tx';
import { COLUMN } from './column';
import type { StaffAssistant } from './useStaffAssistant';

type CommandComposerProps = { assistant: StaffAssistant };

export function CommandComposer({ assistant: { send, isWaiting, writeCommand } }: CommandComposerProps) {
  const [text, setText] = useState('');
  const field = useRef<HTMLTextAreaElement>(null);
  useEffect(() => {
    writeCommand.current = (command) => {
      setText(command);
      field.current?.focus();
    };
  }, [writeCommand]);
  const submit = () => {
    if (isWaiting) return;
    setText('');
    send(text);
  };
  return (
    <div className={`${COLUMN} relative z-10 shrink-0 pb-(--foot,16px)`}>
      <Composer
        ref={field}
        look="assistant"
        label={tx("Keldo AI'ye komut ver...")}
        placeholder={tx("Keldo AI'ye komut ver...")}
        text={text}
        onText={setText}
        onSend={submit}
      />
    </div>
  );
}
