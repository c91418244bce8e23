import { type ComponentType, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { afterFirstData } from '@/utils/afterFirstData';
import { keepTrying } from '@/utils/keepTrying';
import { quietly } from '@/utils/quietly';
import type { OverlayProps } from './overlays/useOverlay';

type Overlay = Partial<OverlayProps>;

let coming = 0;
/** Whether somebody has opened a window whose code is still on its way. */
export const isOverlayComing = () => coming > 0;

/**
 * A component whose code is fetched when it is first drawn. Not `lazy`: React holds a suspended reveal
 * back for up to 300 ms, which a press on a button would feel. `awaited` holds its place until then, `missing` stands in
 * for it while it cannot be fetched.
 */
export function onDemand<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  missing?: ReactNode,
  awaited?: (props: Props) => ReactNode,
) {
  let Loaded: ComponentType<Props> | undefined;
  const preload = async () => {
    Loaded = (await load()).default;
  };
  // biome-ignore lint/correctness/noComponentHookFactories: called once per module, as `lazy` is
  function OnDemand(props: Props & Overlay) {
    const { open, onClose } = props;
    const isOverlay = onClose !== undefined;
    const [state, setState] = useState<'missing' | 'loaded'>();
    const closeAgain = useEffectEvent(() => onClose?.());
    useEffect(() => {
      if (Loaded || open === false) return;
      const show = () => preload().then(() => setState('loaded'));
      if (isOverlay) {
        // Left open, an overlay that nobody sees would take every further press for nothing.
        show().catch(closeAgain);
        return;
      }
      const stop = keepTrying(show);
      show().then(stop, () => setState('missing'));
      return stop;
    }, [open, isOverlay]);
    const isComing = isOverlay && open !== false && !Loaded;
    useEffect(() => {
      if (!isComing) return;
      coming++;
      return () => {
        coming--;
      };
    }, [isComing]);
    if (Loaded) return <Loaded {...props} />;
    return state === 'missing' ? missing : awaited?.(props);
  }
  return Object.assign(OnDemand, { preload });
}

let hasWaited = false;

/** The same for what comes by itself: it leaves the first moments to what the visitor is waiting for. */
export function later<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  const Part = onDemand(load);
  // biome-ignore lint/correctness/noComponentHookFactories: called once per module, as `lazy` is
  return function Later(props: Props) {
    const [isTime, setTime] = useState(hasWaited);
    useEffect(() => {
      if (isTime) return;
      return afterFirstData(() => {
        hasWaited = true;
        setTime(true);
      });
    }, [isTime]);
    return isTime && <Part {...props} />;
  };
}

const QUIET_MOMENT = 5000;

/** Fetches the code ahead of need: once the connection is lost it could not be fetched any more. */
export function usePreload({ preload }: { preload: () => Promise<unknown> }) {
  useEffect(() => {
    const timer = setTimeout(() => preload().catch(quietly), QUIET_MOMENT);
    return () => clearTimeout(timer);
  }, [preload]);
}

/** Fetches with a form the code that saves it: a new release may take it away while somebody writes. */
export function useSavingCode(load: () => Promise<unknown>) {
  useEffect(() => void load().catch(quietly), [load]);
}
