import { checkScreens } from './checkScreens';
import { VISITORS } from './screens';

checkScreens(VISITORS.companies);
