import { asName } from '@/utils/text/asName';

/**
 * What companies are told, stored as finished Turkish sentences. A reader of another language sees them
 * translated only if they are recognised letter by letter, so whoever writes one takes the wording from here.
 * Each is also a key of the dictionary.
 */
export const NOTIFICATION_TITLES = {
  requestTimedOut: 'Görüşme Talebi Zaman Aşımına Uğradı ⏱\uFE0F',
  documentExpired: 'Personel Belge Süresi Doldu! 🔴',
  documentExpiring: 'Personel Belge Süre Aşımı ⚠\uFE0F',
  newTimeProposed: 'Yeni Görüşme Zamanı Önerisi',
  interviewAnswered: 'Mülakat Yanıtlandı',
  requestAccepted: 'Aday Görüşmeyi Kabul Etti',
  offerAccepted: 'Teklif Kabul Edildi',
  jobExpired: 'İlanınızın süresi doldu ⏰',
  newApplications: '{n} yeni başvuru 📥',
  jobsExpired: '{n} ilanınızın süresi doldu ⏰',
} as const;

/** In the order in which they are recognised: a later one may fit the texts of an earlier one too. */
export const NOTIFICATION_BODIES = {
  requestTimedOut: '{kisi}, 72 saat içinde görüşme talebinize yanıt vermedi. Talep otomatik kapatıldı.',
  documentExpired: '{kisi} için {belge} belgesinin süresi bugün doldu.',
  documentExpiring: '{kisi} için {belge} belgesinin süresinin dolmasına {gun} gün kaldı.',
  newTimeProposed: '{kisi}, görüşme için yeni bir zaman önerdi: {tarih}',
  interviewAnswered: '{kisi} mülakat sorularını yanıtladı.',
  requestAccepted:
    '{kisi} görüşme talebini kabul etti. Son onayı vererek iletişim bilgilerini açabilirsiniz.',
  offerAccepted: '{kisi} teklifinizi kabul etti! Katılış planını tamamlayabilirsiniz.',
  jobExpired: '"{ilan}" ilanınızın yayın süresi doldu. Panelden tekrar yayına alabilirsiniz.',
  moreJobsExpired: '{ilanlar} ve {n} ilan daha yayından kalktı. Panelden tekrar yayına alabilirsiniz.',
  jobsExpired: '{ilanlar} yayından kalktı. Panelden tekrar yayına alabilirsiniz.',
  /** Each title is followed by its count: "Aşçı (2), Yağcı (1)". A short list stands alone. */
  moreNewApplications: '{ilanlar} ve {n} ilan daha',
} as const;

/** A date as somebody typed it: it may hold the meeting's link, which is not for a notice. */
export const dateInNotice = (date: string) => asName(date) || '…';

/** The sentence to store: a wording with its parts put in. */
export const fillWording = (wording: string, parts: Readonly<Record<string, string | number>>) =>
  wording.replace(/\{(\w+)\}/g, (slot, name: string) =>
    Object.hasOwn(parts, name) ? String(parts[name]) : slot,
  );
