/*
 * Exercises the accordion under both kinds of ownership: without `expanded` it keeps its own
 * state, with `expanded` it only asks through `onChange`. The last test sends a layout event by
 * hand, since the test renderer measures nothing.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { Text } from '../../primitives/text/Text';
import { Accordion } from './Accordion';

/**
 * The stray text between header and content is there to show that children of other types are
 * dropped.
 */
const draw = (props: { expanded?: boolean; onChange: (isOpen: boolean) => void }) => (
  <Accordion {...props}>
    <Accordion.Header>
      <Text>How it works</Text>
    </Accordion.Header>
    <Text>Neither header nor content</Text>
    <Accordion.Content>
      <Text>Order ahead</Text>
    </Accordion.Content>
  </Accordion>
);

const press = () => userEvent.press(screen.getByRole('button', { name: 'How it works' }));
/**
 * A closed section stays mounted; the query gives null because it passes over elements that are
 * hidden from readers.
 */
const isOpen = () => screen.queryByText('Order ahead') !== null;

test('opens and closes by itself', async () => {
  const onChange = jest.fn();
  await renderWithProviders(draw({ onChange }));
  expect(screen.queryByText(/Neither/)).toBeNull();
  expect(isOpen()).toBe(false);
  await press();
  expect(isOpen()).toBe(true);
  await press();
  expect(isOpen()).toBe(false);
  expect(onChange.mock.calls).toEqual([[true], [false]]);
});

test('an owner decides when it opens', async () => {
  const onChange = jest.fn();
  const { rerender } = await renderWithProviders(draw({ expanded: false, onChange }));
  await press();
  expect(onChange).toHaveBeenCalledWith(true);
  // The press only reported a wish. `expanded` is still false until the owner renders again.
  expect(isOpen()).toBe(false);
  await rerender(draw({ expanded: true, onChange }));
  expect(isOpen()).toBe(true);
});

test('the section is as high as its content', async () => {
  await renderWithProviders(draw({ expanded: true, onChange: jest.fn() }));
  const content = screen.getByTestId('accordion-content');
  await fireEvent(content, 'layout', { nativeEvent: { layout: { height: 120 } } });
  expect(content.parent).toHaveStyle({ height: 120 });
});
