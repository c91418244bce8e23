/**
 * Who runs this site. Everything here is a SAMPLE: put your own data in before you open the site to the public.
 * Addresses of the interface itself are build settings, see services/settings.ts.
 */
export const operator = {
  tradeName: 'Örnek Keldo Denizcilik Teknolojileri A.Ş.',
  /** The registered seat: town, province, country. */
  seat: 'Örnekköy, İstanbul, Türkiye',
  foundingPlace: 'İstanbul, Türkiye',
  email: 'iletisim@keldo.example',
  /** The word that people look for when they search the site by its social accounts. */
  handle: 'keldokariyer',
  socialAddresses: ['https://linkedin.example/company/keldo', 'https://instagram.example/keldo'],
  rightsNotice: '© 2026 Keldo Kariyer. Tüm hakları saklıdır.',
  /** Two sentences that newspapers may print as they are. */
  pressText:
    'Keldo Kariyer, armatörlerle nitelikli gemi insanlarını buluşturan yapay zeka destekli bir denizcilik kariyer platformudur. Platform, denizcilerin belgelerini açık ilanlarla karşılaştırarak sertifika bazlı eşleştirme sunar.',
} as const;

export type TeamMember = {
  name: string;
  role: string;
  biography: string;
  color: string;
  /** Without a photo the two initials stand in its place. */
  photo?: { uri: string; width: number; height: number };
  initials: string;
  profiles?: { academic: string; orcid: string };
};

/** The people of the about page, in display order. SAMPLES like everything above. */
export const TEAM: readonly TeamMember[] = [
  {
    name: 'Kpt. Selin Örnek',
    role: 'Kurucu Ortak, Uzakyol Kaptanı',
    biography:
      "Konteyner ve tanker gemilerinde on altı yıl çalıştı. Köprüüstünde kâğıtla tuttuğu belge takip listesi, Keldo'nun ilk taslağı oldu.",
    color: '#3b82f6',
    photo: { uri: '/assets/images/team/portrait-1.svg', width: 104, height: 104 },
    initials: 'SÖ',
    profiles: {
      academic: 'https://akademik.example/selin-ornek',
      orcid: 'https://orcid.example/0000-0000-0000-0001',
    },
  },
  {
    name: 'Kaan Örnek',
    role: 'Yazılım Lideri',
    biography:
      'Denizde bağlantının kesildiği anları da hesaba katan sistemler kurar. Uygulamanın her ekranı önce onun eski telefonunda denenir.',
    color: '#22c55e',
    initials: 'KÖ',
  },
  {
    name: 'Derya Örnek',
    role: 'Armatör İlişkileri',
    biography:
      'Yıllarca bir filonun personel dairesini yönetti. Firmaların ekibini daha kısa sürede ve doğru belgelerle kurması için çalışır.',
    color: '#f97316',
    initials: 'DÖ',
  },
  {
    name: 'Dr. Barış Örnek',
    role: 'Yapay Zeka ve Eşleştirme',
    biography:
      'STCW belgelerinin otomatik okunması üzerine araştırma yapar. Bir önerinin neden yapıldığını anlatamayan modeli yayına almaz.',
    color: '#6366f1',
    initials: 'BÖ',
    profiles: {
      academic: 'https://akademik.example/baris-ornek',
      orcid: 'https://orcid.example/0000-0000-0000-0002',
    },
  },
  {
    name: 'Doç. Dr. Hakan Örnek',
    role: 'Denizcilik Eğitimi Danışmanı',
    biography:
      'Uzakyol başmühendisi ve öğretim üyesi. Sınav hazırlık içeriklerini, makine dairesinde gerçekten sorulan sorulara göre düzenler.',
    color: '#ec4899',
    photo: { uri: '/assets/images/team/portrait-2.svg', width: 104, height: 104 },
    initials: 'HÖ',
    profiles: {
      academic: 'https://akademik.example/hakan-ornek',
      orcid: 'https://orcid.example/0000-0000-0000-0003',
    },
  },
];
