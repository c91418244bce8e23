/*
 * Packs the shared scheme as a pair: whether dark is on, and a toggle.
 */
import { useColorScheme } from './useColorScheme';

export function useDarkMode() {
  const { isDark, toggleColorScheme } = useColorScheme();
  return [isDark, toggleColorScheme] as const;
}
