import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import type { OverlayProps } from './overlays/useOverlay';

type Overlay = Partial<OverlayProps>;

/**
 * A component whose code is fetched when it is first drawn. Not `lazy`: React holds a suspended reveal
 * back for up to 300 ms, which a press on a button would feel.
 */
export function onDemand<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  let Loaded: ComponentType<Props> | undefined;
  const preload = async () => {
    Loaded = (await load()).default;
  };
  // biome-ignore lint/correctness/noComponentHookFactories: called once per module, as `lazy` is
  function OnDemand(props: Props & Overlay) {
    const { open, onClose } = props;
    const [, setReady] = useState(Loaded !== undefined);
    const closeAgain = useEffectEvent(() => onClose?.());
    useEffect(() => {
      // Left open, an overlay that nobody sees would take every further press for nothing.
      if (!Loaded && open !== false) preload().then(() => setReady(true), closeAgain);
    }, [open]);
    return Loaded && <Loaded {...props} />;
  }
  return Object.assign(OnDemand, { preload });
}

const QUIET_MOMENT = 5000;

/** Fetches the code ahead of need: once the connection is lost it could not be fetched any more. */
export function usePreload({ preload }: { preload: () => Promise<void> }) {
  useEffect(() => {
    const timer = setTimeout(() => preload().catch(() => {}), QUIET_MOMENT);
    return () => clearTimeout(timer);
  }, [preload]);
}
