/*
 * Renders the primitives and checks what a user would meet: resolved styles, visible text and
 * whether a press gets through. The cases cover each component by itself and then several together
 * inside a loading skeleton area. Styles are read through one shared helper, which finds elements
 * by testID.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet, type ViewStyle } from 'react-native';
import { SkeletonArea } from '../../skeleton/SkeletonArea';
import { colors } from '../../theme/themeConfig';
import { Avatar } from './avatar/Avatar';
import { AvatarGroup } from './avatar/AvatarGroup';
import { Badge, type BadgeProps } from './badge/Badge';
import { Button, type ButtonProps } from './button/Button';
import { Card } from './card/Card';
import { Box } from './layout/Box';
import { Pressable } from './pressable/Pressable';
import { Text } from './text/Text';

/**
 * Flattens an element's style into one object, so that tests can compare single properties.
 */
const styleOf = (testID: string): ViewStyle => {
  // Placeholders may be hidden from screen readers, and the query would skip them without this
  // option.
  const { style } = screen.getByTestId(testID, { includeHiddenElements: true }).props;
  // A pressable may give its style as a function of its state; it is asked for the look at rest.
  return StyleSheet.flatten(typeof style === 'function' ? style({ pressed: false }) : style);
};

describe('Badge', () => {
  // The columns are size, text, expected style and the text that shows. One digit makes a medium
  // badge round and 14 high, two digits make it a padded pill, and a small badge is a 6 by 6 dot
  // without text, hence the null.
  test.each<[BadgeProps['size'], string, ViewStyle, string | null]>([
    ['medium', '7', { borderRadius: 9999, paddingHorizontal: 0, height: 14 }, '7'],
    ['medium', '12', { borderRadius: 16, paddingHorizontal: 4 }, '12'],
    ['small', '12', { borderRadius: 9999, width: 6, height: 6 }, null],
  ])('%s with "%s"', async (size, text, style, shown) => {
    await render(<Badge size={size}>{text}</Badge>);
    expect(styleOf('badge')).toMatchObject(style);
    expect(screen.queryByText(text)?.props.children ?? null).toBe(shown);
  });
});

describe('Button', () => {
  // The columns are name, extra props, whether a press gets through, and background. A busy button
  // keeps the primary colour but ignores presses, as a disabled one does.
  const buttons: [string, ButtonProps, boolean, string][] = [
    ['plain', {}, true, colors.primary],
    ['disabled', { isDisabled: true }, false, colors.secondary_6],
    ['busy', { showSpinner: true }, false, colors.primary],
  ];
  test.each(buttons)('%s', async (_, props, isPressable, backgroundColor) => {
    const onPress = jest.fn();
    await render(
      <Button variant="primary" testID="pay" onPress={onPress} {...props}>
        Pay
      </Button>,
    );
    await userEvent.press(screen.getByTestId('pay'));
    expect(onPress).toHaveBeenCalledTimes(isPressable ? 1 : 0);
    expect(styleOf('pay')).toMatchObject({ backgroundColor });
    // The spinner takes the label's place, so exactly one of the two is present in each case.
    expect(screen.queryByText('Pay') === null).toBe(Boolean(props.showSpinner));
    expect(screen.queryByTestId('pay-spinner') !== null).toBe(Boolean(props.showSpinner));
  });
});

// Mixes components that turn into placeholders with two that opt out through disableSkeleton.
test('in a loading area only what asks for it stays real', async () => {
  const onPress = jest.fn();
  await render(
    <SkeletonArea connect>
      <Button variant="primary" testID="button" onPress={onPress}>
        Pay
      </Button>
      <Pressable testID="pressable" onPress={onPress} />
      <Badge size="large">2</Badge>
      <Avatar>KD</Avatar>
      <Text loadingText="Some street">Main Street</Text>
      <Text disableSkeleton>Restaurants</Text>
      <Badge size="large" testID="real" disableSkeleton>
        3
      </Badge>
    </SkeletonArea>,
  );
  await userEvent.press(screen.getByTestId('button'));
  await userEvent.press(screen.getByTestId('pressable'));
  expect(onPress).not.toHaveBeenCalled();
  // Badge and avatar are found by their default testIDs. The badge that opts out has its own id,
  // as getByTestId fails on two matches.
  for (const block of ['button', 'badge', 'avatar']) {
    expect(styleOf(block).backgroundColor).toBe(colors.surface_4);
  }
  expect(styleOf('real').backgroundColor).toBe(colors.primaryAccent_1);
  expect(screen.queryByText('KD')).toBeNull();
  // Hidden elements are searched too, so this proves that loadingText replaced the real text and
  // didn't merely cover it.
  expect(screen.queryByText('Main Street', { includeHiddenElements: true })).toBeNull();
  expect(screen.getByText('Some street', { includeHiddenElements: true })).toBeTruthy();
  expect(screen.getByText('Restaurants')).toBeTruthy();
});

// The pair holds the top and bottom radius of the body: a header gives 0 and 16, a footer 16 and
// 0.
test.each([
  ['header', [0, 16]],
  ['footer', [16, 0]],
])('the body of a card with a %s is square on that side', async (band, [top, bottom]) => {
  await render(<Card testID="body" {...{ [band]: <Box /> }} />);
  expect(styleOf('body')).toMatchObject({ borderTopLeftRadius: top, borderBottomRightRadius: bottom });
});

// The compact group shows one of three avatars, so the counter reads "+ 2".
test('a group counts the avatars that do not fit, and takes nothing but avatars', async () => {
  const people = ['AB', 'CD', 'EF'].map((initials) => <Avatar key={initials}>{initials}</Avatar>);
  await render(<AvatarGroup variant="compact">{people}</AvatarGroup>);
  expect(screen.getByText('+ 2')).toBeTruthy();
  expect(screen.queryByText('CD')).toBeNull();

  // React reports the expected render error on the console; the spy keeps it out of the test
  // output.
  const log = jest.spyOn(console, 'error').mockImplementation();
  await expect(render(<AvatarGroup>{[<Box key="box" />]}</AvatarGroup>)).rejects.toThrow(
    'AvatarGroup children must be Avatar components',
  );
  log.mockRestore();
});
