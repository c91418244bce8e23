import { turkishDay } from '@/utils/dates/turkishDay';
import { useByTheMinute } from './useByTheMinute';

/** Today, also on a screen that is left open over midnight. */
export const useTurkishDay = (): string => useByTheMinute(() => turkishDay(Date.now()));
