/*
 * Looks for two slips in a typed address: letters outside plain ASCII, and a domain one edit away
 * from a well-known provider. The letters come first and end the search, so an address gets one
 * finding at most. Null means that there is nothing to say, not that the address exists.
 */
import { tx } from '@/i18n/tx';

/** Why an address would probably not get its letter, and what was probably meant. */
export type EPostaSorunu = { tur: 'ascii-disi' | 'alan-yazim'; oneri: string; mesaj: string };

/**
 * Capitals become small letters too: "AYŞE" ends as "AYsE".
 */
const LETTERS: Record<string, string> = {
  ı: 'i',
  İ: 'i',
  ş: 's',
  Ş: 's',
  ğ: 'g',
  Ğ: 'g',
  ü: 'u',
  Ü: 'u',
  ö: 'o',
  Ö: 'o',
  ç: 'c',
  Ç: 'c',
};

/** The order decides between two domains that are equally near. */
const PROVIDERS = [
  'gmail.com',
  'hotmail.com',
  'outlook.com',
  'icloud.com',
  'yahoo.com',
  'yandex.com',
  'yandex.com.tr',
  'live.com',
  'msn.com',
  'me.com',
  'hotmail.com.tr',
  'mynet.com',
  'superonline.com',
  'proton.me',
  'protonmail.com',
  'mail.com',
  'mail.ru',
  'aol.com',
  'gmx.com',
  'outlook.com.tr',
];

/**
 * A letter without an entry stays, so "josé" comes back unchanged; the caller tells by this that
 * it has nothing better to propose.
 */
export const asciyeCevir = (text: string) => text.replace(/[^ -~]/g, (letter) => LETTERS[letter] ?? letter);

/** Whether one letter too many, too few, wrong or swapped with its neighbour makes the one text the other. */
function isOneEditApart(a: string, b: string): boolean {
  // From here on a is the longer text or both are equally long, so one letter too few is handled
  // as one too many.
  if (a.length < b.length) return isOneEditApart(b, a);
  if (a === b || a.length - b.length > 1) return false;
  let at = 0;
  while (at < b.length && a[at] === b[at]) at++;
  // "gmaail.com" and "gmail.com" part at place 3; without that letter of the longer one, both go
  // on with "il.com".
  if (a.length > b.length) return a.slice(at + 1) === b.slice(at);
  // "gmial.com" and "gmail.com" part at place 2, where "ia" faces "ai"; behind the pair both end
  // in "l.com".
  const isSwap = a[at] === b[at + 1] && a[at + 1] === b[at];
  return a.slice(at + 1) === b.slice(at + 1) || (isSwap && a.slice(at + 2) === b.slice(at + 2));
}

export function ePostaSorunuBul(address: string | undefined): EPostaSorunu | null {
  const adres = (address ?? '').trim();
  const at = adres.lastIndexOf('@');
  if (at < 0) return null;

  if (/[^ -~]/.test(adres)) {
    const oneri = asciyeCevir(adres);
    const mesaj =
      oneri === adres
        ? tx(
            'Girdiğiniz adreste geçersiz karakter var:\n{adres}\n\nLütfen adresinizi İngilizce harflerle yazın.',
            {
              adres,
            },
          )
        : tx(
            'Girdiğiniz adreste Türkçe karakter var:\n{adres}\n\nBüyük ihtimalle şunu kastettiniz:\n{oneri}\n\nYanlış adrese doğrulama e-postası ulaşmaz ve hesabınıza giriş yapamazsınız.',
            { adres, oneri },
          );
    return { tur: 'ascii-disi', oneri, mesaj };
  }

  const yerel = adres.slice(0, at);
  const domain = adres.slice(at + 1).toLowerCase();
  // Known domains must leave before the search for near ones: "mail.com" is itself one letter away
  // from "gmail.com" and would be reported.
  if (!yerel || !domain || PROVIDERS.includes(domain)) return null;
  const benzer = PROVIDERS.find((provider) => isOneEditApart(domain, provider));
  if (!benzer) return null;
  return {
    tur: 'alan-yazim',
    oneri: `${yerel}@${benzer}`,
    mesaj: tx(
      'Girdiğiniz adres:\n{adres}\n\nŞunu mu demek istediniz?\n{yerel}@{benzer}\n\nYanlış adrese doğrulama e-postası ulaşmaz ve hesabınıza giriş yapamazsınız.',
      { adres, yerel, benzer },
    ),
  };
}
