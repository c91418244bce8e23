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
} as const;
