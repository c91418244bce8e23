/*
 * Listens to the read meter and the performance meter while mounted and copies their snapshots
 * into state, though the render result stays null. A change of pathname is passed on to the
 * performance meter.
 */
import { useEffect, useState } from 'react';
import { usePathname } from '@/router';
import { getPerfSnapshot, setPerfRoute, startPerfMeter, subscribePerf } from '@/services/meters/perfMeter';
import { getMeterSnapshot, subscribeMeter } from '@/services/meters/readMeter';

/** Follows both meters for a developer. Draws nothing, and no screen mounts it. */
export function MeterDiagnostics() {
  const [, setReads] = useState(getMeterSnapshot);
  const [, setPerf] = useState(getPerfSnapshot);
  const [isOpen] = useState(false);
  useState('fs'); // the selected tab
  const pathname = usePathname();

  useEffect(() => {
    const stops = [
      subscribeMeter(() => setReads(getMeterSnapshot())),
      subscribePerf(() => setPerf(getPerfSnapshot())),
      startPerfMeter(),
    ];
    // Each of the three calls returned the function that ends it, so unmounting detaches both
    // listeners and then stops the meter.
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
  useEffect(() => setPerfRoute(pathname), [pathname]);
  useEffect(() => {
    if (!isOpen) return;
    const timer = setInterval(() => setPerf(getPerfSnapshot()), 1000);
    return () => clearInterval(timer);
  }, [isOpen]);
  return null;
}
