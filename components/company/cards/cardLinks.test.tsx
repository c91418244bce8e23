/*
 * Renders the draft card and the ranking card together for a sub-user and counts their links,
 * which must depend on the permission for jobs. With it there are three, without it none, though
 * the assistant's permission is given in both cases.
 */
import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AuthDataContext } from '@/components/core/useAuth';
import { Router, RouterContext } from '@/router';
import type { Profile } from '@/services/account/accountDocument';
import { DashboardContext } from '../dashboard/dashboard';
import { CandidateRankingCard } from './CandidateRankingCard';
import { JobDraftCard } from './JobDraftCard';

const RANKING = { jobId: 'asci', rankedCandidates: [{ name: 'Ada Kıyı', applicationId: 'ada' }] };

test.each([
  [{ ai: true, jobs: true }, 3],
  [{ ai: true, jobs: false }, 0],
])('with %o the cards about posts and applicants hold %i ways to them', (permissions, ways) => {
  const userData = { uid: 'can', role: 'sub-user', companyUid: 'pruva', permissions } as Profile;
  render(
    <RouterContext value={new Router('/(company)', false)}>
      <AuthDataContext value={{ userData, loading: false, authError: null }}>
        <DashboardContext value={{ openWindow() {}, isPublishing: false } as never}>
          <JobDraftCard job={{ id: 'asci', position: 'Aşçı (Cook)' }} />
          <CandidateRankingCard data={RANKING as never} message={{} as never} assistant={{} as never} />
        </DashboardContext>
      </AuthDataContext>
    </RouterContext>,
  );
  // Looked up first, because a count of zero links would also hold if the cards had rendered
  // nothing.
  expect(screen.getByText('Ada Kıyı')).toBeTruthy();
  // queryAllByRole gives an empty list where getAllByRole would throw, which the case of 0 needs.
  expect(screen.queryAllByRole('link')).toHaveLength(ways);
});
