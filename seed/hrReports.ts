import type { KeptReports } from '@/utils/crew/hrReport';
import type { Document } from './document';

const now = new Date();
const lastMonth = new Date(now.getFullYear(), now.getMonth() - 1).getTime();

/** Last month's figures, so that the first report tells what has changed. */
export const hrReportDocuments = (): Document[] => [
  [
    'hrReports/turkuazpusula',
    {
      latest: {
        month: lastMonth,
        figures: {
          ...{ toplamPersonel: 94, gemide: 81, izinde: 13, kritikPersonel: 3 },
          ...{ toplamGemi: 7, acikIlan: 12, toplamBasvuru: 143 },
        },
      },
    } satisfies KeptReports,
  ],
];
