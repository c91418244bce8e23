/*
 * Composes the help centre from the shared public frame: an intro, a grid of topics, the accordion
 * of questions and a link to the contact page. It passes neither `onBack` nor `content`, so the
 * back arrow leaves for the public site and the text stands in the reading column. The questions
 * shown and the structured data in the head come from the same list in `helpFaq`, so they change
 * together.
 */
import {
  Anchor,
  ChevronRight,
  CircleQuestionMark,
  FileText,
  MessageCircle,
  Shield,
  Users,
} from 'lucide-react';
import { Intro } from '@/components/website/frame/Intro';
import { PublicPage } from '@/components/website/frame/PublicPage';
import { Link } from '@/router';
import { FaqAccordion } from './FaqAccordion';
import { FAQ_PAGE } from './helpFaq';

/**
 * Built once at module level, so `useHead` gets the same object on each render.
 */
const HEAD = {
  title: 'Yardım Merkezi ve SSS | Keldo',
  meta: {
    description:
      'Keldo hakkında sıkça sorulan sorular, hesap ayarları, sertifika yükleme ve yapay zeka eşleştirme rehberi.',
  },
  jsonLd: FAQ_PAGE,
};

/**
 * The colour goes straight to the icon's `color` prop, so the tiles need no `--accent`. Titles
 * must differ, since they are the keys.
 */
const HELP_CATEGORIES = [
  { title: 'Hesap & Profil', icon: Users, color: '#3b82f6' },
  { title: 'İş İlanları', icon: Anchor, color: '#f97316' },
  { title: 'Sertifikalar', icon: FileText, color: '#22c55e' },
  { title: 'Güvenlik', icon: Shield, color: '#a855f7' },
];

/**
 * The contact box at the end is one link, built from spans; `group` on it lets a hover anywhere in
 * the box move the chevron.
 */
export const HelpPage = () => (
  <PublicPage name="Yardım Merkezi" head={HEAD}>
    <Intro icon={CircleQuestionMark} color="#3b82f6" heading="Nasıl Yardımcı Olabiliriz?">
      Sık sorulan sorular ve konulara göre rehberler, aradığınız yanıta kısa yoldan ulaştırır.
    </Intro>

    <ul className="grid grid-cols-2 gap-3">
      {HELP_CATEGORIES.map(({ title, icon: Icon, color }) => (
        <li
          key={title}
          className="flex items-center gap-3 rounded-2xl border border-white/10 bg-white/4 p-4 font-semibold text-[14px] leading-5"
        >
          <Icon size={20} color={color} className="shrink-0" aria-hidden />
          {title}
        </li>
      ))}
    </ul>

    <h2 className="mt-10 mb-4 font-black text-[22px] leading-7">Sık Sorulan Sorular</h2>
    <FaqAccordion />

    <Link
      href="/iletisim"
      className="press group mt-6 flex items-center gap-4 rounded-[20px] border border-blue-500/15 bg-blue-500/5 p-5 hover:border-blue-500/35 md:p-6"
    >
      <span className="grid size-12 shrink-0 place-items-center rounded-[14px] bg-blue-500/10 text-blue-500">
        <MessageCircle size={24} aria-hidden />
      </span>
      <span className="flex-1">
        <span className="block font-bold text-[16px] leading-6">Cevabını bulamadın mı?</span>
        <span className="block text-[14px] text-slate-400">Bize doğrudan mesaj gönder</span>
      </span>
      <ChevronRight
        size={20}
        className="shrink-0 text-slate-500 transition-transform group-hover:translate-x-0.5"
        aria-hidden
      />
    </Link>
  </PublicPage>
);
