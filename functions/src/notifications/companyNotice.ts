import { FieldValue } from 'firebase-admin/firestore';
import type { NotificationDocument } from '@/services/notifications/notificationDocument';
import type { NewDocument } from '@/services/storedDocument';
import type { NotificationKind } from '@/utils/notificationKinds';

/** For a company's bell. Its texts come from `utils/notificationWordings`, or no other language could show them. */
export const companyNotice = (
  companyUid: string,
  notice: Pick<NotificationDocument, 'title' | 'body' | 'jobId' | 'applicationId'> & {
    type: NotificationKind;
  },
) =>
  ({
    ...notice,
    userId: companyUid,
    createdAt: FieldValue.serverTimestamp(),
    read: false,
  }) satisfies NewDocument<NotificationDocument>;

const MOST_NAMED = 3;

/** The first few, and how many more there are. */
export const nameSome = (names: readonly string[]) => ({
  ilanlar: names.slice(0, MOST_NAMED).join(', '),
  n: Math.max(0, names.length - MOST_NAMED),
});

export function groupBy<Item>(items: readonly Item[], keyOf: (item: Item) => string): Map<string, Item[]> {
  const groups = new Map<string, Item[]>();
  for (const item of items) groups.set(keyOf(item), [...(groups.get(keyOf(item)) ?? []), item]);
  return groups;
}
