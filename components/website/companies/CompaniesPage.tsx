/*
 * Builds the public page at /firmalar that presents the platform to ship owners. Everything on it
 * is fixed content: a hero comes first, then one Showcase for each entry of SHOWCASES, then a box
 * with the link to registration. The order and number of the middle sections follow from that
 * array alone, and the position in it decides on which side the picture stands. The wrapper
 * centres its direct children and limits them to 1560 px, so a new section belongs directly inside
 * it to line up with the others.
 */
import { Building2, ChevronRight, CircleCheck } from 'lucide-react';
import { accent } from '@/components/website/frame/accent';
import { DepthLines } from '@/components/website/frame/DepthLines';
import { PublicPage } from '@/components/website/frame/PublicPage';
import { pageAddress, pageBreadcrumbs, pageHead } from '@/components/website/frame/pageHead';
import { NightShip } from '@/components/website/landing/drawings/NightShip';
import { Link } from '@/router';
import { Showcase } from './Showcase';
import { SHOWCASES } from './showcases';

/**
 * Built once when the module loads, so every render hands PublicPage the same object. The path
 * stands here twice, once for the page itself and once inside the breadcrumbs, and both have to
 * change together.
 */
const HEAD = pageHead({
  path: '/firmalar',
  title: 'Armatörler İçin Aday Havuzu, Filo ve Belge Takibi | Keldo Kariyer',
  description:
    "Rütbeye göre aday havuzu ve doğrudan görüşme daveti, filo sağlık skoru, belge süre takibi ve ilanın Google'a anında bildirilmesi. Armatörler ve gemi işletmecileri için Keldo Kariyer.",
  keywords: [
    'gemi adamı personel bulma',
    'denizci işe alım',
    'armatör platformu',
    'mürettebat belge takibi',
    'crew management Türkiye',
    'filo yönetimi',
  ],
  robots: 'index, follow',
  preview: {
    title: 'Armatörler İçin Aday Havuzu, Filo ve Belge Takibi – Keldo Kariyer',
    description: 'Rütbeye göre arayıp doğrudan görüşmeye davet edin; filonun nabzını tek ekranda tutun.',
  },
  jsonLd: pageBreadcrumbs('Firmalar İçin', pageAddress('/firmalar')),
});

/**
 * Reaches the hero through accent. The closing box lies outside the hero and writes the same
 * colour out itself: as #f97316 on the link and as rgba(249,115,22,.22) in the glow, since f9, 73
 * and 16 are 249, 115 and 22. A change here leaves those two as they are.
 */
const ORANGE = '#f97316';

/**
 * The title serves as the React key, so no two may be equal. Two entries fill the two columns of
 * the wide layout exactly; a third would begin a second row.
 */
const HIGHLIGHTS = [
  { title: 'Komisyon yok', text: 'Ne denizciden ne firmadan aracılık ücreti alınır.' },
  {
    title: 'Resmî kayıttan doğrulama',
    text: 'Yeterlikler, Ulaştırma ve Altyapı Bakanlığı gemi adamı cüzdanı hizmetinden gelir.',
  },
];

/** The page is laid out by its own breakpoint: 1000 px. */
export const CompaniesPage = () => (
  <PublicPage name="Firmalar İçin" head={HEAD} ground="bg-[#020617]" content="bare">
    <div className="px-5 pb-[90px] min-[1000px]:px-10 [&>*]:mx-auto [&>*]:max-w-[1560px]">
      <Hero />
      {SHOWCASES.map((showcase, at) => (
        <Showcase key={showcase.no} {...showcase} isMirrored={at % 2 === 1} />
      ))}
      <ClosingBox />
    </div>
  </PublicPage>
);

/**
 * The accent is set on the header, and the icon tile takes its colour from there through the
 * --accent classes. The paragraph says in words that five sections follow, so it has to be
 * reworded when SHOWCASES grows or shrinks.
 */
const Hero = () => (
  <header className="pt-9 pb-12 min-[1000px]:pt-16 min-[1000px]:pb-20" style={accent(ORANGE)}>
    <DepthLines />
    <span className="grid size-16 place-items-center rounded-[20px] bg-(--accent)/10 text-(--accent)">
      <Building2 size={32} aria-hidden />
    </span>
    <h1 className="mt-6 max-w-[900px] text-balance font-black text-[34px] leading-10 tracking-[-.5px] min-[1000px]:text-[56px] min-[1000px]:leading-[62px] min-[1000px]:tracking-[-1.5px] [word-spacing:.06em]">
      Armatörler için de tasarlandı
    </h1>
    <p className="mt-5 max-w-[760px] text-[16px] text-slate-300 leading-[26px] min-[1000px]:text-[19px] min-[1000px]:leading-[30px]">
      Aday aramaktan filoyu izlemeye, ilan yayınlamaktan ekibi elde tutmaya kadar armatörü ilgilendiren her
      adım tek panelde. Aşağıdaki beş bölüm bu paneli baştan sona anlatıyor.
    </p>
    <ul className="mt-9 grid gap-3.5 min-[1000px]:mt-12 min-[1000px]:grid-cols-2">
      {HIGHLIGHTS.map(({ title, text }) => (
        <li key={title} className="flex gap-3.5 rounded-[20px] border border-white/10 bg-white/4 p-5">
          <CircleCheck size={24} className="shrink-0 text-green-500" aria-hidden />
          <div>
            <h2 className="font-bold text-[16px] leading-6">{title}</h2>
            <p className="mt-0.5 text-[14px] text-slate-400 leading-[22px]">{text}</p>
          </div>
        </li>
      ))}
    </ul>
  </header>
);

/**
 * The bottom padding keeps room for the drawing: pb-44 matches the h-44 of Departure, and pb-56
 * its h-56 from 1000 px on, so each pair changes together. Departure lies at -z-10, and isolate
 * keeps that inside this box: the ship is painted behind the link and the text but still in front
 * of the box's own background. Without overflow-hidden the sky and sea would stick out at the
 * rounded corners.
 */
const ClosingBox = () => (
  <div className="relative isolate mt-7 flex flex-col gap-4 overflow-hidden rounded-[28px] border border-white/10 bg-white/4 px-6 pt-6 pb-44 min-[1000px]:items-center min-[1000px]:pt-14 min-[1000px]:pb-56">
    <Link
      href="/login?mode=register&role=company"
      className="press flex min-h-14 items-center justify-center gap-2 rounded-2xl bg-[#f97316] px-7 font-bold text-[16px] text-orange-950 hover:brightness-110"
    >
      Firma Hesabı Oluştur
      <ChevronRight size={20} className="shrink-0" aria-hidden />
    </Link>
    <p className="text-[13px] text-slate-400">Kurulum ve veri aktarımı için ekibimiz eşlik eder.</p>
    <Departure />
  </div>
);

/** A ship leaves for the open sea at first light. */
const Departure = () => (
  <div aria-hidden className="pointer-events-none absolute inset-x-0 bottom-0 -z-10 h-44 min-[1000px]:h-56">
    <div className="absolute inset-x-0 top-0 bottom-12 bg-[radial-gradient(60%_100%_at_72%_100%,rgba(249,115,22,.22),rgba(14,116,184,.14)_45%,transparent_100%)]" />
    <div className="absolute inset-x-0 bottom-0 h-12 border-sky-200/25 border-t bg-[linear-gradient(180deg,#0a2a44,#04101f)]" />
    <NightShip className="absolute bottom-[38px] left-[6%] w-[min(78%,440px)]" />
  </div>
);
