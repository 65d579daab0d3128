/*
 * Tests the sign-up form as a guest meets it: validation and its analytics event, the two-step
 * variant, the minimum age in both kinds of birthday field, and the draft in session storage.
 * `openForm` mounts the app's test screens and goes to the form, `submit` presses its button and
 * `shows` looks for a text. The birthday and link tests put their component on the home route, so
 * they need no navigation.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Formik } from 'formik';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithIdentity } from '#tests/renderWithIdentity';
import { MParticleContext, useMParticleContext } from '@/core/analytics/analyticsContext';
import { ExperimentsContext, RunningExperiments } from '@/core/experiments/experimentsContext';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { runSignOutTasks } from '@/core/storage/signOutTasks';
import WebSessionStorage, { SessionStorageKeys } from '@/core/storage/webSessionStorage';
import noop from '@/core/utils/noop';
import { AuthLinkAction } from './AuthActions';
import { BirthdayField } from './fields/BirthdayField';
import { SignUp } from './SignUp';

const servers = setUpServers();
const signUpEvent = jest.fn();

/**
 * Read each time `variant` is called, so a test sets it before it opens the form.
 */
let isTwoStep = false;
const experiments = {
  variant: (experiment: string) => isTwoStep && experiment === RunningExperiments.TwoStepSignUp,
  logExposure: noop,
};

/**
 * Replaces only `signUpEvent` in the analytics context and passes the rest on from the provider
 * around it.
 */
const Form = () => (
  <MParticleContext value={{ ...useMParticleContext(), signUpEvent }}>
    <ExperimentsContext value={experiments}>
      <SignUp skipRedirect={false} />
    </ExperimentsContext>
  </MParticleContext>
);

async function openForm(params = {}) {
  await renderWithIdentity({ servers, screens: { [ROUTES.HOME]: () => null, [ROUTES.SIGNUP]: Form } });
  await act(() => navigationRef.navigate(ROUTES.SIGNUP, params));
}
const submit = () => userEvent.press(screen.getByTestId('signup-button'));
const shows = (text: string) => screen.queryByText(text) !== null;

it('marks what needs mending, reports it once and sends nothing', async () => {
  await openForm();
  await userEvent.type(screen.getByTestId('signup-email-input'), 'ada@example.com');
  await submit();
  await waitFor(() => expect(shows('Please enter your name')).toBe(true));
  expect(shows('Please agree to the terms of service')).toBe(true);
  // Compares the whole list of calls, so a second report of the same press would fail. The one
  // event joins both messages with a space.
  expect(signUpEvent.mock.calls).toEqual([
    [{ success: false, message: 'Please agree to the terms of service Please enter your name' }],
  ]);
});

it('asks in two steps, and lets the errors of the second wait', async () => {
  isTwoStep = true;
  // The number is too short to be valid, so an error is already waiting in the second step before
  // the guest gets there.
  await openForm({ phoneNumber: '416' });
  await submit();
  await waitFor(() => expect(shows('Please enter your name')).toBe(true));
  await userEvent.type(screen.getByTestId('signup-name-input'), 'Ada');
  await submit();

  await waitFor(() => expect(screen.getByTestId('signup-phone-input')).toHaveDisplayValue('416'));
  // The press that opened this step must not show its errors. Only the next press may.
  expect(shows('Please check your phone number')).toBe(false);
  await submit();
  await waitFor(() => expect(shows('Please check your phone number')).toBe(true));
});

it('tells a child of the minimum age in the older birthday field too', async () => {
  // Counted back from the current year, so the child stays about five whenever the test runs. The
  // older field holds the date as one string.
  const dob = `01/01/${new Date().getFullYear() - 5}`;
  await renderWithIdentity({
    servers,
    screens: {
      // The error's text is arbitrary and differs from the one expected, so the field has to work
      // out the age message from the date.
      [ROUTES.HOME]: () => (
        <Formik
          initialValues={{ dob }}
          initialErrors={{ dob: 'any' }}
          initialTouched={{ dob: true }}
          onSubmit={noop}
        >
          <BirthdayField />
        </Formik>
      ),
    },
  });
  expect(screen.getByText(/can’t create an account with this date of birth/)).toBeOnTheScreen();
});

/**
 * Day and month are filled and touched from the start, so typing the year completes the date.
 * Validation gives the same arbitrary error whatever is typed, which leaves the wording to the
 * field.
 */
const Birthday = () => (
  <Formik
    initialValues={{ dob: { day: '01', month: '01', year: '' } }}
    validate={() => ({ dob: 'any' })}
    initialTouched={{ dob: { day: true, month: true } }}
    onSubmit={noop}
  >
    <BirthdayField />
  </Formik>
);

it('takes a birthday in three parts, and tells a child of the minimum age', async () => {
  await renderWithIdentity({ servers, screens: { [ROUTES.HOME]: Birthday } });
  await userEvent.type(screen.getByTestId('dateOfBirth-year'), String(new Date().getFullYear() - 5));
  expect(await screen.findByText(/can’t create an account with this date of birth/)).toBeOnTheScreen();
});

it('keeps what was typed, but not beyond a sign-out', async () => {
  await openForm();
  await fireEvent.changeText(screen.getByTestId('signup-name-input'), 'Ada');
  // The draft is stored on a change, without any submit.
  expect(WebSessionStorage.getItem(SessionStorageKeys.USER_FORM)).toMatchObject({ name: 'Ada' });

  // Runs the sign-out tasks directly, which is enough to show that the draft is among the things
  // they clear.
  await act(async () => runSignOutTasks());
  expect(WebSessionStorage.getItem(SessionStorageKeys.USER_FORM)).toBeFalsy();
});

// Each row holds the props added to the link and how many presses should get through: one as it
// is, none while it is disabled or loading.
it.each([
  [{}, 1],
  [{ primaryActionDisabled: true }, 0],
  [{ primaryActionIsLoading: true }, 0],
])('a link under the form with %j takes %i presses', async (state, presses) => {
  const onPress = jest.fn();
  const link = (
    <AuthLinkAction primaryActionLabel="Skip" primaryActionQaId="skip" onPress={onPress} {...state} />
  );
  await renderWithIdentity({ servers, screens: { [ROUTES.HOME]: () => link } });

  await fireEvent.press(screen.getByTestId('skip'));
  expect(onPress).toHaveBeenCalledTimes(presses);
});
