/*
 * Switches between the light and the dark look, with a plain button below lg and a sliding switch
 * from lg on. The button toggles at once. The switch only sets isSliding; the effect then waits
 * for the knob, toggles the theme and ends the slide.
 */
import { Moon, Sun } from 'lucide-react';
import { useEffect, useState } from 'react';
import { prefersCalm } from '@/components/ui/motion/calm';
import { Pressable } from '@/components/ui/Pressable';
import { useDarkMode } from '@/components/ui/theme/useDarkMode';
import { tx } from '@/i18n/tx';

/**
 * As long as the knob's duration-400 below; change both together, or the page turns before or
 * after the knob arrives.
 */
const SLIDE_MS = 400;

/** On desktops the knob slides across and turns once; the page follows when it has arrived. */
export function ThemeSwitch() {
  const [isDark, toggle] = useDarkMode();
  const [isSliding, setSliding] = useState(false);
  useEffect(() => {
    if (!isSliding) return;
    const timer = setTimeout(
      () => {
        toggle();
        setSliding(false);
      },
      prefersCalm() ? 0 : SLIDE_MS,
    );
    // Stops a waiting toggle when the switch is unmounted during the slide.
    return () => clearTimeout(timer);
  }, [isSliding, toggle]);
  // Light and sliding gives true, so the knob leaves for the moon. After the toggle, dark and at
  // rest gives true again, so it stays there.
  const isAtMoon = isDark !== isSliding;
  const Glyph = isDark ? Moon : Sun;
  const Knob = isAtMoon ? Moon : Sun;
  return (
    <>
      <Pressable
        aria-label={tx('Görünümü değiştir')}
        onClick={toggle}
        className="touch press grid size-10 place-items-center rounded-xl text-ink-sub hover:text-ink lg:hidden"
      >
        <Glyph aria-hidden className="size-5" />
      </Pressable>
      <Pressable
        role="switch"
        aria-label={tx('Koyu görünüm')}
        aria-checked={isAtMoon}
        onClick={() => setSliding(true)}
        className="touch relative mx-1 hidden h-8 w-15 items-center justify-between rounded-full bg-surface-hover px-2 text-ink-sub ring-1 ring-line ring-inset lg:flex"
      >
        <Sun aria-hidden className="size-4" />
        <Moon aria-hidden className="size-4" />
        <span
          className={`absolute top-1 left-1 grid size-6 place-items-center rounded-full bg-white text-amber-600 shadow-sm transition-transform duration-400 ease-[cubic-bezier(.3,1.5,.5,1)] dark:bg-slate-700 dark:text-slate-100 ${isAtMoon ? 'translate-x-7 rotate-360' : ''}`}
        >
          <Knob aria-hidden className="size-3.5" />
        </span>
      </Pressable>
    </>
  );
}
