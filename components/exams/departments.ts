/*
 * Gives each department its icon and colour, with a neutral look for names not in the table.
 */
import { Anchor, BookOpen, Cog, FileText, Star, Trophy } from 'lucide-react';
import type { Icon } from '@/components/ui/theme/tones';

type DepartmentLook = { icon: Icon; color: string };

const LOOKS: Record<string, DepartmentLook> = {
  Güverte: { icon: Anchor, color: '#2563eb' },
  Makine: { icon: Cog, color: '#d97706' },
  'Tüm Denizciler': { icon: Star, color: '#10b981' },
  Kaptan: { icon: Trophy, color: '#8b5cf6' },
  'Baş Mühendis': { icon: BookOpen, color: '#0284c7' },
  'Gemici / Usta Gemici': { icon: Anchor, color: '#0284c7' },
  'Yağcı / Usta Makine': { icon: Cog, color: '#ea580c' },
  'Çıkmış Sorular': { icon: FileText, color: '#7c3aed' },
};
const OTHER: DepartmentLook = { icon: BookOpen, color: '#64748b' };

/**
 * Names must match exactly, capitals and accents included: "Makine" finds the cog, "makine" gets
 * the grey book.
 */
export const lookOf = (department: string) => LOOKS[department] ?? OTHER;
