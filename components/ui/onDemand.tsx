import { type ComponentType, useEffect, useState } from 'react';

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
  function OnDemand(props: Props) {
    const [, setReady] = useState(Loaded !== undefined);
    useEffect(() => {
      if (!Loaded)
        preload().then(
          () => setReady(true),
          () => {},
        ); // the next drawing tries again
    }, []);
    return Loaded && <Loaded {...props} />;
  }
  return Object.assign(OnDemand, { preload });
}
