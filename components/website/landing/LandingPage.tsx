import './landing.css';
import { useState } from 'react';
import { useHead } from '@/router';
import { Hero } from './Hero';
import { LANDING_HEAD } from './landingHead';
import { NavigationBar } from './NavigationBar';
import { useLowerPart } from './useLowerPart';
import { type LandingLanguage, LanguageContext } from './useText';

export function LandingPage() {
  const [language, setLanguage] = useState<LandingLanguage>('tr');
  const LowerPart = useLowerPart();
  useHead(LANDING_HEAD);
  return (
    <LanguageContext value={language}>
      <div lang={language} className="landing dark relative flex h-full flex-col bg-black text-white">
        <NavigationBar language={language} onSwitch={() => setLanguage(language === 'tr' ? 'en' : 'tr')} />
        <main className="relative min-h-0 flex-1 overflow-y-auto overflow-x-hidden motion-safe:scroll-smooth">
          <Hero />
          {LowerPart ? <LowerPart /> : <div className="min-h-[200vh]" />}
        </main>
      </div>
    </LanguageContext>
  );
}
