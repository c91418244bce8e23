import { isoDaysAgo } from './dates';
import type { Document } from './document';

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
      'Karadeniz ve Akdeniz’de dört gemiyle kuru yük taşıyoruz. Zamanında değişim ve temiz yaşam mahalli sözümüzdür.',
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
];

/** One that has sent its documents and waits. */
export const PENDING_COMPANY = { uid: 'sislikoy', name: 'Sisli Koy Gemi İşletmeciliği' };

const registered = (uid: string, email: string, days: number) => ({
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

export const companyDocuments = (): Document[] => [
  ...COMPANIES.map(
    ({ uid, name, sector, city, founded, description }, index): Document => [
      `users/${uid}`,
      {
        ...registered(uid, emailOf(uid), 300 - index * 40),
        companyName: name,
        status: 'Chosen',
        isVerified: true,
        sector,
        description,
        foundedYear: founded,
        address: `Liman Mahallesi, ${city}`,
        website: `https://${uid}.example`,
        ...(index === 0 && { hasPendingFeedback: true }), // its note is in messages.ts
        phone: `+9050000001${String(index).padStart(2, '0')}`,
      },
    ],
  ),
  [
    `users/${PENDING_COMPANY.uid}`,
    {
      ...registered(PENDING_COMPANY.uid, emailOf(PENDING_COMPANY.uid), 1),
      companyName: PENDING_COMPANY.name,
      status: 'Pending',
      isVerified: false,
      documentPath: `companies/${PENDING_COMPANY.uid}/vergi_levhasi.pdf`,
    },
  ],
];
