/*
 * Drives `useDialogModal` through a small screen and checks which texts appear, which handlers run
 * with which value, whether the dialog stays open and what is logged. `Screen` hands `open` and
 * `dismiss` to module variables, so the tests can call them from outside React. The handlers write
 * to one shared list, emptied before each test. The last test draws `Dialog` directly, without a
 * store.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { MParticleContext } from '@/core/analytics/analyticsContext';
import Dialog from './Dialog';
import type { DialogModalProps } from './DialogModalView';
import type { DialogModalOptions } from './dialogModal';
import { useDialogModal } from './useDialogModal';

interface Offer {
  id: string;
  title?: string;
  message?: string;
}

const logEvent = jest.fn();
const calls: unknown[] = [];
/**
 * `note('confirm')` called with an offer of id '1' adds `['confirm', '1']`; called with nothing it
 * adds `['confirm', undefined]`.
 */
const note = (name: string) => (pending?: Offer) => calls.push([name, pending?.id]);
/**
 * `onDismiss` is left out on purpose of the fallback: dismissing then calls `onCancel`, which the
 * tests below rely on.
 */
const handlers = { onConfirm: note('confirm'), onCancel: note('cancel'), onOpen: note('open') };
let open: (offer?: Offer) => void;
let dismiss: () => void;

function Screen({ options, ...props }: DialogModalProps & { options: DialogModalOptions<Offer> }) {
  const [OfferDialog, openDialog, , dismissDialog] = useDialogModal<Offer>({ ...handlers, ...options });
  // Assigned while rendering, so `show` must be awaited before a test calls either function.
  open = openDialog;
  dismiss = dismissDialog;
  return <OfferDialog heading="Remove the offer?" {...props} />;
}

const show = (options: DialogModalOptions<Offer> = {}, props: DialogModalProps = {}) =>
  renderWithProviders(
    <MParticleContext value={{ logEvent } as never}>
      <Screen options={options} {...props} />
    </MParticleContext>,
  );

beforeEach(() => {
  // Emptied in place, because the handlers hold on to this same array.
  calls.length = 0;
  logEvent.mockClear();
});

it('shows the texts of what it was opened with, else those of the screen', async () => {
  await show({ modalAppearanceEventMessage: 'Alert: Offer' });
  await act(() => open({ id: '1', title: 'Last day', message: 'It ends tonight.' }));
  expect(screen.getByText('Last day')).toBeOnTheScreen();
  expect(logEvent).toHaveBeenLastCalledWith('Modal Appearance', 8, {
    Message: 'Alert: Offer',
    ErrorMessage: undefined,
    ModalHeader: 'Last day',
    ModalMessage: 'It ends tonight.',
  });
  await fireEvent.press(screen.getByText('Okay'));
  expect(screen.queryByText('Last day')).toBeNull();

  // Confirming cleared the offer, so opening with nothing falls back to the screen's heading and
  // the standard message.
  await act(() => open());
  expect(screen.getByText('Remove the offer?')).toBeOnTheScreen();
  expect(screen.getByText(/error processing your request/)).toBeOnTheScreen();
  expect(calls).toEqual([
    ['open', '1'],
    ['confirm', '1'],
    ['open', undefined],
  ]);
});

// The first row shows that `allowDismiss: false` doesn't keep a confirmed dialog open. The last
// shows that `allowClose: false` does keep a cancelled one open, though its handler still runs.
it.each<[string, DialogModalOptions<Offer>, string, unknown, boolean]>([
  ['confirm', { allowDismiss: false }, 'Yes', ['confirm', '1'], false],
  ['cancel', {}, 'Cancel', ['cancel', '1'], false],
  ['cancel what may not be closed', { allowClose: false }, 'Cancel', ['cancel', '1'], true],
])('lets the guest %s', async (_, options, label, call, staysOpen) => {
  await show({ ...options, showCancel: true }, { buttonLabel: 'Yes' });
  await act(() => open({ id: '1' }));
  await fireEvent.press(screen.getByText(label));
  expect(calls.at(-1)).toEqual(call);
  expect(screen.queryByText(label) !== null).toBe(staysOpen);
});

it.each<[DialogModalOptions<Offer>, string, boolean]>([
  [{}, 'cancel', false],
  [{ onDismiss: note('dismiss') }, 'dismiss', false],
  [{ allowDismiss: false }, 'cancel', true],
])('dismisses with %j by calling %s', async (options, handler, staysOpen) => {
  await show(options);
  await act(() => open({ id: '1' }));
  // The first dismissal passes '1' and clears the pending offer, so the second passes undefined.
  // The handler runs both times, whether or not the dialog is still open.
  await act(() => dismiss());
  await act(() => dismiss());
  expect(calls.slice(1)).toEqual([
    [handler, '1'],
    [handler, undefined],
  ]);
  expect(screen.queryByText('Remove the offer?') !== null).toBe(staysOpen);
});

it('offers a way out beneath its action', async () => {
  // `init` shows the dialog without a call to `open`, so the list has no 'open' entry and the
  // cancel handler gets no offer.
  await show({ init: true }, { showCloseButton: true, buttonLabel: 'Order now' });
  await fireEvent.press(screen.getByText('Close'));
  expect(calls).toEqual([['cancel', undefined]]);
  expect(screen.queryByText('Order now')).toBeNull();
});

it('reports its appearance each time that it opens, and not while it is closed', async () => {
  const draw = (showDialog: boolean) => (
    <MParticleContext value={{ logEvent } as never}>
      <Dialog showDialog={showDialog} heading="Not added" />
    </MParticleContext>
  );
  const { rerender } = await renderWithProviders(draw(false));
  const counts: number[] = [];
  // Only a change from closed to open counts: the second true in a row adds nothing, and neither
  // does closing, so the last true brings the total to 2.
  for (const isOpen of [false, true, true, false, true]) {
    await rerender(draw(isOpen));
    counts.push(logEvent.mock.calls.length);
  }
  expect(counts).toEqual([0, 1, 1, 1, 2]);
});
