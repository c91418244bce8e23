import { beforeEach, expect, test, vi } from 'vitest';
import { answerCommand, type Office } from './answerCommand';
import type { ApplicantGroup } from './applicantGroups';
import { askKeldoAssistant } from './askKeldoAssistant';
import { buildApplicantsContext } from './buildApplicantsContext';
import { fleetViewOf } from './fleetView';

vi.mock('./buildApplicantsContext', () => ({ buildApplicantsContext: vi.fn() }));
vi.mock('./askKeldoAssistant', () => ({ askKeldoAssistant: vi.fn(), messageOf: () => ({}) }));

const groupOn = (jobId: string, vessel: string): ApplicantGroup => ({
  ...{ jobId, vessel, position: 'Aşçı (Cook)' },
  applicants: [],
});
const office: Office = {
  ...{ uid: 'ada', companyUid: 'ada', companyName: 'Mavi Ufuk', jobs: [] },
  fleet: fleetViewOf([], [], []),
  openJobForm: () => {},
};

beforeEach(() => {
  vi.mocked(buildApplicantsContext).mockResolvedValue([
    groupOn('one', 'M/V LODOS-1'),
    groupOn('two', 'M/V LODOS-2'),
    groupOn('three', 'M/V BORA'),
  ]);
  vi.mocked(askKeldoAssistant).mockResolvedValue({ text: 'Ada önde.' });
});

test.each([
  ['en uygun aday kim', ['one', 'two', 'three']],
  ['lodosta en uygun aday kim', ['one', 'two']],
  ["lodos-2'de en uygun aday kim", undefined],
])('"%s" leaves a choice between the posts %j', async (text, offered) => {
  const asked = { text, command: text, said: [], answerId: 'm1' };
  const work = { signal: new AbortController().signal } as Parameters<typeof answerCommand>[2];
  const { actionData } = await answerCommand(asked, office, work);
  expect(actionData?.jobs?.map(({ jobId }) => jobId)).toEqual(offered);
  const [question] = vi.mocked(askKeldoAssistant).mock.lastCall ?? [];
  if (!offered) expect(question?.companyContext.applicantsList).toMatchObject([{ jobId: 'two' }]);
});
