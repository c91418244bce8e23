/*
 * Public page that presents the certificate management feature. It is static: the constants above
 * the component hold the head data, the feature texts and the document types, and the component
 * hands them to the shared frame parts or maps them to markup. It takes no props, keeps no state
 * and loads nothing. The statements on recognition, reminders and storage are text only, so they
 * have to follow the product by hand.
 */
import { Bell, Brain, Clock, FileCheck, Shield, TriangleAlert, Upload } from 'lucide-react';
import { CallToAction } from '@/components/website/frame/CallToAction';
import { FeatureList } from '@/components/website/frame/FeatureList';
import { Intro } from '@/components/website/frame/Intro';
import { PublicPage } from '@/components/website/frame/PublicPage';
import { pageHead } from '@/components/website/frame/pageHead';
import { SectionCard } from '@/components/website/frame/SectionCard';

/**
 * Built once when the module loads, so each render passes the same object to PublicPage. The
 * preview has a shorter title and description of its own; a change to the main ones doesn't reach
 * it.
 */
const HEAD = pageHead({
  path: '/sertifika-yonetimi',
  title: 'STCW Sertifika Yönetimi – Denizci Belge Takibi | Keldo',
  description:
    'Tüm STCW sertifikalarınızı, gemiadamı cüzdanınızı ve yeterlik belgelerinizi tek platformda yönetin. AI destekli otomatik tanıma ve sona erme tarihi hatırlatmaları.',
  keywords: [
    'STCW sertifika yönetimi',
    'gemiadamı belgesi takibi',
    'denizci sertifika',
    'yeterlik belgesi',
    'maritime certificate management',
  ],
  robots: 'index, follow',
  preview: {
    title: 'STCW Sertifika Yönetimi – Keldo Kariyer',
    description:
      'Denizcilik belgelerinizi dijital ortamda yönetin. AI ile otomatik tanıma, akıllı hatırlatmalar.',
  },
});

/**
 * Colours the intro icon only. The storage feature repeats the value as a literal and the call to
 * action has a darker green, so a new value here leaves both as they are.
 */
const GREEN = '#22c55e';

/**
 * Passed unchanged to FeatureList, so the field names must stay those which that component reads.
 * The 30 days in the reminder text are prose: no setting is tied to them, and changing them here
 * changes no reminder.
 */
const CERT_FEATURES = [
  {
    icon: Upload,
    color: '#3b82f6',
    title: 'Kolay Belge Yükleme',
    desc: 'STCW sertifikalarınızı, gemiadamı cüzdanınızı, sağlık raporunuzu ve diğer belgelerinizi fotoğraf çekerek veya dosya seçerek yükleyin.',
  },
  {
    icon: Brain,
    color: '#a855f7',
    title: 'AI ile Otomatik Tanıma',
    desc: 'Yapay zeka belgeyi tarar; sertifikanın türünü, numarasını ve geçerlilik tarihini çıkarır.',
  },
  {
    icon: Clock,
    color: '#f97316',
    title: 'Tarih Takibi',
    desc: 'Bütün sertifikalarınızın bitiş tarihleri izlenir. Süresi dolmak üzere olan belgeler kendiliğinden öne çıkar.',
  },
  {
    icon: Bell,
    color: '#eab308',
    title: 'Akıllı Hatırlatmalar',
    desc: 'Bir sertifikanın süresinin dolmasına 30 gün kala telefonunuza bildirim gelir; yenileme tarihini kaçırmazsınız.',
  },
  {
    icon: Shield,
    color: '#22c55e',
    title: 'Güvenli Depolama',
    desc: 'Belgeleriniz KVKK ve GDPR uyumlu bir altyapıda, bulut sunucularımızda şifrelenmiş olarak saklanır.',
  },
];

/**
 * Each name is also the React key of its list item, so two entries must not share one. Despite its
 * name, count is free text, 'A/B/C sınıfı' as well as '15+ tür', and can't be added up or sorted
 * as a number.
 */
const SUPPORTED_DOCUMENT_CHIPS = [
  { name: 'STCW Sertifikaları', count: '15+ tür' },
  { name: 'Gemiadamı Cüzdanı', count: 'Tüm sınıflar' },
  { name: 'Sağlık Raporu', count: 'Yıllık takip' },
  { name: 'Yeterlik Belgesi', count: 'A/B/C sınıfı' },
  { name: 'Tanker Endorsement', count: 'Özel yetki' },
  { name: 'SSO / CSO', count: 'Güvenlik belgeleri' },
];

/**
 * The notice that users answer for the validity of their own documents comes after the features
 * and right before the call to upload, so it is met before the button. Keep it ahead of
 * CallToAction when moving blocks. The document types are drawn here as a two-column list, while
 * the features go through FeatureList.
 */
export const CertificatesPage = () => (
  <PublicPage name="Sertifika Yönetimi" head={HEAD}>
    <Intro icon={FileCheck} color={GREEN} heading="Dijital Sertifika Yönetimi">
      Bütün denizcilik belgelerinizi tek platformda yönetin. AI destekli tarih takibi ve akıllı hatırlatmalar
      sayesinde hiçbir belgeyi kaçırmayın.
    </Intro>

    <FeatureList features={CERT_FEATURES} />

    <h2 className="mt-10 mb-4 font-black text-[22px] leading-7">Desteklenen Belge Türleri</h2>
    <ul className="mb-6 grid grid-cols-2 gap-3">
      {SUPPORTED_DOCUMENT_CHIPS.map(({ name, count }) => (
        <li key={name} className="rounded-2xl border border-white/10 bg-white/4 px-4 py-3">
          <p className="font-bold text-[14px] leading-5">{name}</p>
          <p className="text-[12px] text-slate-400 leading-4">{count}</p>
        </li>
      ))}
    </ul>

    <SectionCard icon={TriangleAlert} color="#eab308" heading="Önemli" highlighted>
      <p>
        Yüklediğiniz belgelerin geçerliliğinden siz sorumlusunuz. Keldo belgelerin doğruluğunu garanti etmez;
        AI analizinin sonuçları yalnızca bilgi amaçlıdır.
      </p>
    </SectionCard>

    <CallToAction color="#15803d" label="Sertifikalarını Yükle" />
  </PublicPage>
);
