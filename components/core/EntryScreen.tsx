/*
 * Draws nothing of its own and redirects at once to "/(app)".
 */
import { Redirect } from '@/router';

export function EntryScreen() {
  return <Redirect href="/(app)" />;
}
