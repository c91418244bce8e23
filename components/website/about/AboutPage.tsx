/*
 * Draws the public page about the platform, in Turkish, from constants that are built once when
 * the module loads. The page head goes to the common frame, while the lists of reasons, company
 * facts and legal links are mapped into cards inside it. E-mail address, team and rights notice
 * come from the operator module, so a change there shows here without an edit. The component takes
 * no props and keeps no state.
 */
import {
  Anchor,
  Brain,
  Building2,
  ChevronRight,
  Eye,
  Globe,
  Heart,
  Mail,
  Shield,
  Ship,
  Target,
  Users,
} from 'lucide-react';
import { ClosingLine } from '@/components/website/frame/ClosingLine';
import { Intro } from '@/components/website/frame/Intro';
import { PublicPage } from '@/components/website/frame/PublicPage';
import { pageHead, siteWord } from '@/components/website/frame/pageHead';
import { SectionCard } from '@/components/website/frame/SectionCard';
import { operator, TEAM } from '@/components/website/operator';
import { Link } from '@/router';
import { TeamCard } from './TeamCard';

/**
 * `siteWord()` is called while the module loads, so its answer stays the same for as long as the
 * module lives. The texts under `preview` are separate from the title and description above them:
 * new wording in one does not reach the other, and both need the edit.
 */
const HEAD = pageHead({
  path: '/hakkimizda',
  title: 'Hakkımızda – Keldo Kariyer | Denizcilik Kariyer Platformu',
  description:
    'Keldo Kariyer, global denizcilik sektöründe armatörlerle nitelikli gemi insanlarını buluşturan yapay zeka destekli kariyer platformudur. Misyonumuz, vizyonumuz ve ekibimiz hakkında bilgi edinin.',
  keywords: [
    'keldo kariyer hakkında',
    siteWord(),
    'denizcilik kariyer platformu',
    'maritime career platform Turkey',
  ],
  robots: 'index, follow',
  preview: {
    title: 'Hakkımızda – Keldo Kariyer',
    description:
      'Denizciliğin geleceğini inşa ediyoruz. Binlerce denizci, yüzlerce firma, yapay zeka destekli eşleştirme.',
  },
});

/**
 * `icon` holds the component itself, not an element, so the list below can choose its size and
 * pass the colour; it is renamed to `Icon` there because JSX takes a lower-case name for an HTML
 * tag. The text doubles as the React key, so no two reasons may read the same.
 */
const REASONS = [
  { icon: Brain, color: '#a855f7', text: 'Yapay zeka destekli sertifika eşleştirme' },
  { icon: Globe, color: '#3b82f6', text: 'Global erişim hedefi – uluslararası denizcilik rotaları' },
  { icon: Ship, color: '#22c55e', text: 'Güvenli ilan ve firma doğrulama altyapısı' },
  { icon: Users, color: '#f97316', text: 'Denizciler için özel sınav hazırlık ve belge takip araçları' },
];

/**
 * `isLink` decides how a fact is shown: when true, `value` becomes the text of a link to `url`;
 * when false, it stands as plain text and `url` goes unused. The page adds the colon after `label`
 * itself, so none belongs here. Labels serve as React keys and must differ from each other.
 */
const COMPANY_FACTS = [
  {
    icon: Mail,
    color: '#10b981',
    label: 'E-posta',
    value: operator.email,
    isLink: true,
    url: `mailto:${operator.email}`,
  },
];

/**
 * Paths within the site, followed through the router's `Link`, whereas company facts use a plain
 * anchor because theirs is a `mailto:` address. Each `href` is also the React key, so a path may
 * stand here once. The order of the entries is the order on the page.
 */
const LEGAL_LINKS = [
  { href: '/kvkk', label: 'KVKK Aydınlatma Metni' },
  { href: '/gizlilik', label: 'Gizlilik Politikası' },
  { href: '/kullanim-sartlari', label: 'Kullanım Şartları' },
  { href: '/cerez-politikasi', label: 'Çerez Politikası' },
];

/**
 * Each `TEAM` entry is spread whole onto `TeamCard`, so a field added to an entry arrives there as
 * a prop; the name is the key, and two members with the same name would clash. Icons drawn
 * directly here are `aria-hidden`, since the text beside them already says what matters to a
 * screen reader. The team's section writes out its own heading instead of using `SectionCard`, so
 * a change to that card's look does not reach it.
 */
export const AboutPage = () => (
  <PublicPage name="Hakkımızda" head={HEAD}>
    <Intro icon={Anchor} color="#3b82f6" heading="Denizciliğin Geleceğini İnşa Ediyoruz">
      Keldo, global denizcilik sektöründe armatörlerle nitelikli gemi insanlarını buluşturan yeni nesil, yapay
      zeka destekli bir kariyer platformudur.
    </Intro>

    <SectionCard icon={Target} color="#f97316" heading="Misyonumuz">
      <p>
        Denizcilik sektöründe kariyer süreçlerini dijitalleştiriyoruz. Denizcilerin kariyer yolunu
        kolaylaştırmak, firmaların doğru personele hızla ulaşmasını sağlamak, sertifika eşleştirmesini yapay
        zekayla otomatikleştirmek ve herkese güvenilir, şeffaf bir platform sunmak için çalışıyoruz.
      </p>
    </SectionCard>
    <SectionCard icon={Eye} color="#3b82f6" heading="Vizyonumuz">
      <p>
        Dünyanın önde gelen denizcilik kariyer platformları arasında yer almak ve Singapur'dan Panama'ya,
        İstanbul'dan Hamburg'a her deniz rotasında güvenilen bir köprü olmak istiyoruz. Hedefimiz, dünyanın
        dört bir yanında daha çok denizciyi armatörlerle buluşturmak.
      </p>
    </SectionCard>
    <SectionCard icon={Heart} color="#ec4899" heading="Neden Keldo?">
      <p>
        Biz deniz tutkusundan doğmuş bir teknoloji ekibiyiz. Uzakyol kaptanları, gemi makineleri mühendisleri
        ve yazılımcılar aynı masada birlikte çalışıyor.
      </p>
      <ul className="space-y-2.5">
        {REASONS.map(({ icon: Icon, color, text }) => (
          <li key={text} className="flex gap-2.5 text-slate-400 text-sm leading-5">
            <Icon size={16} color={color} className="mt-0.5 shrink-0" aria-hidden />
            {text}
          </li>
        ))}
      </ul>
    </SectionCard>

    <section className="mb-6">
      <h2 className="mb-4 flex items-center gap-2.5 font-bold text-[#a855f7] text-[18px] leading-6">
        <Users size={20} aria-hidden />
        Ekibimiz
      </h2>
      <ul className="space-y-3">
        {TEAM.map((member) => (
          <TeamCard key={member.name} {...member} />
        ))}
      </ul>
    </section>

    <SectionCard icon={Building2} color="#22c55e" heading="Şirket Bilgileri">
      <dl className="space-y-2.5">
        {COMPANY_FACTS.map(({ icon: Icon, color, label, value, isLink, url }) => (
          <div key={label} className="flex flex-wrap items-center gap-x-2.5 text-sm">
            <Icon size={16} color={color} aria-hidden />
            <dt className="text-slate-400">{label}:</dt>
            <dd className="text-slate-200">
              {isLink ? (
                <a
                  href={url}
                  target="_blank"
                  rel="noopener"
                  className="text-[#3b82f6] underline underline-offset-2"
                >
                  {value}
                </a>
              ) : (
                value
              )}
            </dd>
          </div>
        ))}
      </dl>
    </SectionCard>

    <SectionCard icon={Shield} color="#3b82f6" heading="Yasal & Uyum">
      <p className="flex w-fit items-center gap-1.5 rounded-full bg-[#3b82f6]/12 px-3 py-1 font-semibold text-[#60a5fa] text-[12px] leading-5">
        <Shield size={14} aria-hidden />
        KVKK / GDPR Uyumlu Platform
      </p>
      <ul className="divide-y divide-white/8">
        {LEGAL_LINKS.map(({ href, label }) => (
          <li key={href}>
            <Link
              href={href}
              className="group flex min-h-12 items-center gap-3 text-slate-300 hover:text-white"
            >
              <Shield size={16} className="text-slate-500" aria-hidden />
              <span className="flex-1">{label}</span>
              <ChevronRight
                size={18}
                className="text-slate-500 transition-transform group-hover:translate-x-0.5"
                aria-hidden
              />
            </Link>
          </li>
        ))}
      </ul>
    </SectionCard>
    <ClosingLine>{operator.rightsNotice}</ClosingLine>
  </PublicPage>
);
