import { useAuth } from '@/components/core/useAuth';
import { Redirect } from '@/router';
import { entryFor } from '@/utils/redirectRules';

/** The address "/": only sends on to the area that is the user's own. */
export function EntryScreen() {
  const { user, userData, loading } = useAuth();
  return loading ? null : <Redirect href={entryFor(user !== null, userData)} />;
}
