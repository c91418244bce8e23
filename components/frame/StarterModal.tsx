/*
 * Shows a title and a link to the start page.
 */
import type { MouseEvent } from 'react';
import { ThemedText } from '@/components/ui/ThemedText';
import { ThemedView } from '@/components/ui/ThemedView';
import { Link, useRouter } from '@/router';

/** Always English. */
export function StarterModal() {
  const router = useRouter();
  // Cancels the link's own navigation and replaces the current history entry instead, so going
  // back does not reopen the modal.
  const leave = (event: MouseEvent) => {
    event.preventDefault();
    router.replace('/');
  };
  return (
    <ThemedView className="flex h-full flex-col items-center justify-center p-5" lang="en">
      <ThemedText type="title">This is a modal</ThemedText>
      <Link href="/" className="mt-[15px] py-[15px]" onClick={leave}>
        <ThemedText type="link">Go to home screen</ThemedText>
      </Link>
    </ThemedView>
  );
}
