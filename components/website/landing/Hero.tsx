/*
 * Draws the first screen of the landing page: the night sea behind, the headline with its calls to
 * action on one side, and on large screens a sample picture on the other. LandingPage mounts it at
 * once, without the delay that applies to the sections below. The words come from useText, and the
 * sign-in button gets its link properties from useWayIn.
 */
import { Anchor, Download } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { addresses } from '@/services/settings';
import { NightSea } from './drawings/NightSea';
import { HeroSample } from './HeroSample';
import { useText, useWayIn } from './useText';

/**
 * The headline is three texts so that the middle one can sit in its own `em`. The spaces between
 * the parts are in the markup, so the texts need none at their ends. The installer is a plain
 * anchor rather than a router Link, as it points to a download and not to a page.
 */
export function Hero() {
  const text = useText();
  // The result is spread into Button before the other properties, so size, tone and className
  // written after it take precedence over any of the same name.
  const wayIn = useWayIn();
  return (
    <section className="relative isolate">
      <NightSea />
      <div className="mx-auto grid max-w-328 items-center gap-12 px-5 pt-12 pb-40 md:px-8 lg:min-h-[calc(100vh-190px)] lg:grid-cols-2 lg:pt-8 lg:pb-44">
        <div className="flex flex-col items-center text-center lg:items-start lg:text-left">
          <p className="inline-flex min-h-8 items-center gap-2 rounded-full border border-white/12 bg-white/6 px-3.5 font-medium text-slate-200 text-section">
            <span className="landing-pulse size-2 rounded-full bg-orange-400" />
            {text('hero_badge')}
          </p>
          <h1 className="landing-title mt-6">
            <span>{text('hero_title1')}</span> <em>{text('hero_title2')}</em> {text('hero_title3')}
          </h1>
          <p className="mt-6 max-w-135 text-pretty text-[18px]/7 text-slate-300">{text('hero_desc')}</p>
          <div className="mt-8 flex w-full flex-col gap-3 sm:w-auto sm:flex-row">
            <Button href="/jobs" size="lg" icon={Anchor}>
              {text('hero_cta1')}
            </Button>
            <Button
              {...wayIn('/login')}
              size="lg"
              tone="plain"
              className="border-white/18! bg-white/6! hover:bg-white/12!"
            >
              {text('hero_cta2')}
            </Button>
          </div>
          <p className="mt-4 text-slate-400 text-sm">{text('hero_cta_sub')}</p>
          <a
            href={addresses.installer}
            className="touch mt-5 inline-flex items-center gap-2 font-medium text-slate-200 text-sm hover:text-white"
          >
            <Download aria-hidden className="size-4" />
            {text('hero_download_win')}
            <span className="rounded-md bg-white/10 px-1.5 text-caption text-slate-300">.exe</span>
          </a>
        </div>
        <HeroSample />
      </div>
    </section>
  );
}
