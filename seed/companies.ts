import type { AccountDocument } from '@/services/account/accountDocument';
import { isoDaysAgo } from './dates';
import type { Document } from './document';
import { pictureAddress } from './pictures/pictureAddress';

export interface Company {
  uid: string;
  name: string;
  sector: string;
  city: string;
  founded: string;
  description: string;
}

/** Approved companies. The first one is the demo company. */
export const COMPANIES: Company[] = [
  {
    uid: 'turkuazpusula',
    name: 'Turkuaz Pusula Denizcilik',
    sector: 'Kuru yük taşımacılığı',
    city: 'İstanbul',
    founded: '1998',
    description:
      'Karadeniz ve Akdeniz’de yedi gemiyle yük taşıyoruz. Zamanında değişim ve temiz yaşam mahalli sözümüzdür.',
  },
  {
    uid: 'poyrazkapisi',
    name: 'Poyraz Kapısı Tanker İşletmeciliği',
    sector: 'Kimyasal ve petrol tankerleri',
    city: 'İstanbul',
    founded: '2006',
    description:
      'Kimyasal ve ürün tankerlerinde dünya genelinde sefer yapan, tanker tecrübesine değer veren bir ekip.',
  },
  {
    uid: 'martiburnu',
    name: 'Martı Burnu Konteyner Hatları',
    sector: 'Konteyner taşımacılığı',
    city: 'İzmir',
    founded: '2011',
    description: 'Ege ve Doğu Akdeniz limanları arasında haftalık düzenli konteyner seferleri.',
  },
  {
    uid: 'yakamozkiyi',
    name: 'Yakamoz Kıyı Römorkör ve Kılavuzluk',
    sector: 'Liman hizmetleri',
    city: 'Kocaeli',
    founded: '2015',
    description:
      'Körfezde 7/24 römorkaj. Evine yakın çalışmak isteyen denizciler için iki hafta iş, iki hafta izin.',
  },
  {
    uid: 'incifeneri',
    name: 'İnci Feneri Ro-Ro',
    sector: 'Ro-Ro taşımacılığı',
    city: 'Mersin',
    founded: '2009',
    description: 'Mersin çıkışlı araç ve yolcu seferleri; kısa kontratlar, düzenli izinler.',
  },
  {
    uid: 'karayelyolu',
    name: 'Karayel Yolu Gemicilik',
    sector: 'Dökme yük taşımacılığı',
    city: 'İstanbul',
    founded: '1991',
    description:
      'Handysize ve supramax gemilerle dünya genelinde tahıl, kömür ve cevher taşıyoruz. Kadromuzun yarısı beş yıldan uzun süredir bizimle.',
  },
  {
    uid: 'mercanufku',
    name: 'Mercan Ufku Gaz Taşımacılığı',
    sector: 'LPG ve LNG taşımacılığı',
    city: 'İstanbul',
    founded: '2013',
    description:
      'Basınçlı ve yarı soğutmalı gaz tankerleri işletiyoruz. Gaz eğitimi masrafını biz karşılarız.',
  },
  {
    uid: 'kizilsamandira',
    name: 'Kızıl Şamandıra Offshore',
    sector: 'Açık deniz destek gemileri',
    city: 'Zonguldak',
    founded: '2017',
    description:
      'Karadeniz’deki doğal gaz sahasına ikmal ve personel taşıyoruz. Beş hafta iş, beş hafta izin.',
  },
  {
    uid: 'yelkovanhatti',
    name: 'Yelkovan Hattı Konteyner',
    sector: 'Konteyner taşımacılığı',
    city: 'İstanbul',
    founded: '2004',
    description:
      'Ambarlı, Pire ve İskenderiye arasında saat gibi işleyen seferler; liman günleri önceden bellidir.',
  },
  {
    uid: 'gumusyunus',
    name: 'Gümüş Yunus Feribot',
    sector: 'Yolcu ve araç taşımacılığı',
    city: 'Çanakkale',
    founded: '1996',
    description: 'Boğaz ve ada hatlarında her gün binlerce yolcu taşıyoruz. Mürettebatımız her akşam evinde.',
  },
  {
    uid: 'altindumen',
    name: 'Altın Dümen Denizcilik',
    sector: 'Kuru yük taşımacılığı',
    city: 'İstanbul',
    founded: '1987',
    description: 'Üç kuşaktır Karadeniz koster filosunda. Yeni mezunları gemide yetiştiriyoruz.',
  },
  {
    uid: 'firtinakusu',
    name: 'Fırtına Kuşu Tanker',
    sector: 'Ham petrol ve ürün tankerleri',
    city: 'İstanbul',
    founded: '2002',
    description:
      'Aframax ve ürün tankerlerimizde emniyet her şeyden önce gelir; yıllardır kayıp günümüz yok.',
  },
  {
    uid: 'sedefkoyu',
    name: 'Sedef Koyu Yatçılık',
    sector: 'Yat işletmeciliği',
    city: 'Muğla',
    founded: '2010',
    description: 'Göcek ve Bodrum çıkışlı mavi yolculuklar. Kışın bakım, yazın deniz.',
  },
  {
    uid: 'mavihalat',
    name: 'Mavi Halat Römorkaj',
    sector: 'Liman hizmetleri',
    city: 'İzmir',
    founded: '2008',
    description: 'Aliağa ve Nemrut Körfezi’nde römorkaj ve yangınla mücadele hizmeti veriyoruz.',
  },
  {
    uid: 'cinarliman',
    name: 'Çınar Limanı Gemi İşletmeciliği',
    sector: 'Kuru yük taşımacılığı',
    city: 'Samsun',
    founded: '2000',
    description: 'Samsun merkezli koster filomuzla Karadeniz limanları arasında kısa seferler yapıyoruz.',
  },
  {
    uid: 'derinpusula',
    name: 'Derin Pusula Araştırma',
    sector: 'Araştırma ve kablo gemileri',
    city: 'İstanbul',
    founded: '2014',
    description: 'Deniz tabanı haritalama ve kablo döşeme projeleri. Meraklı ve titiz denizciler arıyoruz.',
  },
  {
    uid: 'ucfener',
    name: 'Üç Fener Denizcilik',
    sector: 'Dökme yük taşımacılığı',
    city: 'İstanbul',
    founded: '2007',
    description: 'Kamsarmax ve ultramax gemilerle uzak yol. Kontrat süresi söz verdiğimiz gibidir.',
  },
  {
    uid: 'akdalga',
    name: 'Ak Dalga Kimyasal Tanker',
    sector: 'Kimyasal tankerler',
    city: 'Yalova',
    founded: '2012',
    description: 'Paslanmaz tanklı küçük kimyasal tankerler; Akdeniz ve Kuzey Avrupa’da düzenli yük.',
  },
  {
    uid: 'rotakuzey',
    name: 'Rota Kuzey Ro-Ro',
    sector: 'Ro-Ro taşımacılığı',
    city: 'İstanbul',
    founded: '2005',
    description: 'Pendik ve Trieste arasında haftada altı sefer. Temiz gemi, belli program, zamanında izin.',
  },
  {
    uid: 'lodoscapa',
    name: 'Lodos Çapası Balıkçılık',
    sector: 'Açık deniz balıkçılığı',
    city: 'Trabzon',
    founded: '1994',
    description: 'Karadeniz’de hamsi, Atlantik’te açık deniz avcılığı. Av sezonunda pay, sezon dışında maaş.',
  },
];

/** For whoever wants to see how much a screen bears: `largeCompany.ts` makes its people, posts and chats. */
export const LARGE_COMPANY: Company = {
  uid: 'enginfilo',
  name: 'Engin Filo Denizcilik',
  sector: 'Dökme yük, tanker ve konteyner taşımacılığı',
  city: 'İstanbul',
  founded: '1979',
  description: 'On beş gemi, üç yüz denizci: dünyanın her limanında bir Engin Filo gemisi vardır.',
};

/** They have sent their documents and are not let in yet. */
export const WAITING_COMPANIES = [
  {
    uid: 'sislikoy',
    name: 'Sisli Koy Gemi İşletmeciliği',
    about: 'company that waits for approval',
    verdict: { status: 'Pending' },
  },
  {
    uid: 'kuytuliman',
    name: 'Kuytu Liman Gemicilik',
    about: 'company whose papers came back',
    verdict: {
      status: 'Revision',
      rejectionNote: 'Vergi levhasında VKN okunmuyor. Lütfen levhayı düz bir zeminde, gölgesiz çekin.',
    },
  },
] as const;
export const taxCertificateOf = (uid: string) => `companies/${uid}/vergi_levhasi.pdf`;

const registered = (uid: string, email: string, days: number): AccountDocument => ({
  uid,
  email,
  role: 'company',
  createdAt: isoDaysAgo(days),
  termsAcceptedAt: isoDaysAgo(days),
  aydinlatmaSurumu: '2026-10-07',
  analyticsConsent: false,
  analyticsConsentAt: null,
  isAuthorizedRepresentative: true,
  isAuthorizedRepresentativeAt: isoDaysAgo(days),
  providers: ['password'],
});

export const emailOf = (uid: string) => `${uid}@keldo.example`;

export const companyDocument = (
  { uid, name, sector, city, founded, description }: Company,
  index: number,
): Document => [
  `users/${uid}`,
  {
    ...registered(uid, emailOf(uid), 400 - index * 15),
    companyName: name,
    status: 'Chosen',
    isVerified: true,
    sector,
    description,
    foundedYear: founded,
    address: `Liman Mahallesi, ${city}`,
    website: `https://${uid}.example`,
    hasPendingFeedback: index === 0 ? true : undefined, // its note is in messages.ts
    phone: `+9050000001${String(index).padStart(2, '0')}`,
    photoURL: pictureAddress(`logo-${uid}`),
  } satisfies AccountDocument,
];

export const companyDocuments = (): Document[] => [
  ...COMPANIES.map(companyDocument),
  ...WAITING_COMPANIES.map(
    ({ uid, name, verdict }): Document => [
      `users/${uid}`,
      {
        ...registered(uid, emailOf(uid), 1),
        companyName: name,
        ...verdict,
        isVerified: false,
        documentPath: taxCertificateOf(uid),
      } satisfies AccountDocument,
    ],
  ),
];
