import { NotFound } from './components/frame/NotFound';
import { addRoutes, NOT_FOUND, type RouteModule } from './router/table';

const files = import.meta.glob<RouteModule>([
  './routes/**/*.tsx',
  '!./routes/_layout.tsx',
  '!./routes/landing.tsx', // the web build shows landing.web at this address
]);
const keyOf = (file: string) => file.slice('./routes/'.length, -'.tsx'.length);

addRoutes(Object.fromEntries(Object.entries(files).map(([file, load]) => [keyOf(file), load])));
addRoutes({ [NOT_FOUND]: async () => ({ default: NotFound }) });
if (import.meta.env.DEV) addRoutes({ kit: () => import('./dev/kit') });
