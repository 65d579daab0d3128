/*
 * Checks small components through what a user can perceive: roles, labels, texts and the results
 * of presses. Each rendering test mounts its element with `show`, acts on it with awaited events
 * and then looks at the screen or at a mock. The last test needs no rendering and checks the icon
 * catalogue as plain data.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Formik } from 'formik';
import type { ReactElement } from 'react';
import { Linking, StyleSheet } from 'react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import {
  FormikSelect,
  FormikTextArea,
  InlineAlert,
  InputLabel,
  Link,
  MarketingCarouselItem,
  NbPopover,
  PortalRenderer,
  Pressable,
  RewardsBadge,
  Select,
  Text,
  theme,
  UclProvider,
  ZStack,
} from '@/universal-components';
import { getIconNames } from './icons/getIconNames';

/**
 * `PortalRenderer` stands beside the element under the same `UclProvider`, so that content sent
 * through a portal is drawn within reach of the queries and with the theme.
 */
const show = (element: ReactElement) =>
  renderWithProviders(
    <UclProvider theme={theme}>
      {element}
      <PortalRenderer />
    </UclProvider>,
  );

it('a select and a text area write to their form', async () => {
  const onSubmit = jest.fn();
  await show(
    <Formik initialValues={{ size: '', note: '' }} onSubmit={onSubmit}>
      {({ submitForm }) => (
        <>
          <InputLabel header="Your drink" subHeader="As you like it" />
          <FormikSelect name="size">
            <Select.Item value="large" label="Large" />
          </FormikSelect>
          <FormikTextArea name="note" testID="note" />
          <Text onPress={submitForm}>Send</Text>
        </>
      )}
    </Formik>,
  );
  expect(screen.getByRole('header', { name: 'Your drink' })).toBeOnTheScreen();
  // The order counts: the combobox is pressed first to bring up the options, and only then is the
  // radio looked for.
  await fireEvent.press(screen.getByRole('combobox'));
  await fireEvent.press(screen.getByRole('radio', { name: 'Large' }));
  await fireEvent.changeText(screen.getByTestId('note'), 'Extra hot');
  await fireEvent.press(screen.getByText('Send'));
  // Formik validates and submits asynchronously, hence the wait. Only the first argument is
  // compared, because Formik passes its helpers as the second.
  await waitFor(() => expect(onSubmit.mock.lastCall?.[0]).toEqual({ size: 'large', note: 'Extra hot' }));
});

it('a tile is one button, and a locked badge says its price in other colours', async () => {
  const onPress = jest.fn();
  await show(
    <>
      <MarketingCarouselItem header="New" content="Maple latte" imageAlt="" onPress={onPress} />
      <RewardsBadge accessibilityLabel="400 points">400</RewardsBadge>
      <RewardsBadge accessibilityLabel="800 points" isLocked>
        800
      </RewardsBadge>
    </>,
  );
  // A pattern is used because the tile's accessible name may hold more than the content, such as
  // its header.
  await fireEvent.press(screen.getByRole('button', { name: /Maple latte/ }));
  expect(onPress).toHaveBeenCalledTimes(1);
  // The style may be a nested array, so it is flattened before the colour is read. Two badges
  // giving a set of size 2 means that their colours differ.
  const colours = screen
    .getAllByLabelText(/points/)
    .map(({ props }) => StyleSheet.flatten(props.style).backgroundColor);
  expect(new Set(colours).size).toBe(2);
});

it('an alert that may be dismissed goes at a press', async () => {
  await show(<InlineAlert status="info" message="We close at six" isDismissable />);
  await fireEvent.press(screen.getByLabelText('Close'));
  // `queryByText` returns null when nothing matches, whereas `getByText` would throw before the
  // expectation ran.
  expect(screen.queryByText('We close at six')).toBeNull();
});

it('a link opens its address, also as the top layer of a stack', async () => {
  // The mock keeps the press from reaching the platform's real link handling, and resolves as the
  // real call would.
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await show(
    <ZStack size="20">
      <Text>Beneath</Text>
      <Link href="https://example.com">Terms</Link>
    </ZStack>,
  );
  await fireEvent.press(screen.getByRole('link'));
  // Comparing the whole list of calls proves that there was exactly one, with the address as its
  // sole argument.
  expect(openURL.mock.calls).toEqual([['https://example.com']]);
  expect(screen.getByText('Beneath').parent).toHaveStyle({ position: 'absolute' });
});

it('a popover opens from its trigger', async () => {
  await show(
    <NbPopover
      trigger={({ ref, ...props }) => {
        Object.assign(ref, {
          current: { measureInWindow: (report: (...box: number[]) => void) => report(10, 100, 44, 44) },
        });
        return <Pressable {...props} testID="trigger" />;
      }}
    >
      <NbPopover.Arrow />
      <NbPopover.Content>
        <Text>Points expire in a year</Text>
      </NbPopover.Content>
    </NbPopover>,
  );
  // Checked before the press, or a popover that was open from the start would pass too.
  expect(screen.queryByText(/Points expire/)).toBeNull();
  await fireEvent.press(screen.getByTestId('trigger'));
  expect(screen.getByText(/Points expire/)).toBeOnTheScreen();
});

it('the catalogue names each icon once', () => {
  // A set drops duplicates, so equal sizes mean that no name occurs twice.
  expect(new Set(getIconNames()).size).toBe(getIconNames().length);
  expect(getIconNames()).toContain('custom:VqHome');
});
