import { useState } from 'react';
import { type AlertOptions, useAlert } from '@/components/core/alerts/AlertProvider';
import { useIsShown } from '@/router';
import { isConnected } from '@/services/backend/connection';
import { type Briefing, fetchBriefing, readBriefingCopy } from '@/services/news/dailyBriefing';
import type { Department } from '@/utils/ranks/briefingDepartment';

const OFFLINE: AlertOptions = {
  type: 'info',
  title: 'Çevrimdışı',
  message: 'Günün özetini yüklemek için internet bağlantınız olmalıdır.',
};
const NONE = 'Günün özeti yüklenirken bir sorun oluştu. Lütfen daha sonra tekrar deneyin.';
const FAILED = 'Günün özeti alınamadı. Lütfen daha sonra tekrar deneyin.';

const failure = (message: string) => ({ title: 'Hata', message, type: 'error' }) as const;

/** The briefing, or the alert that says why there is none. */
async function askForBriefing(department: Department) {
  if (!isConnected()) return OFFLINE;
  try {
    const answer = await fetchBriefing(department);
    return 'briefing' in answer ? answer : failure(answer.error || NONE);
  } catch {
    return failure(FAILED);
  }
}

/** Today's briefing for a department: the server's, else the one that this device got earlier today. */
export function useBriefing(department: Department) {
  const { showAlert } = useAlert();
  const [briefing, setBriefing] = useState<Briefing | null>(null);
  const [isOpen, setOpen] = useState(false);
  const [isLoading, setLoading] = useState(false);
  const isShown = useIsShown();

  const open = async () => {
    setLoading(true);
    const answer = await askForBriefing(department);
    setLoading(false);
    if (!isShown()) return;
    const found = 'briefing' in answer ? answer : readBriefingCopy(department);
    if (found) {
      setBriefing(found);
      setOpen(true);
    } else if ('message' in answer) void showAlert(answer);
  };
  return { briefing, isOpen, isLoading, open, close: () => setOpen(false) };
}
