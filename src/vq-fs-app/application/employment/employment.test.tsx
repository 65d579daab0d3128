/*
 * Tests the employment screens and the occupation hooks against a fake back end. The screens are
 * driven by presses and judged by the record, the progress and the route they leave behind. The
 * hooks run on their own, with answers made up per test.
 */
import { act, renderHook, screen, userEvent } from '@testing-library/react-native';
import { passTime } from '#tests/passTime';
import { kycTable } from '../../api/table/customer/kyc';
import { getCopy } from '../../copy/copy';
import { fakeApplicant } from '../../testing/applicant';
import { refusal } from '../../testing/fakeApi';
import { renderInFs } from '../../testing/renderInFs';
import { EmploymentStatusScreen } from './EmploymentStatusScreen';
import { useOccupationRoleTitle, useOccupationTypes } from './occupations';
import { WhatDoYouStudyScreen } from './WhatDoYouStudyScreen';

// Done here rather than at the end of the search test, so that real timers come back even if that
// test fails halfway.
afterEach(() => jest.useRealTimers());

// Each row gives the edit flag, the route after the tap and the recorded progress. When editing,
// the screen stays where it is and no step is recorded, hence undefined.
test.each([
  [false, 'tellUsAboutYourself', ['employmentStatus']],
  [true, 'employmentStatus', undefined],
])('a status without details, with edit %p, is saved and leads to %s', async (edit, route, progress) => {
  const { held } = fakeApplicant();
  const { currentRoute, events } = await renderInFs(
    { employmentStatus: EmploymentStatusScreen },
    { params: { accountType: 'credit', subAccountType: 'SECURED', edit } },
  );
  await userEvent.press(screen.getByText('Unemployed'));
  expect([held.record, held.progress, currentRoute()?.name]).toEqual([
    { employmentStatus: 'UNEMPLOYED' },
    progress,
    route,
  ]);
  // One tap gives two events, the general one first, and the SECURED account decides the element
  // name.
  expect(events.map(({ attributes }) => `${attributes.element_name} ${attributes.element_action}`)).toEqual([
    'securedcredit_employmentstatus selected',
    'securedcredit_employmentstatus unemployed',
  ]);
});

test('the search waits for a pause, drops a late answer, and tells a failure from no match', async () => {
  jest.useFakeTimers();
  const asked: string[] = [];
  // The search word picks the answer: "zzz" is refused with a 404, which means no match, "down"
  // with a 500, which is a failure, and other words take 5000 ms. The empty search is answered
  // without delay.
  fakeApplicant().answer(kycTable.getKYCOccupation, async (_, path) => {
    const search = /search=(\w*)/.exec(path)?.[1] ?? '';
    asked.push(search);
    if (search === 'zzz') throw refusal(404);
    if (search === 'down') throw refusal(500);
    if (search) await new Promise((resolve) => setTimeout(resolve, 5000));
    return { codes: [{ occupationType: search || 'All', jobTitle: '' }] };
  });
  const { result } = await renderHook(() => useOccupationTypes('en'));
  const type = async (text: string, pause: number) => {
    await act(async () => result.current.handleOccupationSearch(text));
    await passTime(pause);
  };
  // 1400 ms is just short of the 1500 ms pause, so "N" is never sent. "Nurse" is sent after its
  // full pause, but its answer is still 5000 ms away, so the first list stands.
  await type('N', 1400);
  await type('Nurse', 1500);
  expect(result.current).toMatchObject({ isLoading: true, occupationData: [{ value: 'All' }] });
  // Long enough for the late answer to "nurse" to arrive after the one to "zzz". If it weren't
  // dropped, it would fill the list that must stay empty.
  await type('zzz', 10_000);
  // The empty search is the load at mount, and the typed words are sent in lower case.
  expect(asked).toEqual(['', 'nurse', 'zzz']);
  expect(result.current).toMatchObject({ isLoading: false, hasFailed: false, occupationData: [] });
  // Brings the full list back first, so that the empty list after "down" can only come from the
  // failure.
  await type('', 10_000);
  await type('down', 10_000);
  expect(result.current).toMatchObject({ isLoading: false, hasFailed: true, occupationData: [] });
});

test('the titles are those of the type, with "Autre" last', async () => {
  // The first "Autre" belongs to Arts and comes before all titles of Santé. It must still be kept,
  // moved to the end and not repeated for Santé.
  const codes = [
    ['Santé', 'Médecin'],
    ['Arts', 'Autre'],
    ['Arts', 'Designer'],
    ['Santé', 'Autre'],
    ['Santé', 'Pharmacie'],
  ];
  fakeApplicant().answer(kycTable.getKYCOccupation, () => ({
    codes: codes.map(([occupationType, jobTitle]) => ({ occupationType, jobTitle })),
  }));
  const { result } = await renderHook(useOccupationRoleTitle);
  await act(() => result.current.loadOccupationTypes('Santé', 'fr'));
  expect(result.current.occupationRoleTitles.map(({ value }) => value)).toEqual([
    'Médecin',
    'Pharmacie',
    'Autre',
  ]);
});

test('a student can save only once a field of study is chosen', async () => {
  const { held, answer } = fakeApplicant();
  answer(kycTable.getKYCOccupation, () => ({ codes: [{ occupationType: 'Arts', jobTitle: '' }] }));
  await renderInFs(
    { whatDoYouStudy: WhatDoYouStudyScreen },
    { params: { accountType: 'credit', edit: true } },
  );
  const save = () => screen.getByRole('button', { name: getCopy().applicationSteps.save });
  expect(save()).toBeDisabled();
  await userEvent.press(screen.getByText(getCopy().whereDoYouWorkScreen.selectPlaceholder));
  await userEvent.press(await screen.findByRole('radio', { name: 'Arts' }));
  await userEvent.press(save());
  // One save writes both the status and the type.
  expect(held.record).toEqual({ employmentStatus: 'STUDENT', occupationType: 'Arts' });
});
