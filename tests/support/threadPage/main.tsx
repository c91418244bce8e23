import '@/styles.css';
import '@/dev/kit.css';
import { createRoot } from 'react-dom/client';
import { LongThread } from '@/dev/longThread';

const loaded = Number(new URLSearchParams(location.search).get('loaded') ?? 100);
createRoot(document.getElementById('root')!).render(<LongThread loaded={loaded} />);
