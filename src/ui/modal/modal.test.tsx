/*
 * Draws the modal under an analytics context whose logger is a mock, then checks what opening it
 * logs, when its close button exists and how it pads itself for the safe area. The mock is shared
 * by the whole file and the tests compare its complete list of calls, so it has to be emptied
 * before each of them.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { renderWithProviders } from '#tests/renderWithProviders';
import { MParticleContext } from '@/core/analytics/analyticsContext';
import { Modal, type ModalProps } from './Modal';

const logEvent = jest.fn();
const element = (props: ModalProps) => (
  <MParticleContext value={{ logEvent } as never}>
    <Modal {...props} />
  </MParticleContext>
);

const data = { modalAppearanceEventMessage: 'Cart error', modalHeader: 'Sorry', modalMessage: 'Try again' };
/**
 * The event name and type are literals rather than the app's constants, so changing either
 * constant makes these tests fail.
 */
const logged = (Message: string | undefined, ModalHeader: string, ModalMessage: string) => [
  'Modal Appearance',
  8,
  { Message, ModalHeader, ModalMessage },
];

beforeEach(() => logEvent.mockClear());

it.each<[string, ModalProps, unknown[]]>([
  ['what it was given', { mParticleEventData: data }, logged('Cart error', 'Sorry', 'Try again')],
  [
    'no header or message when told so',
    { mParticleEventData: data, skipLoggingHeaderAndMessage: true },
    logged('Cart error', '', ''),
  ],
  [
    'no message that is an element',
    { mParticleEventData: { ...data, modalMessage: <Text>12 Elm Street</Text> } },
    logged('Cart error', 'Sorry', ''),
  ],
  ['nothing of what it shows', {}, logged(undefined, '', '')],
])('logs %s', async (_, props, event) => {
  // Every case gets this body, and the exact comparison fails if its name or address turns up in
  // the event.
  await renderWithProviders(element({ ...props, body: <Text>Delivered to Ada, 12 Elm Street</Text> }));
  expect(logEvent.mock.calls).toEqual([event]);
});

it('logs each time that it opens, with the data of the first drawing', async () => {
  const { rerender } = await renderWithProviders(element({ isOpen: false, mParticleEventData: data }));
  expect(logEvent).not.toHaveBeenCalled();
  // Starting closed, the modal opens, closes and opens again, which gives two events. Both carry
  // the data of the first, closed drawing, although each redraw passes a header of 'Later'.
  for (const isOpen of [true, false, true])
    await rerender(element({ isOpen, mParticleEventData: { modalHeader: 'Later' } }));
  expect(logEvent.mock.calls).toEqual(Array(2).fill(logged('Cart error', 'Sorry', 'Try again')));
});

it('is closed by its close button, unless it has none', async () => {
  const onDismiss = jest.fn();
  const { rerender } = await renderWithProviders(element({ onDismiss }));
  await fireEvent.press(screen.getByTestId('modal-close-button', { includeHiddenElements: true }));
  expect(onDismiss).toHaveBeenCalledTimes(1);
  for (const props of [{ allowsDismiss: false }, { lltw: true }]) {
    await rerender(element(props));
    // Hidden elements are included because a button that is merely hidden from accessibility would
    // otherwise count as absent.
    expect(screen.queryByTestId('modal-close-button', { includeHiddenElements: true })).toBeNull();
  }
});

it('keeps clear of the status bar when the phone has measured it only after the start', async () => {
  const insets = { top: 47, right: 0, bottom: 34, left: 0 };
  await renderWithProviders(<SafeAreaInsetsContext value={insets}>{element({})}</SafeAreaInsetsContext>);
  const [dialog] = screen.container.queryAll(({ props }) => props.role === 'alertdialog');
  expect(dialog).toHaveStyle({ paddingTop: 47, paddingBottom: 34 });
});
