import { useId, useLayoutEffect } from 'react';

/** Takes over what was written into a pre-rendered field before the page's script was there. Answers the field's id. */
export function useEarlyText(givenId: string | undefined, onChange?: (value: string) => void): string {
  const ownId = useId();
  const id = givenId ?? ownId;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the first commit can find such text
  useLayoutEffect(() => {
    const field = document.getElementById(id) as HTMLInputElement | HTMLTextAreaElement | null;
    if (field && field.value !== field.defaultValue) onChange?.(field.value);
  }, []);
  return id;
}
