/*
 * Switches between the mentor and the profile tab, and lets the guided tour point at the second
 * one. The caller holds the active tab.
 */
import { FileText, Sparkles } from 'lucide-react';
import { TourHighlight } from '@/components/core/tour/TourHighlight';
import { useTourTarget } from '@/components/core/tour/useTour';
import { ModeSwitch } from '@/components/ui/ModeSwitch';

export type CareerTab = 'ai_mentor' | 'edit';

type CareerTabSwitcherProps = { activeTab: CareerTab; onTabChange: (tab: CareerTab) => void };

export function CareerTabSwitcher({ activeTab, onTabChange }: CareerTabSwitcherProps) {
  // The same id must stand here and on TourHighlight below, so that both speak of one target.
  const { ref } = useTourTarget<HTMLDivElement>('career.cvTab');
  return (
    <ModeSwitch
      label="Kariyer"
      items={[
        { value: 'ai_mentor', label: 'AI Mentor', icon: Sparkles },
        {
          value: 'edit',
          label: 'Profil & CV',
          icon: FileText,
          // Wraps only this tab, so the ref measures it and not the whole switch.
          around: (tab) => (
            <div ref={ref}>
              <TourHighlight id="career.cvTab" radius={999} style={{ margin: -2 }}>
                {tab}
              </TourHighlight>
            </div>
          ),
        },
      ]}
      value={activeTab}
      onChange={onTabChange}
      className="bg-white/70 max-lg:col-span-2 sm:footless:col-auto dark:bg-white/8"
    />
  );
}
