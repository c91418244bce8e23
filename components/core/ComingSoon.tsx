/*
 * Draws a placeholder with the given title, a link home and, where a feedback key is given, the
 * widget for suggestions.
 */
import { Anchor } from 'lucide-react';
import { Link, useHead, usePathname } from '@/router';
import { companyToActFor } from '@/services/company/companyAccess';
import { PageFeedbackWidget } from './feedback/PageFeedbackWidget';
import { useAuthData } from './useAuth';

type ComingSoonProps = {
  title: string;
  /** A key of `FEEDBACK_PAGES`, on a screen that asks for suggestions. */
  feedback?: string;
};

/** Stands in for a screen that is still being built, so that its address answers. */
export function ComingSoon({ title, feedback }: ComingSoonProps) {
  // The widget needs a uid, so it stays away until the account data is there. It gets the company
  // that `companyToActFor` names, or else the account's own uid.
  const { userData } = useAuthData();
  // At '/' the link home is left out, since it would lead to where the reader already is.
  const atHome = usePathname() === '/';
  useHead({ title: `${title} - Keldo` });
  return (
    <main className="grid min-h-full place-content-center justify-items-center gap-3 bg-canvas p-8 text-center">
      <span className="mb-3 grid size-16 place-items-center rounded-full bg-blue-50 text-blue-600 dark:bg-blue-500/15 dark:text-blue-300">
        <Anchor size={28} strokeWidth={1.5} aria-hidden />
      </span>
      <h1 className="font-extrabold text-h2 text-ink">{title}</h1>
      <p className="max-w-70 text-body text-ink-sub">Yakında</p>
      {!atHome && (
        <Link href="/(app)" className="mt-3 font-semibold text-blue-700 text-sm dark:text-blue-300">
          Ana sayfaya dön
        </Link>
      )}
      {feedback && userData && (
        <PageFeedbackWidget uid={companyToActFor(userData.uid, userData) ?? userData.uid} page={feedback} />
      )}
    </main>
  );
}
