/*
 * Presents the AI matching feature as a static landing page: how it works in steps, its
 * advantages, a sample result and a closing call to action. Everything shown comes from the
 * constants below, so no matching runs here and no visitor data is read. Colour travels in two
 * ways: as a prop or through `accent()` where it varies, and as a literal inside class names in
 * the sample section.
 */
import { Brain, FileCheck, Sparkles, Target } from 'lucide-react';
import { readableOn } from '@/components/ui/theme/readableOn';
import { accent } from '@/components/website/frame/accent';
import { BulletList } from '@/components/website/frame/BulletList';
import { CallToAction } from '@/components/website/frame/CallToAction';
import { Intro } from '@/components/website/frame/Intro';
import { PublicPage } from '@/components/website/frame/PublicPage';
import { pageBreadcrumbs, pageHead, siteAddress } from '@/components/website/frame/pageHead';
import { CARD_BOX, SectionCard } from '@/components/website/frame/SectionCard';

/**
 * The path appears twice, once for the page and once inside the breadcrumb data through
 * `siteAddress`. Change both together, or the structured data will point to a different address
 * than the page.
 */
const HEAD = pageHead({
  path: '/ai-eslestirme',
  title: 'Yapay Zeka ile Denizcilik İş Eşleştirme | Keldo AI Kariyer',
  description:
    "Keldo'nun AI motoru STCW sertifikalarınızı analiz eder, yüksek doğrulukla en uygun kaptan, zabit ve mühendis pozisyonlarını önerir. Saniyeler içinde binlerce ilan taranır.",
  keywords: [
    'yapay zeka iş eşleştirme',
    'AI kariyer denizcilik',
    'STCW sertifika analizi',
    'maritime AI matching',
    'denizci iş önerisi',
  ],
  robots: 'index, follow',
  preview: {
    title: 'AI ile Denizcilik Kariyer Eşleştirme – Keldo',
    description: 'Sertifikalarınızı yükleyin, yapay zeka en uygun denizcilik pozisyonlarını bulsun.',
  },
  jsonLd: pageBreadcrumbs('AI Eşleştirme', siteAddress('/ai-eslestirme')),
});

/**
 * Not the single source of this colour. The sample section spells #a855f7 inside its Tailwind
 * classes, because Tailwind finds class names by scanning the source text and cannot see one
 * assembled from a constant. A new shade must be entered there by hand as well.
 */
const VIOLET = '#a855f7';

/**
 * Array order is the order on the page, and `num` is plain text drawn in the badge, so inserting
 * or moving a step means renumbering by hand. `num` is also the React key and must be unique.
 * `color` has to be a full colour value rather than a class name, since it goes to both `accent`
 * and `readableOn`.
 */
const STEPS = [
  {
    num: '1',
    title: 'Profil & Sertifika Yükleme',
    desc: 'STCW sertifikalarınızı, gemiadamı cüzdanınızı ve deneyim bilgilerinizi yüklersiniz.',
    color: '#3b82f6',
    icon: FileCheck,
  },
  {
    num: '2',
    title: 'AI Analiz & Ayrıştırma',
    desc: 'Yapay zeka belgelerinizi kendiliğinden tarar, geçerlilik tarihlerini ve yeterliliklerinizi çıkarır.',
    color: '#a855f7',
    icon: Brain,
  },
  {
    num: '3',
    title: 'Akıllı Eşleştirme',
    desc: 'Profiliniz açık ilanlarla karşılaştırılır ve her ilan için bir uyum yüzdesi hesaplanır.',
    color: '#f97316',
    icon: Target,
  },
  {
    num: '4',
    title: 'Öneri & Başvuru',
    desc: 'Size en uygun ilanlar önerilir. Tek dokunuşla başvurursunuz.',
    color: '#22c55e',
    icon: Sparkles,
  },
];

const ADVANTAGES = [
  'Sertifika bazında yüksek doğrulukla eşleştirme',
  'Saniyeler içinde binlerce ilanı tarama',
  'Kişiselleştirilmiş kariyer önerileri',
  'Otomatik sertifika tarih hatırlatmaları',
  'Gemi tipi ve rota uyumu analizi',
];

/**
 * Illustrative rows, printed as written. `match` is a finished string, not a number, and nothing
 * sorts the list, so the descending order 95%, 88%, 82% holds only because the entries are typed
 * that way. `title` serves as the key, so two samples need different titles.
 */
const SAMPLES = [
  { title: 'Uzak Yol Kaptanı – Mavi Pruva Denizcilik', salary: '$8,500/ay', match: '95%' },
  { title: 'Baş Zabit – Kuzey Feneri Tankercilik', salary: '$7,200/ay', match: '88%' },
  { title: 'Master – Akdeniz Rotası Shipping', salary: '$9,100/ay', match: '82%' },
];

/**
 * In the steps, the badge is filled with the solid accent, so its digit takes a colour worked out
 * per step by `readableOn(color)`; one fixed text colour would not suit blue, violet, orange and
 * green alike. The small badge is positioned against the icon tile, which is why that tile is
 * `relative`.
 */
export const AiMatchingPage = () => (
  <PublicPage name="AI Eşleştirme" head={HEAD}>
    <Intro icon={Brain} color={VIOLET} heading="Yapay Zeka ile Kariyer Eşleştirme">
      Keldo'nun yapay zeka motoru sertifikalarınızı analiz eder ve size en uygun denizcilik pozisyonlarını
      önerir. Doğru iş, doğru zamanda.
    </Intro>

    <h2 className="mb-4 font-black text-[22px] leading-7">Nasıl Çalışır?</h2>
    <ol className="mb-6 space-y-3">
      {STEPS.map(({ num, title, desc, color, icon: Icon }) => (
        <li key={num} className={`flex items-start gap-4 ${CARD_BOX}`} style={accent(color)}>
          <span className="relative grid size-12 shrink-0 place-items-center rounded-[14px] bg-(--accent)/8 text-(--accent)">
            <Icon size={20} aria-hidden />
            <span
              className="absolute -top-1.5 -right-1.5 grid size-[1.25rem] place-items-center rounded-full bg-(--accent) font-bold text-[11px]"
              style={{ color: readableOn(color) }}
            >
              {num}
            </span>
          </span>
          <div>
            <h3 className="font-bold text-[16px] leading-6">{title}</h3>
            <p className="text-slate-400 text-sm">{desc}</p>
          </div>
        </li>
      ))}
    </ol>

    <SectionCard color={VIOLET} heading="⚡ AI Eşleştirmenin Avantajları" highlighted>
      <BulletList items={ADVANTAGES} mark="✓" />
    </SectionCard>

    <section className={`mb-6 ${CARD_BOX}`}>
      <h2 className="mb-2 flex items-center gap-2 font-bold text-[#a855f7] text-[15px]">
        <Sparkles size={16} aria-hidden />
        Örnek AI Önerisi
      </h2>
      <ul className="divide-y divide-white/8">
        {SAMPLES.map(({ title, salary, match }) => (
          <li key={title} className="flex items-center justify-between gap-4 py-3 last:pb-0">
            <div>
              <p className="font-bold text-[15px] leading-5">{title}</p>
              <p className="mt-0.5 text-[13px] text-slate-400">{salary}</p>
            </div>
            <span className="rounded-full bg-[#a855f7]/10 px-3 py-1 font-bold text-[#a855f7] text-sm tabular-nums">
              {match}
            </span>
          </li>
        ))}
      </ul>
    </section>

    <CallToAction color={VIOLET} label="AI Eşleştirmeyi Dene" />
  </PublicPage>
);
