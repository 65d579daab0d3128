/*
 * Draws a single tab, either as an underlined label or as a pill, inside a pressable that both
 * looks share. The tab keeps no state: selection, press and layout handling come from outside.
 * Keyboard focus is noticed by the pressable, but its outline is handed down and drawn by the
 * label.
 */
import type { ReactNode } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useIsSkeletonLoading } from '../../../skeleton/skeletonContext';
import { useFocusStyles } from '../../../theme/focusStyles';
import { Box } from '../../primitives/layout/Box';
import { Pressable } from '../../primitives/pressable/Pressable';
import { Text } from '../../primitives/text/Text';
import { Pill } from '../pill/Pill';

interface TabLabelProps {
  children?: ReactNode;
  isSelected: boolean;
  disableSkeleton?: boolean;
  /** The text whose extent the placeholder takes, in place of the label's. */
  loadingText?: string;
  testID?: string;
  /**
   * Styles for the keyboard focus. They apply to the label, because the bar would cut off an outline around the tab.
   */
  outline?: Partial<ReturnType<typeof useFocusStyles>>;
}

function UnderlinedLabel({
  children,
  isSelected,
  disableSkeleton,
  loadingText,
  testID,
  outline,
}: TabLabelProps) {
  // While loading, even the selected tab gets the plain underline, so the placeholder doesn't show
  // a selection.
  const isLoading = useIsSkeletonLoading() && !disableSkeleton;
  return (
    <Box
      alignItems="center"
      justifyContent="center"
      backgroundColor="surface_2"
      borderBottomWidth={4}
      borderBottomColor={isSelected && !isLoading ? 'primaryAccent_1' : 'secondary_5'}
      p="4"
      testID={`${testID}-tab-navigation`}
    >
      <Box borderRadius="xs" {...outline}>
        <Text
          variant="labelS"
          color={isSelected ? 'primaryAccent_1' : 'secondary'}
          loadingText={loadingText}
          disableSkeleton={disableSkeleton}
          testID={`${testID}-text`}
        >
          {children}
        </Text>
      </Box>
    </Box>
  );
}

/**
 * The placeholder settings, loadingText and disableSkeleton, reach the pill through the remaining
 * props. The outline is spread last, so its styles win over the pill's.
 */
const PillLabel = ({ children, isSelected, testID, outline, ...props }: TabLabelProps) => (
  <Pill
    variant={isSelected ? 'primary' : 'understated'}
    backgroundColor={isSelected ? 'secondary' : 'transparent'}
    size="medium"
    m="2"
    testID={`${testID}-pill-navigation`}
    {...props}
    {...outline}
  >
    {children}
  </Pill>
);

interface TabProps extends TabLabelProps {
  variant?: string;
  onPress: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
}

/** A tab as the bar draws it. */
export function Tab({ variant, onPress, onLayout, testID = 'tab', ...label }: TabProps) {
  // The radius is left out because the outline is spread over the label's own styles and would
  // replace the label's rounding.
  const { borderRadius: _, ...outline } = useFocusStyles();
  // Anything but "tab" gives pills, a missing variant included.
  const Label = variant === 'tab' ? UnderlinedLabel : PillLabel;
  // The layout is measured on the outermost box, so its x counts from the bar's content and not
  // from a wrapper within the tab. The pressable's own outline has no width, because the label
  // draws the focus.
  return (
    <Box onLayout={onLayout}>
      <Pressable
        accessibilityRole="tab"
        accessibilityState={{ selected: label.isSelected }}
        disableSkeleton={label.disableSkeleton}
        onPress={onPress}
        _focusVisible={{ outlineStyle: 'solid', outlineWidth: 0 }}
        testID={testID}
      >
        {(_look, { isFocusVisible }) => (
          <Label testID={testID} outline={isFocusVisible ? outline : undefined} {...label} />
        )}
      </Pressable>
    </Box>
  );
}
