/*
 * Runs the job sheet as a visitor would, with the application service and the company lookup
 * replaced by mocks. `show` renders the sheet within a router and the alert provider, `apply`
 * gives consent and presses the button, and the tests then look at the messages and at what
 * reached the mocks. The hook, the alerts and the sheet's own parts are the real ones.
 */
import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, test, vi } from 'vitest';
import { AlertDialogHost } from '@/components/core/alerts/AlertDialogHost';
import { AlertProvider } from '@/components/core/alerts/AlertProvider';
import { Router, RouterContext } from '@/router';
import type { JobPost } from '@/services/jobs/jobPost';
import { JobDetailSheet } from './JobDetailSheet';

/**
 * `vi.mock` is lifted above the imports, so its factory can't reach an ordinary constant.
 * `vi.hoisted` lifts this object along with it.
 */
const backend = vi.hoisted(() => ({ findApplications: vi.fn(), sendApplication: vi.fn() }));
vi.mock('@/services/applications/sendApplication', () => backend);
vi.mock('@/services/company/fetchCompany', () => ({
  // Differs from the post's own `Pruva` on purpose of the check below: the name tells whether the
  // fetched company or the post was used.
  fetchCompany: async () => ({ name: 'Pruva Denizcilik A.Ş.', logo: '', description: '' }),
}));

const job: JobPost = {
  id: 'job',
  title: '2. Kaptan',
  position: 'Kaptan (Master)',
  companyUid: 'pruva',
  company: 'Pruva',
  status: 'active',
};
/**
 * Has a CV and one contract, and the first test gets from the button to the success screen without
 * another question.
 */
const seafarer = {
  uid: 'emre',
  displayName: 'Emre Karadağ',
  position: 'Kaptan (Master)',
  documents: { cv: { hasFile: true } },
  experience: [{}],
};

/**
 * `props` come last in the spread, so a test can replace the post, the visitor or the callbacks.
 * The returned mocks are the default callbacks.
 */
function show(props: Partial<Parameters<typeof JobDetailSheet>[0]> = {}) {
  const onClose = vi.fn();
  const onApplySuccess = vi.fn();
  render(
    <RouterContext value={new Router('/career', false)}>
      <AlertProvider>
        <JobDetailSheet
          visible
          job={job}
          user={seafarer}
          onClose={onClose}
          onApplySuccess={onApplySuccess}
          {...props}
        />
        <AlertDialogHost />
      </AlertProvider>
    </RouterContext>,
  );
  return { onClose, onApplySuccess };
}

async function apply() {
  const user = userEvent.setup();
  // The company arrives asynchronously. Pressing sooner could send the application before the name
  // that the first test expects is there.
  await screen.findByText('Pruva Denizcilik A.Ş.');
  await user.click(screen.getByRole('checkbox'));
  // Two quick presses try the lock against sending twice; the first test counts a single call.
  await user.dblClick(screen.getByRole('button', { name: 'Başvuruyu Tamamla' }));
  return user;
}

// `mockReset` drops both the recorded calls and the answers of the test before. The defaults then
// are no earlier application and a successful sending.
beforeEach(() => {
  backend.findApplications.mockReset().mockResolvedValue([]);
  backend.sendApplication.mockReset().mockResolvedValue(true);
});

test('an application goes out once, with the names of now', async () => {
  const { onClose, onApplySuccess } = show();
  const user = await apply();
  await screen.findByText('Başvurunuz İletildi!');
  expect(backend.sendApplication).toHaveBeenCalledOnce();
  expect(backend.sendApplication.mock.calls[0]![0]).toEqual({
    jobId: 'job',
    jobTitle: '2. Kaptan',
    companyUid: 'pruva',
    companyName: 'Pruva Denizcilik A.Ş.',
    candidateUid: 'emre',
    candidateName: 'Emre Karadağ',
    candidatePhone: '',
    candidatePhoto: null,
    matchScore: 50,
  });
  expect(onApplySuccess).toHaveBeenCalledWith('job');
  await user.click(screen.getByRole('button', { name: 'Harika! ⚓' }));
  // The sheet closes on a timer after the success screen is left, so the call has to be waited
  // for.
  await waitFor(() => expect(onClose).toHaveBeenCalledOnce());
});

// The list passed to the sheet is empty here, so the form is offered first and the lookup at the
// press finds the withdrawn one. The sheet then switches to its applied state.
test('a withdrawn application counts here too', async () => {
  backend.findApplications.mockResolvedValue([{ status: 'withdrawn_by_candidate' }]);
  show();
  await apply();
  await screen.findByText('Bu ilana zaten başvuru yaptınız.');
  expect(backend.sendApplication).not.toHaveBeenCalled();
  expect(screen.getByText('Başvuru İletildi')).toBeTruthy();
});

// The button can be pressed by these visitors too, and the refusal comes as a message. `null`
// stays `null` through the `&&`, which makes the guest.
test.each([
  ['a company', { role: 'company' as const }, 'Şirket hesapları başvuru yapamaz.'],
  ['staff', { role: 'sub-user' as const }, 'Şirket hesapları başvuru yapamaz.'],
  ['a guest', null, 'Başvuru yapmak için giriş yapmalısınız.'],
])('%s can not apply', async (_, account, message) => {
  show({ user: account && { ...seafarer, ...account } });
  await apply();
  await screen.findByText(message);
  expect(backend.sendApplication).not.toHaveBeenCalled();
});

// Being applied comes from `myApplications` here, so nothing needs to be pressed or awaited.
test('an applied post that is closed offers neither sharing nor applying', () => {
  show({ job: { ...job, status: 'closed' }, myApplications: ['job'] });
  expect(screen.getByText('Bu ilana daha önce başvuru yaptınız.')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'İlanı paylaş' })).toBeNull();
  expect(screen.queryByRole('button', { name: 'Başvuruyu Tamamla' })).toBeNull();
  expect(screen.queryByText('Rota')).toBeNull();
});
