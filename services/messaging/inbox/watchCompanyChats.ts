import { collection, orderBy, query, where } from 'firebase/firestore';
import type { Application } from '@/services/applications/application';
import { db } from '@/services/backend/db';
import type { LiveItems, Watch } from '@/services/backend/useLive';
import { watchPages } from '@/services/backend/watchPages';

export const watchCompanyChats: Watch<LiveItems<Application>> = (companyUid, ...answers) =>
  watchPages(
    'Şirket sohbetleri',
    query(
      collection(db, 'applications'),
      where('companyUid', '==', companyUid),
      orderBy('lastMessageTime', 'desc'),
    ),
    ...answers,
  );
