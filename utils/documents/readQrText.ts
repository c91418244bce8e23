/*
 * Turns a QR code's text into a scan result by trying address parameters, then JSON, then a bare
 * number in the text. Each reader returns an empty object for a text not of its kind, so nothing
 * throws.
 */
import type { ScanResult } from './scanResult';

type Fields = Record<string, unknown>;
type Person = Pick<ScanResult, 'tcNo' | 'firstName' | 'lastName' | 'fullName'>;

const first = (fields: Fields, ...names: string[]) => names.map((name) => fields[name]).find(Boolean);

/** In every language i and ı become I: names are compared without their Turkish letters. */
const capitals = (value: unknown) => (typeof value === 'string' && value.toUpperCase()) || undefined;

function personIn(fields: Fields): Person {
  const number = String(first(fields, 'tc', 'tckn', 'kimlikNo') ?? '');
  return {
    tcNo: /^\d{11}$/.test(number) ? number : undefined,
    firstName: capitals(first(fields, 'ad', 'firstName')),
    lastName: capitals(first(fields, 'soyad', 'lastName')),
    fullName: capitals(first(fields, 'adSoyad', 'fullName')),
  };
}

function inAddress(text: string): Person {
  if (!URL.canParse(text)) return {};
  const { fullName: _, ...person } = personIn(Object.fromEntries(new URL(text).searchParams));
  return person;
}

function inJson(text: string): Person {
  try {
    // `Object` turns a parsed null into an empty object, whose fields can be looked up.
    return personIn(Object(JSON.parse(text)));
  } catch {
    return {};
  }
}

const known = <Values extends object>(values: Values) =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value !== undefined)) as Values;

/** Whom the QR code of a criminal record names. There are several kinds: addresses, JSON and plain text. */
export function readQrText(text: string): ScanResult {
  let person = inAddress(text);
  // Names found in an address without a valid number survive this second attempt.
  if (!person.tcNo) person = { ...person, ...known(inJson(text)) };
  const { firstName, lastName } = person;
  // The fallback needs eleven digits standing alone and not starting with 0:
  // "tckn=1234567890&no=12345678901" yields "12345678901".
  return known({
    mode: 'qr' as const,
    rawValue: text,
    ...person,
    tcNo: person.tcNo ?? /\b[1-9]\d{10}\b/.exec(text)?.[0],
    fullName: person.fullName ?? (firstName && lastName ? `${firstName} ${lastName}` : undefined),
  });
}
