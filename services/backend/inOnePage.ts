/**
 * For what pages that start together would each do: the first does it, and the others wait until it is done. `step` does
 * not fail.
 */
export async function inOnePage(name: string, step: () => Promise<void>) {
  // Only pages that came over an encrypted line, or from this machine, have locks.
  if (!navigator.locks) return step();
  await navigator.locks.request(
    `${name}:turn`,
    () =>
      new Promise<void>((done) => {
        void navigator.locks.request(name, { ifAvailable: true }, async (lock) => {
          if (lock) await step();
          done();
          // The device's storage tells other pages too late what has been done, a lock at once: this page keeps it.
          if (lock) await new Promise(() => {});
        });
      }),
  );
}
