/*
 * Draws four rows of three keys and reports each press as one character; what a key does to the
 * amount is up to the caller. Heights and digit sizes are shares of the window's height, so they
 * are worked out anew when it changes.
 */
import { useWindowDimensions } from 'react-native';
import { HStack, Icons, Pressable, Text, VStack } from '@/vq-design-system/src';
import { getCopy, Language } from '../../copy/copy';
import { DELETE_KEY } from '../model/composer/typedAmount';
import { type ScreenType, screenTypes } from './screenTypes';

interface KeypadProps {
  language: string;
  keyPress: (key: string) => void;
  screenType: ScreenType;
}

/** Of the screen's height. */
const DIGIT_SIZE = 0.035;
const PRESSED_DIGIT_SIZE = 0.04;

export function Keypad({ language, keyPress, screenType }: KeypadProps) {
  const { height } = useWindowDimensions();
  const copy = getCopy().p2pKeypad;
  // Read out in place of the bare character. Digits have no entry and are read as they stand.
  const keyNames: Record<string, string> = {
    [DELETE_KEY]: copy.delete,
    '.': copy.decimalPoint,
    ',': copy.decimalComma,
  };
  // Each string is a row and each character a key, so `DELETE_KEY` has to stay a single character;
  // a longer one would be split into several keys.
  const rows = ['123', '456', '789', `${language === Language.Fr ? ',' : '.'}0${DELETE_KEY}`];
  // Keys don't shrink below 44: with a share of 0.075, a height of 800 gives 60, while 400 would
  // give 30 and so gets 44.
  const keyHeight = Math.max(44, Math.round(height * screenTypes[screenType].keyHeight));
  const sizeOf = (isPressed: boolean) => Math.round(height * (isPressed ? PRESSED_DIGIT_SIZE : DIGIT_SIZE));
  return (
    <VStack>
      {rows.map((row) => (
        <HStack key={row}>
          {[...row].map((key) => (
            <Pressable
              key={key}
              accessibilityRole="button"
              accessibilityLabel={keyNames[key] ?? key}
              flex={1}
              height={keyHeight}
              alignItems="center"
              justifyContent="center"
              borderRadius="s"
              _pressed={{ backgroundColor: 'secondary_6' }}
              onPress={() => keyPress(key)}
            >
              {({ isPressed }) =>
                key === DELETE_KEY ? (
                  <Icons.Delete />
                ) : (
                  <Text
                    fontWeight="500"
                    allowFontScaling={false}
                    style={{ fontSize: sizeOf(isPressed === true), lineHeight: keyHeight }}
                  >
                    {key}
                  </Text>
                )
              }
            </Pressable>
          ))}
        </HStack>
      ))}
    </VStack>
  );
}
