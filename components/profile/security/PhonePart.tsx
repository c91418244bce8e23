/*
 * Shows the phone number of the profile and whether it is verified. The number can't be edited
 * here: the field is read-only and a missing number shows as an empty field with its placeholder.
 * The verification flag picks the badge and also decides whether the code button appears.
 */
import { Check, Phone, TriangleAlert } from 'lucide-react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { Badge } from '@/components/ui/Badge';
import { Button } from '@/components/ui/Button';
import { TextField } from '@/components/ui/fields/TextField';
import type { Profile } from '@/services/account/accountDocument';
import { SecurityPart } from './SecurityPart';

export function PhonePart({ phone, isPhoneVerified }: Pick<Profile, 'phone' | 'isPhoneVerified'>) {
  const { showAlert } = useAlert();
  // Sends nothing, despite its name: it tells the user that verification by SMS is switched off at
  // present. No state changes, so the badge and the button stay as they were.
  const sendCode = () =>
    void showAlert({ type: 'info', title: 'Bilgi', message: 'SMS doğrulama şu an devre dışı.' });
  return (
    <SecurityPart
      title="Telefon Numarası"
      icon={Phone}
      state={
        isPhoneVerified ? (
          <Badge tone="ok" icon={Check}>
            Doğrulanmış
          </Badge>
        ) : (
          <Badge tone="danger" icon={TriangleAlert}>
            Doğrula
          </Badge>
        )
      }
    >
      <div className="flex items-center gap-2 cramped:flex-wrap">
        <TextField
          type="tel"
          aria-label="Telefon Numarası"
          readOnly
          value={phone ?? ''}
          placeholder="+90..."
          className="min-w-0 flex-1 cramped:basis-full"
        />
        {!isPhoneVerified && (
          <Button tone="soft" className="min-h-13" onClick={sendCode}>
            Kod Al
          </Button>
        )}
      </div>
    </SecurityPart>
  );
}
