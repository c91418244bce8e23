const PAUSE = 5000;

const nextChance = () =>
  new Promise<void>((resolve) => {
    const go = () => {
      clearTimeout(timer);
      removeEventListener('online', go);
      resolve();
    };
    const timer = setTimeout(go, PAUSE);
    addEventListener('online', go);
  });

/** For code without which a page stands still: asks for it until it comes. */
export async function untilLoaded<Code>(load: () => Promise<Code>, onFailure = () => {}): Promise<Code> {
  for (;;) {
    try {
      return await load();
    } catch {
      onFailure();
      await nextChance();
    }
  }
}
