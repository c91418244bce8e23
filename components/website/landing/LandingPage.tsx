/*
 * Assembles the landing page: a bar that stays on top and a scrolling area with the hero and,
 * later, the lower part.
 */
import './landing.css';
import { useState } from 'react';
import { useHead } from '@/router';
import { Hero } from './Hero';
import { LANDING_HEAD } from './landingHead';
import { NavigationBar } from './NavigationBar';
import { useLowerPart } from './useLowerPart';
import { ChosenLanguageContext, type LandingLanguage } from './useText';

export function LandingPage() {
  // Stays undefined until the visitor switches, and is handed on in that form; only the local
  // `language` falls back to Turkish. The first switch therefore leads to English.
  const [chosen, choose] = useState<LandingLanguage>();
  const language = chosen ?? 'tr';
  // Until it yields a component, an empty block of two screen heights keeps the area scrollable.
  const LowerPart = useLowerPart();
  useHead(LANDING_HEAD);
  return (
    <ChosenLanguageContext value={chosen}>
      <div lang={language} className="landing dark relative flex h-full flex-col bg-black text-white">
        <NavigationBar language={language} onSwitch={() => choose(language === 'tr' ? 'en' : 'tr')} />
        <main className="relative min-h-0 flex-1 overflow-y-auto overflow-x-hidden motion-safe:scroll-smooth">
          <Hero />
          {LowerPart ? <LowerPart /> : <div className="min-h-[200vh]" />}
        </main>
      </div>
    </ChosenLanguageContext>
  );
}
