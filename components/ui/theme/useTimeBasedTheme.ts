import { useEffect } from 'react';
import { clockScheme, untilSchemeChange } from './clockScheme';
import { useColorScheme } from './useColorScheme';

/** Lets the clock set the scheme, now and at every boundary. Called once, by the root layout. */
export function useTimeBasedTheme() {
  const { setColorScheme } = useColorScheme();
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const follow = () => {
      clearTimeout(timer);
      const now = new Date();
      setColorScheme(clockScheme(now.getHours()));
      timer = setTimeout(follow, untilSchemeChange(now));
    };
    follow();
    // Timers stand still while the device sleeps.
    document.addEventListener('visibilitychange', follow);
    return () => {
      clearTimeout(timer);
      document.removeEventListener('visibilitychange', follow);
    };
  }, [setColorScheme]);
}
