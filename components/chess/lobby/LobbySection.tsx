/*
 * Puts a small header with the title above the content of a section.
 */
import type { ReactNode } from 'react';
import { SectionHeader } from '@/components/ui/SectionHeader';

export const LobbySection = ({ title, children }: { title: string; children: ReactNode }) => (
  <section>
    <SectionHeader size="sm" title={title} />
    {children}
  </section>
);
