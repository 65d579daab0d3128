/*
 * Checks what the counter reads around its limit, and which reported text heights a text area
 * follows.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { TextArea } from './TextArea';
import { TextCounter } from './TextCounter';

// The limit itself still counts as within; 153 gives 150 - 153 = -3.
test.each([
  [12, '12/150'],
  [150, '150/150'],
  [153, '-3'],
])('%i characters of 150 read %s', async (count, text) => {
  await renderWithProviders(<TextCounter characterLimit={150} characterCount={count} />);
  expect(screen.getByText(text)).toBeVisible();
});

test('grows with its text between its heights', async () => {
  await renderWithProviders(<TextArea placeholder="Message" minHeight={128} maxHeight={231} />);
  const field = screen.getByPlaceholderText('Message');
  // The height is read from the field's parent, which carries the style.
  const heightAt = async (height: number) => {
    await fireEvent(field, 'contentSizeChange', { nativeEvent: { contentSize: { height } } });
    return StyleSheet.flatten(field.parent?.props.style).height;
  };
  expect(await heightAt(60)).toBe(128);
  // The extra 12 is the spacing added on iOS. With it, 300 becomes 312, above 231, so the last
  // height stays.
  expect(await heightAt(150)).toBe(162);
  expect(await heightAt(300)).toBe(162);
});
