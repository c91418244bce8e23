/*
 * Turns crew values into a list of faults, each with the text of a message box and the fields to
 * mark. The checks come in two stages, because `useCrewForm` asks about doubtful papers between
 * them: `dutyFaults` first, `contactFaults` after. The functions only read their arguments, and an
 * empty list means that nothing stands in the way.
 */
import type { AlertOptions } from '@/components/core/alerts/AlertProvider';
import type { Fault } from '@/components/core/useForm';
import { tx } from '@/i18n/tx';
import { CREW_EXPIRY_FIELDS, type CrewFields } from '@/utils/crew/crewRecord';
import { isCalendarDay } from '@/utils/dates/crewDates';
import { isPhoneEmpty } from '@/utils/text/formatTurkishPhoneNumber';
import { isEmail } from '@/utils/text/isEmail';

/**
 * Every field that must hold a calendar day; `wrongValues` picks the typed dates by it.
 */
const DATES = new Set<keyof CrewFields>(['joinDate', ...CREW_EXPIRY_FIELDS]);

/** "+90" and not exactly ten digits more. "+90" alone is no number yet. */
const isShortTurkishPhone = (phone: string) =>
  !isPhoneEmpty(phone) && /^\+90(?!\d{10}$)/.test(phone.replace(/\s/g, ''));

/**
 * The pattern admits plain digits without a leading zero, so "120" passes while "0", "06", "1.5"
 * and "121" fail.
 */
const isMonthCount = (text: string) => /^[1-9]\d*$/.test(text) && Number(text) <= 120;

type Name = keyof CrewFields;
type CrewFault = Fault<CrewFields>;

const fault = (
  title: string,
  message: string,
  fields: Name[],
  type: AlertOptions['type'] = 'error',
): CrewFault => ({ box: { title, message, type }, fields });

/** What is wrong before the question about papers is asked; `isInformed` of a new member alone. */
export function dutyFaults(crew: CrewFields, before: CrewFields, isInformed: boolean): CrewFault[] {
  const missing = (...names: Name[]) => names.filter((name) => !crew[name]);
  const [person, duty] = [missing('name', 'rank'), missing('joinDate', 'contractMonths')];
  // The order counts: the caller passes the first fault to `refuse` ahead of the others. A
  // condition that does not hold leaves false, or "" where no ship is set, and the filter at the
  // end removes both.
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
    ...wrongValues(crew, before).map(({ note, fields }) => fault(tx('Hatalı Bilgi'), note, fields)),
  ].filter((found) => found !== '' && found !== false);
}

type WrongValues<Name> = { note: string; fields: Name[] };

/** What was typed and cannot be right. A stored text, as "süresiz" for a date, stays while nobody changes it. */
export function wrongValues<Values extends Partial<CrewFields>>(
  values: Values,
  before: Partial<CrewFields>,
): WrongValues<keyof CrewFields & keyof Values>[] {
  type Own = keyof CrewFields & keyof Values;
  // An emptied field is skipped here, since nothing in it can be wrong. Whether it may be empty is
  // for the checks on missing fields.
  const typed = (Object.keys(values) as Own[]).filter(
    (name) => values[name] && values[name] !== before[name],
  );
  const dates = typed.filter((name) => DATES.has(name) && !isCalendarDay(values[name]));
  const length = typed.filter((name) => name === 'contractMonths' && !isMonthCount(values[name]!));
  const phone = typed.filter((name) => name === 'phone' && isShortTurkishPhone(values[name]!));
  return [
    { note: tx('Takvimde böyle bir gün yok.'), fields: dates },
    { note: tx('Ay sayısını tam sayı olarak yazın (en çok 120).'), fields: length },
    { note: tx('Geçerli bir telefon numarası giriniz.'), fields: phone },
  ].filter(({ fields }) => fields.length > 0);
}

type ContactTrouble = { isMissing: boolean; fields: Name[] };

/** Contact data that an account could not be made with. */
export function contactTrouble({ phone, email }: CrewFields): ContactTrouble | undefined {
  const fields: Name[] = [];
  // A number without its country code, such as "0532 111 22 33", is reported as missing, not as
  // wrong.
  if (isPhoneEmpty(phone) || !phone.startsWith('+')) fields.push('phone');
  if (!email) fields.push('email');
  // Missing data comes before a malformed address: no phone with the e-mail "efe" names the phone
  // alone, and the address is judged once both are there.
  if (fields.length > 0) return { isMissing: true, fields };
  return isEmail(email) ? undefined : { isMissing: false, fields: ['email'] };
}

/** What is wrong after it. */
export function contactFaults(crew: CrewFields): CrewFault[] {
  const found = contactTrouble(crew);
  if (!found) return [];
  // At most one fault comes out, as `contactTrouble` reports either what is missing or what is
  // malformed.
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
