/*
 * Checks the library through its public entry, with components rendered inside the real provider
 * and theme. The tests read resolved styles instead of props, so they cover the way from token
 * names and scale steps down to the numbers and colours that are drawn.
 */
import { render, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { Box, BrandLogo, Header, Icon, makeUclComponent, Text, theme, UclProvider } from '.';

const wrapper = ({ children }: PropsWithChildren) => <UclProvider theme={theme}>{children}</UclProvider>;
/**
 * A style may be a nested array; flattening merges it into one object, in which later entries win.
 */
const styleOf = (testID: string) => StyleSheet.flatten(screen.getByTestId(testID).props.style);

test('a design token is found by its name alone, in code and as a colour of the kit', async () => {
  const { token } = theme;
  expect(token('height-input')).toBe('48px');
  expect(token('box-shadow-toggle')).toBe('inset 0 0 0 4px rgba(63,32,33,0.1)');
  // An unknown name gives undefined and doesn't throw.
  expect(token('')).toBeUndefined();
  // Two prefixes are tried: `__legacyToken.` has to give the same colour as `token()`, while
  // `token.` reads the kit's own colour group.
  await render(<Box testID="box" bg="__legacyToken.text-default" borderColor="token.background-default" />, {
    wrapper,
  });
  expect(styleOf('box')).toMatchObject({
    backgroundColor: token('text-default'),
    borderColor: '#F9F5EE',
  });
});

test('props lie beneath those of the caller, a function of them lies above', async () => {
  const Cell = Box.withConfig({ flex: 1, p: '2' });
  // Layers on `Cell`, so the padding set there should still come through.
  const WideCell = Cell.withConfig({ flex: 2, m: '1' });
  // `inverted` is no colour to draw but an input, which the function turns into a real one.
  const Price = Text.withConfig(({ color }) => ({ color: color === 'inverted' ? 'white' : 'black' }));
  const Row = makeUclComponent(Box).withConfig((props: { isLast?: boolean }) => ({
    borderBottomWidth: props.isLast ? 0 : 1,
  }));
  await render(
    <>
      <Cell testID="plain" />
      <Cell testID="given" flex="1.5" />
      <WideCell testID="layered" m={0} />
      <Price testID="price" color="inverted">
        4
      </Price>
      <Row testID="last" isLast borderBottomWidth={7} mt="$4" />
    </>,
    { wrapper },
  );
  expect(styleOf('plain')).toMatchObject({ flex: 1, padding: 8 });
  // The string "1.5" arrives as a number.
  expect(styleOf('given').flex).toBe(1.5);
  // The later `flex` of 2 beats 1, the padding of step 2 stays at 8, and the caller's margin of 0
  // beats step 1.
  expect(styleOf('layered')).toMatchObject({ flex: 2, padding: 8, margin: 0 });
  expect(styleOf('price').color).toBe('#FFFFFF');
  // The function's 0 lies above the caller's 7, and `$4` resolves to 16 just as a plain step
  // would.
  expect(styleOf('last')).toMatchObject({ borderBottomWidth: 0, marginTop: 16 });
});

test('a header is announced as a heading, and drawn in the face of its weight', async () => {
  await render(
    <>
      <Header testID="one">Menu</Header>
      <Header testID="three" variant="headerThree">
        Coffee
      </Header>
    </>,
    { wrapper },
  );
  expect(screen.getAllByRole('header')).toHaveLength(2);
  expect(styleOf('one')).toMatchObject({ fontSize: 24, fontFamily: 'Sofia-Pro-Bold', marginBottom: 12 });
  expect(styleOf('three').fontSize).toBe(16);
});

test('an icon that nobody has drawn leaves a message and an empty place', async () => {
  // Silenced to keep the expected message out of the test output, and recorded so that it can be
  // compared.
  const error = jest.spyOn(console, 'error').mockImplementation();
  await render(
    <>
      <Icon name="add" testID="unknown" />
      <Icon name="mi:add" testID="glyph" />
      <Icon variant="visa" testID="registered" />
      <BrandLogo variant="primary" testID="logo" />
    </>,
    { wrapper },
  );
  // Exactly one call: the other three drawings must not complain.
  expect(error.mock.calls).toEqual([
    ['Cannot find icon "add" in svgLibrary. You may need to import the icon as a module.'],
  ]);
  expect(screen.queryByTestId('unknown')).toBeNull();
  for (const drawn of ['glyph', 'registered', 'logo']) expect(screen.getByTestId(drawn)).toBeTruthy();
  error.mockRestore();
});
