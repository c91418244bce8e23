// @vitest-environment jsdom
import { expect, test } from 'vitest';
import { crewRecordOnJoining } from '@/services/crew/crewRecordOnJoining';
import { questionsOf } from './interviewQuestions';
import { lockTimeOf } from './seafarerMoves';

const NOW = new Date(2026, 11, 31, 12).getTime();
const FIRST = '04.01.2027 10:00';

test.each([
  ['the chosen time', [FIRST, '05.01.2027 14:30'], '05.01.2027 14:30', new Date(2027, 0, 5, 14, 30)],
  ['the first one when the chosen has passed', [FIRST], '30.12.2026 09:00', new Date(2027, 0, 4, 10)],
  ['the first one when the chosen is free text', [FIRST], '15 Haziran', new Date(2027, 0, 4, 10)],
  ['never a later one when none was chosen', ['30.12.2026 09:00', FIRST], undefined, undefined],
  ['nothing without times', undefined, undefined, undefined],
])('an accepted interview binds until %s', (_, dates, slot, time) =>
  expect(lockTimeOf(dates, slot, NOW)).toEqual(time),
);

test('a seafarer without a registry record joins a crew with what is known', () => {
  const parties = { userUid: 'deniz', companyUid: 'pruva', today: new Date('2026-12-31T22:30:00Z') };
  const record = crewRecordOnJoining({ jobTitle: 'Aşçı' }, { phone: '+90500' }, parties);
  expect(record).toMatchObject({
    ...{ name: '+90500', rank: 'Aşçı', vessel: '', joinDate: '2026-12-31', passportExp: '', stcwFireExp: '' },
  });
});

test('a rescue-boat certificate dates the rescue boats alone', () => {
  const trainingCertificates = [
    { name: 'Survival Craft and Rescue Boats', dateOfExpiry: '04.01.2030' },
    { name: 'Denizde Kişisel Can Kurtarma Teknikleri', dateOfExpiry: '05.01.2030' },
    { internationalName: 'Advanced Fire Fighting', dateOfExpiry: '06.01.2030' },
  ];
  const parties = { userUid: 'deniz', companyUid: 'pruva' };
  expect(
    crewRecordOnJoining({}, { gemiadamiData: { trainingCertificates } } as object, parties),
  ).toMatchObject({
    stcwPSCRExp: '04.01.2030',
    stcwSurvivalExp: '05.01.2030',
    stcwFireExp: '06.01.2030',
    stcwFirstAidExp: '',
  });
});

test("a company's own questions count before those of the rank, even when all are blank", () => {
  const interviewTemplate = 'Usta Gemici (Able Seaman)';
  expect(questionsOf({ interviewTemplate, customQuestions: [' ', 'Ne zaman? '] })).toEqual(['Ne zaman? ']);
  expect(questionsOf({ interviewTemplate, customQuestions: [' '] })).toEqual([]);
  expect(questionsOf({ interviewTemplate, customQuestions: [] })[0]).toContain('vardiya zabitine');
  expect(questionsOf({ interviewTemplate: 'Kaptan' })).toEqual(questionsOf({}));
});
