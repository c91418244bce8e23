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

type ContactTrouble = { isMissing: boolean; fields: Name[] };

/** Contact data that an account could not be made with. */
export function contactTrouble({ phone, email }: CrewFields): ContactTrouble | undefined {
  const fields: Name[] = [];
  if (isPhoneEmpty(phone) || !phone.startsWith('+')) fields.push('phone');
  if (!email) fields.push('email');
  if (fields.length > 0) return { isMissing: true, fields };
  return EMAIL.test(email) ? undefined : { isMissing: false, fields: ['email'] };
}

/** What is wrong after it. */
export function contactFaults(crew: CrewFields): CrewFault[] {
  const found = contactTrouble(crew);
  if (!found) return [];
  return [
    found.isMissing
      ? fault(
          tx('Eksik Bilgi'),
          tx('Telefon (+ ülke kodu ile, Örn: +90) ve E-posta zorunludur.'),
          found.fields,
        )
      : fault(
          tx('Hatalı Bilgi'),
          tx('Geçerli bir e-posta adresi giriniz (@ işareti zorunludur).'),
          found.fields,
        ),
  ];
}
