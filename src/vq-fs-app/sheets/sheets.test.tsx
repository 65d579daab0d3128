/*
 * Tests the sheet from the caller's side. `Caller` puts the context into a variable, the tests
 * call its operations inside `act`, and then they check the screen. Spies on the sheet library
 * count how often the panel is raised or lowered. The guest's closing is played by calling the
 * panel's `onClose`.
 */
import BottomSheet from '@gorhom/bottom-sheet';
import { act, screen, userEvent } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Dropdown, Text } from '@/vq-design-system/src';
import { renderInFs } from '../testing/renderInFs';
import { useSheet, useSheetHold } from './sheetContext';

let sheet: ReturnType<typeof useSheet>;
const expand = jest.spyOn(BottomSheet.prototype as unknown as BottomSheet, 'expand');
const close = jest.spyOn(BottomSheet.prototype as unknown as BottomSheet, 'close');

function Caller() {
  const context = useSheet();
  // Without a dependency list the effect runs after every render of `Caller`, so the tests read
  // the latest state it was given.
  useEffect(() => {
    sheet = context;
  });
  return null;
}

/**
 * Holds the sheet for as long as it is mounted. Putting another body in its place ends the hold.
 */
function Payment() {
  useSheetHold(true);
  return <Text>Paying</Text>;
}

/**
 * Read afresh at each call, because `onClose` remembers whether the sheet was open in the render
 * it comes from. The tests keep an old one to play a late report.
 */
const panel = () => (sheet._ref.current as unknown as { props: { onClose: () => void } }).props;
const open = (words: string) =>
  act(async () =>
    sheet.openSheet({
      sheetContent: { bodyContent: <Text>{words}</Text>, footerContent: <Text>Pay</Text> },
      sheetProps: { headerProps: { title: 'Add funds', closeOnX: true } },
      sheetContainerProps: { closeOnOverlayClick: false },
    }),
  );

beforeEach(async () => {
  jest.clearAllMocks();
  await renderInFs(<Caller />);
});

test('changes one part at a time, and forgets everything when the guest closes it', async () => {
  await open('How much?');
  await act(async () => {
    sheet.setSheetBody(<Text>Sure?</Text>);
    sheet.setSheetProps({ headerProps: undefined });
  });
  expect(screen.getByText('Sure?')).toBeOnTheScreen();
  expect(screen.getByText('Pay')).toBeOnTheScreen();
  expect(screen.queryByText('Add funds')).toBeNull();
  // One raise for opening and one for the two changes together, since they are made in the same
  // `act`.
  expect(expand).toHaveBeenCalledTimes(2);

  await act(async () => panel().onClose());
  expect(screen.queryByText('Sure?')).toBeNull();
  expect(sheet.sheetContainerProps).toEqual({ overlayVisible: false, children: null });
});

test('the late report that one sheet has closed leaves the next one open', async () => {
  await open('First');
  await act(async () => sheet.closeSheet());
  expect(close).toHaveBeenCalledTimes(1);
  // Taken while the sheet is closed, so it doesn't count as the guest's closing. Called once the
  // second sheet is open, it must raise the panel and reset nothing.
  const reportFirst = panel().onClose;
  await open('Second');
  expand.mockClear();
  await act(async () => reportFirst());
  expect(expand).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Second')).toBeOnTheScreen();
  await act(async () => panel().onClose());
  expect(screen.queryByText('Second')).toBeNull();
});

test('stays while money is under way, even if the guest was just closing it', async () => {
  await open('Sure?');
  // Taken while the sheet is open, so it does count as the guest's closing. Only the hold that
  // starts afterwards keeps the sheet.
  const closing = panel().onClose;
  await act(async () => sheet.setSheetBody(<Payment />));
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  await act(async () => closing());
  expect(screen.getByText('Paying')).toBeOnTheScreen();

  await act(async () => sheet.setSheetBody(<Text>Paid</Text>));
  await act(async () => panel().onClose());
  expect(screen.queryByText('Paid')).toBeNull();
});

test('offers a list, or a search whose results come without raising it again', async () => {
  const choose = jest.fn();
  await act(async () =>
    sheet.openDropdownSheet({
      data: ['Ontario'],
      renderItem: ({ item }) => (
        <Dropdown.Item value={item} onSelection={choose}>
          {item}
        </Dropdown.Item>
      ),
    }),
  );
  await userEvent.press(screen.getByText('Ontario'));

  await act(async () =>
    sheet.openSearchableDropdownSheet({
      searchableDropdownContentProps: {},
      searchableDropdownFooterProps: { onSelect: choose },
    }),
  );
  await act(async () => sheet.setSearchableDropdownContentProps({ data: ['Baker'] }));
  await userEvent.press(screen.getByRole('radio', { name: 'Baker' }));
  await userEvent.press(screen.getByText('Select'));
  expect(choose.mock.calls).toEqual([['Ontario'], ['Baker']]);
  // One raise for the list and one for the search. The arrival of `Baker` adds none.
  expect(expand).toHaveBeenCalledTimes(2);
});
