/*
 * A text field whose content can be shown or hidden with the button at its end.
 */
import { Eye, EyeOff, Lock } from 'lucide-react';
import { useState } from 'react';
import { IconButton } from '@/components/ui/IconButton';
import { tx } from '@/i18n/tx';
import { TextField, type TextFieldProps } from './TextField';

/** Say with `autoComplete` whether it is the "current-password" or a "new-password". */
export function PasswordField(props: Omit<TextFieldProps, 'type' | 'trailing'>) {
  // Starts hidden. `type` is set after `{...props}`, so this state alone decides it, while a
  // caller's `icon` does replace the lock.
  const [shown, setShown] = useState(false);
  return (
    <TextField
      icon={Lock}
      {...props}
      type={shown ? 'text' : 'password'}
      autoCapitalize="none"
      spellCheck={false}
      trailing={
        <IconButton
          icon={shown ? EyeOff : Eye}
          label={tx(shown ? 'Şifreyi gizle' : 'Şifreyi göster')}
          onClick={() => setShown(!shown)}
        />
      }
    />
  );
}
