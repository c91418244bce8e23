/*
 * Holds the texts, colours and icons of four onboarding slides as plain data, with no logic of its
 * own. The array's order is the only order given, as no entry carries a number. `readonly` stops
 * callers from adding, removing or sorting entries in the type system.
 */
import { Briefcase, FileCheck, type LucideIcon, ShieldCheck, Sparkles } from 'lucide-react';

/**
 * `icon` is the component itself, not a drawn element, so whoever renders the slide can still give
 * it props.
 */
type Slide = { key: string; accent: string; icon: LucideIcon; title: string; body: string };

/** Always Turkish. */
export const SLIDES: readonly Slide[] = [
  {
    key: 'jobs',
    accent: '#2563eb',
    icon: Briefcase,
    title: 'Sana uygun ilanlar',
    body: 'Yeterliğine ve sefer bölgene uyan ilanlar öne çıkar. Beğendiğine uygulamadan tek dokunuşla başvurursun.',
  },
  {
    key: 'documents',
    accent: '#0d9488',
    icon: FileCheck,
    title: 'Belgelerin takipte',
    body: 'Gemiadamı sisteminden sertifika tarihlerini çekeriz; süresi dolmadan önce seni uyarırız. Belgelerinin kendisi sistemde saklanmaz.',
  },
  {
    key: 'ai',
    accent: '#7c3aed',
    icon: Sparkles,
    title: 'Keldo AI yanında',
    body: 'İlanı senin için analiz eder, CV hazırlar, maaşın piyasaya göre nerede durduğunu söyler. Denizcilik dilinden anlar.',
  },
  {
    key: 'trust',
    accent: '#059669',
    icon: ShieldCheck,
    title: 'Gemiadamından ücret alınmaz',
    body: "Keldo iş yerleştirme için senden komisyon veya ücret almaz, almayacak. Maliyeti işveren tarafı karşılar. Senden ücret/komisyon isteyen biri olursa Keldo'ya bildir.",
  },
];
