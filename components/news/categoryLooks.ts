import {
  Anchor,
  BriefcaseBusiness,
  CircleAlert,
  Compass,
  Cpu,
  FileText,
  Leaf,
  Newspaper,
  Scale,
  ShieldAlert,
} from 'lucide-react';
import type { Icon } from '@/components/ui/theme/tones';
import { NEWS_CATEGORIES, type NewsCategory } from '@/utils/news/newsCategories';

type CategoryLook = {
  /** In the row of categories above the list. */
  filter: { icon: Icon; color: string };
  /** On cards: the pill, and what stands in the place of a missing picture. */
  card: { accent: string; shade: string; gradient: readonly [string, string, string] };
  /** On the article's page. */
  article: { accent: string; gradient: readonly [string, string]; icon: Icon };
  /** In the preferences. */
  dot: string;
};

const GENERAL: CategoryLook = {
  filter: { icon: Compass, color: '#475569' },
  card: { accent: '#64748b', shade: '#0a0a0a', gradient: ['#0a0a0a', '#171717', '#000000'] },
  article: { accent: '#475569', gradient: ['#cbd5e1', '#475569'], icon: Anchor },
  dot: '#475569',
};

const LOOKS: Record<NewsCategory, CategoryLook> = {
  Hepsi: { ...GENERAL, filter: { icon: Newspaper, color: '#2563eb' }, dot: '#3b82f6' },
  Kaza: {
    filter: { icon: CircleAlert, color: '#dc2626' },
    card: { accent: '#ef4444', shade: '#450a0a', gradient: ['#7f1d1d', '#991b1b', '#450a0a'] },
    article: { accent: '#dc2626', gradient: ['#fca5a5', '#dc2626'], icon: ShieldAlert },
    dot: '#dc2626',
  },
  Mevzuat: {
    filter: { icon: FileText, color: '#2563eb' },
    card: { accent: '#3b82f6', shade: '#172554', gradient: ['#1e3a5f', '#1e40af', '#172554'] },
    article: { accent: '#2563eb', gradient: ['#93c5fd', '#2563eb'], icon: Scale },
    dot: '#2563eb',
  },
  'İş Piyasası': {
    filter: { icon: BriefcaseBusiness, color: '#15803d' },
    card: { accent: '#10b981', shade: '#022c22', gradient: ['#064e3b', '#10b981', '#022c22'] },
    article: { accent: '#16a34a', gradient: ['#86efac', '#16a34a'], icon: BriefcaseBusiness },
    dot: '#16a34a',
  },
  Teknoloji: {
    filter: { icon: Cpu, color: '#7c3aed' },
    card: { accent: '#8b5cf6', shade: '#2e1065', gradient: ['#3b0764', '#4c1d95', '#2e1065'] },
    article: { accent: '#7c3aed', gradient: ['#d8b4fe', '#7c3aed'], icon: Cpu },
    dot: '#7c3aed',
  },
  Çevre: {
    filter: { icon: Leaf, color: '#0f766e' },
    card: { accent: '#06b6d4', shade: '#083344', gradient: ['#164e63', '#06b6d4', '#083344'] },
    article: { accent: '#0d9488', gradient: ['#5eead4', '#0d9488'], icon: Leaf },
    dot: '#0d9488',
  },
  Genel: GENERAL,
};

/** How a category looks wherever it is shown; one that is not known looks like "Genel". */
export const lookOf = (category: string | undefined): CategoryLook =>
  LOOKS[NEWS_CATEGORIES.find((name) => name === category) ?? 'Genel'];
