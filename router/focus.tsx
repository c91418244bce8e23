import {
  createContext,
  type DependencyList,
  useCallback,
  useContext,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
} from 'react';
import { Listeners } from '@/utils/Listeners';
import { type Entry, useRouter } from './router';
import type { Step } from './table';

/** Whether a screen is the current one: no longer as soon as it is left, again when it is drawn for its new address. */
export class Focus extends Listeners {
  isHere = false;
}

/** Missing around all screens. */
export const FocusContext = createContext<Focus | null>(null);

type FocusTellerProps = { focus: Focus; step: Step; entry: Entry };

/** Stands last in its screen, so that all others have their new parameters when they hear of it. */
export function FocusTeller({ focus, step: { navigator, name, layout }, entry }: FocusTellerProps) {
  const router = useRouter();
  const { pathname } = entry.match;
  const isCurrent = ({ match }: Entry) =>
    match.steps.some((step) => step.navigator === navigator && step.name === name) &&
    (layout || match.pathname === pathname);
  const leave = useEffectEvent(() => {
    if (!focus.isHere || isCurrent(router.current)) return;
    focus.isHere = false;
    focus.tell();
  });
  // What appears with the screen itself finds it here at once, and in the order in which it asks.
  useLayoutEffect(() => {
    focus.isHere = isCurrent(router.current);
  });
  useEffect(focus.tell);
  useEffect(() => router.subscribe(() => leave()), [router]); // it reaches a frozen screen too
  return null;
}

/** Runs `effect` each time the screen becomes the current one, its cleanup when it stops being so. */
export function useFocusEffect(effect: () => undefined | (() => void), deps: DependencyList) {
  const focus = useContext(FocusContext);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller's list, checked at the call
  useEffect(() => {
    let isHere = false;
    let cleanup: undefined | (() => void);
    const end = () => {
      cleanup?.();
      cleanup = undefined;
    };
    const update = () => {
      const now = focus?.isHere ?? true;
      if (now === isHere) return;
      isHere = now;
      if (!now) return end();
      cleanup = effect();
      if (!isHere) end(); // the effect itself has led elsewhere
    };
    const unsubscribe = focus?.subscribe(update);
    update();
    return () => {
      unsubscribe?.();
      end();
    };
  }, [focus, ...deps]);
}

/**
 * Runs when the screen is left, also by a component that goes. Screens live on behind the others, and so do a microphone,
 * a voice that reads aloud or a given consent, unless they end here.
 */
export function useOnLeave(leave: () => void) {
  const leaveNow = useEffectEvent(leave);
  useFocusEffect(() => () => leaveNow(), []);
}

/**
 * To be asked after an `await`, before it leads on, closes something or shows what was found: on a slow line
 * people have gone elsewhere by then, and screens live on behind them. Also false once the component has gone.
 */
export function useIsShown() {
  const focus = useContext(FocusContext);
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return useCallback(() => isMounted.current && (focus?.isHere ?? true), [focus]);
}
