/*
 * Checks the carousel, its cards, the offer row, the checkbox rows and the pickers by what a guest
 * can see and press. The components come from the library's index and are drawn inside the shared
 * providers. Tables of cases feed one test body where only the props differ, and `rerender` is
 * used where state has to last from one set of props to the next.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import {
  Button,
  Carousel,
  DatePicker,
  HorizontalCarouselItem,
  ListItemCheckboxGroup,
  OffersListItem,
  Text,
  TimePicker,
  VerticalCarouselItem,
} from '.';

/**
 * `getByRole` throws unless exactly one element matches, so each press also proves that its target
 * is there once. The promise must be awaited before anything is expected.
 */
const press = (role: 'radio' | 'checkbox' | 'button', name: string) =>
  userEvent.press(screen.getByRole(role, { name }));

// The last two columns count skeletons and cards. While loading there is one skeleton for each old
// item, or 5 where there is none. Once loaded, missing data still draws 5 cards, but an empty list
// draws nothing.
test.each([
  ['loading without data', { isLoading: true }, 5, 0],
  ['loading with an empty list', { isLoading: true, data: [] }, 5, 0],
  ['loading over old data', { isLoading: true, data: ['a', 'b', 'c'] }, 3, 0],
  ['loaded without data', {}, 0, 5],
  ['loaded and empty', { data: [] }, 0, 0],
  ['loaded', { data: ['a', 'b'] }, 0, 2],
])('a carousel that is %s', async (_, props, skeletons, cards) => {
  // `keyExtractor` trims its item, so it would throw if it were called for a card that has no
  // data.
  await renderWithProviders(
    <Carousel<string>
      header="Recent"
      linkText="All"
      renderItem={() => <Text>Card</Text>}
      keyExtractor={(item) => item.trim()}
      {...props}
    />,
  );
  expect(screen.queryAllByTestId('carousel-skeleton')).toHaveLength(skeletons);
  expect(screen.queryAllByText('Card')).toHaveLength(cards);
  // A `linkText` with nothing to open must not leave a link behind.
  expect(screen.queryByRole('link')).toBeNull();
});

// Up to two names are expected in full here, and the rest as a count: 5 items give Tea, Bagel and
// 5 − 2 = 3 more. An unavailable card drops both items and button for its message.
test.each([
  [{ items: ['Tea', 'Bagel'] }, 'Usual Tea Bagel Reorder'],
  [{ items: ['Tea', 'Bagel', 'Soup', 'Wrap', 'Cookie'] }, 'Usual Tea Bagel +3 more Reorder'],
  [{ items: ['Tea'], unavailable: true }, 'Usual Sold out'],
])('a wide card with %j', async (props, texts) => {
  await renderWithProviders(
    <HorizontalCarouselItem
      header="Usual"
      cta={<Button>Reorder</Button>}
      unavailableMessage="Sold out"
      {...props}
    />,
  );
  // Joins each piece of text in the order drawn, so one comparison catches missing, extra and
  // misplaced words.
  expect(
    screen
      .getAllByText(/./)
      .map((text) => text.children.join(''))
      .join(' '),
  ).toBe(texts);
});

// Being unavailable takes away price, calories and button, and the category variant hides the
// message too.
test.each([
  [{}, 'Latte $3 90 Cals Add'],
  [{ unavailable: true }, 'Latte Sold out'],
  [{ unavailable: true, variant: 'category' as const }, 'Latte'],
])('a tall card with %j', async (props, texts) => {
  await renderWithProviders(
    <VerticalCarouselItem
      header="Latte"
      price="$3"
      calories="90 Cals"
      cta={<Button>Add</Button>}
      unavailableMessage="Sold out"
      {...props}
    />,
  );
  expect(
    screen
      .getAllByText(/./)
      .map((text) => text.children.join(''))
      .join(' '),
  ).toBe(texts);
});

test('an applied offer is removed without being opened, and hides why it is unavailable', async () => {
  const [onPress, handleRemove] = [jest.fn(), jest.fn()];
  const offer = {
    header: 'Free donut',
    offerText: 'Applied',
    unavailable: true,
    unavailableMessage: 'Mornings only',
    onPress,
    handleRemove,
  };
  const { rerender } = await renderWithProviders(<OffersListItem {...offer} removeOfferText="Remove" />);
  // Not applied yet, so the reason shows and the removal text is held back, although it was
  // passed.
  expect(screen.getByText('Mornings only')).toBeTruthy();
  expect(screen.queryByText('Remove')).toBeNull();

  // Applied but without a removal text: neither the offer text nor the reason may remain.
  await rerender(<OffersListItem {...offer} offerApplied />);
  expect(screen.queryByText(/Applied|Mornings only/)).toBeNull();

  await rerender(<OffersListItem {...offer} offerApplied removeOfferText="Remove" />);
  // The button lies within a row that can itself be pressed, so the counts of 1 and 0 prove that
  // the press does not reach the row.
  await press('button', 'Remove');
  expect([handleRemove.mock.calls.length, onPress.mock.calls.length]).toEqual([1, 0]);
});

test('rows of checkboxes keep the order of choosing; a disabled one tells its real state', async () => {
  const onChange = jest.fn();
  const listItems = [
    { value: 'a', label: 'A' },
    { value: 'b', label: 'B', disabled: true },
    { value: 'c', label: 'C' },
  ];
  const { rerender } = await renderWithProviders(
    <ListItemCheckboxGroup listItems={listItems} onChange={onChange} />,
  );
  for (const name of ['C', 'B', 'A', 'C']) await press('checkbox', name);
  // Four presses give three calls, because B is disabled. A is added after C, in the order of
  // choosing and not of the list, and the second press on C takes it out again.
  expect(onChange.mock.calls).toEqual([[['c']], [['c', 'a']], [['a']]]);
  expect(screen.getByRole('checkbox', { name: 'B' })).not.toBeChecked();

  // Now the owner holds the value. The doubled c is reported once, and A stays unchecked because
  // the owner never passes the new list back.
  await rerender(<ListItemCheckboxGroup listItems={listItems} value={['c', 'c']} onChange={onChange} />);
  await press('checkbox', 'A');
  expect(onChange).toHaveBeenLastCalledWith(['c', 'a']);
  expect(screen.getByRole('checkbox', { name: 'A' })).not.toBeChecked();
});

// Both pickers must behave alike, so they share the tests and rows that carry the fields of
// either.
describe.each([
  ['DatePicker', DatePicker<string>],
  ['TimePicker', TimePicker],
])('%s', (_, Picker) => {
  const data = ['One', 'Two', 'Three'].map((value) => ({
    value,
    day: 'Day',
    date: value,
    time: value,
    accessibilityLabel: value,
    isDisabled: value === 'Three',
  }));
  // A function, so that the selection is looked up afresh after each press. It also fails if two
  // rows are selected at once.
  const selected = () => screen.getByRole('radio', { selected: true });

  test('begins at the first, and passes over what is disabled', async () => {
    const onChangeValue = jest.fn();
    await renderWithProviders(<Picker data={data} defaultValue="" onChangeValue={onChangeValue} />);
    expect(selected()).toHaveAccessibleName('One');
    await press('radio', 'Two');
    await press('radio', 'Three');
    expect(selected()).toHaveAccessibleName('Two');
    // Neither the first selection nor the press on the disabled row is reported, which leaves the
    // single call for Two.
    expect(onChangeValue.mock.calls).toEqual([['Two']]);
  });

  test('shows what its owner holds', async () => {
    await renderWithProviders(<Picker data={data} value="Two" />);
    await press('radio', 'One');
    // The press on One changes nothing by itself, since `value` still says Two.
    expect(selected()).toHaveAccessibleName('Two');
  });
});
