import type { AlertOptions } from '@/components/core/alerts/AlertProvider';
import type { Fault } from '@/components/core/useForm';
import { tx } from '@/i18n/tx';
import type { CrewFields } from '@/utils/crew/crewRecord';
import { isPhoneEmpty } from '@/utils/text/formatTurkishPhoneNumber';

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

type Name = keyof CrewFields;
type CrewFault = Fault<CrewFields>;

const fault = (
  title: string,
  message: string,
  fields: Name[],
  type: AlertOptions['type'] = 'error',
): CrewFault => ({ box: { title, message, type }, fields });

/** What is wrong before the question about papers is asked; `isInformed` of a new member alone. */
export function dutyFaults(crew: CrewFields, isInformed: boolean): CrewFault[] {
  const missing = (...names: Name[]) => names.filter((name) => !crew[name]);
  const [person, duty] = [missing('name', 'rank'), missing('joinDate', 'contractMonths')];
  return [
    person.length > 0 && fault(tx('Eksik Bilgi'), tx('Ad ve Rütbe zorunludur.'), person),
    !isInformed &&
      fault(
        tx('Onay Gerekli'),
        tx(
          'Personel hesabı oluşturabilmek için KVKK kapsamında personelin bilgilendirildiğini onaylamanız gerekmektedir.',
        ),
        [],
        'warning',
      ),
    crew.vessel &&
      duty.length > 0 &&
      fault(
        tx('Eksik Bilgi'),
        tx('Gemiye atama yapabilmek için Katılış Tarihi ve Kontrat Süresi girmelisiniz.'),
        duty,
      ),
  ].filter((found) => found !== '' && found !== false);
}

/** What is wrong after it. */
export function contactFaults({ phone, email }: CrewFields): CrewFault[] {
  const missing: Name[] = [];
  if (isPhoneEmpty(phone) || !phone.startsWith('+')) missing.push('phone');
  if (!email) missing.push('email');
  if (missing.length > 0)
    return [
      fault(tx('Eksik Bilgi'), tx('Telefon (+ ülke kodu ile, Örn: +90) ve E-posta zorunludur.'), missing),
    ];
  if (EMAIL.test(email)) return [];
  return [
    fault(tx('Hatalı Bilgi'), tx('Geçerli bir e-posta adresi giriniz (@ işareti zorunludur).'), ['email']),
  ];
}
