/*
 * Draws the controls at the top of the store locator: two buttons that switch between list and
 * map, a toggle between categories of service mode, and the boxes that hold them to a readable
 * width. The components keep no state of their own. The current view and the chosen category come
 * in as props, and a press hands the next value to a callback, so the parent has to pass the new
 * value back down before the controls change.
 */
import { useIntl } from 'react-intl';
import { Keyboard } from 'react-native';
import type { ServiceModeCategory } from '@/restaurants/model/serviceModes';
import { BaseHeaderButton } from '@/ui/header/BaseHeaderButton';
import Styles from '@/ui/legacy-styles/styles';
import { Box, HStack, Icon, Pressable, Text } from '@/universal-components';
import { useTheme } from '@/vq-design-system/src';
import { otherView, VIEW_ICON_MAP, VIEW_MESSAGE_ID_MAP, type ViewSwitchProps } from '../model/locatorViews';

/**
 * Both switch buttons end here. The next view is worked out from the `currentView` in the props,
 * so the caller must pass the view that is really on screen. The keyboard is dismissed too, or it
 * would stay over the new view when a text field had the focus.
 */
function toggleView({ currentView, updateStoreLocatorView }: ViewSwitchProps) {
  updateStoreLocatorView(otherView(currentView));
  Keyboard.dismiss();
}

/** Switches between list and map, from the screen's header. */
export function MapButton(props: ViewSwitchProps) {
  const { formatMessage } = useIntl();
  const color = useTheme().colors.secondary;
  return (
    <BaseHeaderButton
      accessibilityLabel={formatMessage({ id: VIEW_MESSAGE_ID_MAP[props.currentView] })}
      onPress={() => toggleView(props)}
      testID="store-locator-toggle-button"
    >
      <Icon variant={VIEW_ICON_MAP[props.currentView]} size="6" color={color} />
    </BaseHeaderButton>
  );
}

/** The same switch with its name, for a dark ground. */
export function ToggleViewButton(props: ViewSwitchProps) {
  const label = useIntl().formatMessage({ id: VIEW_MESSAGE_ID_MAP[props.currentView] });
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={() => toggleView(props)}
      minWidth="12"
      minHeight="12"
      alignItems="center"
      justifyContent="center"
      testID="toggle-view-button"
    >
      <Icon variant={VIEW_ICON_MAP[props.currentView]} size="6" color="token.text-button-reversed" />
      <Text variant="copyOne" color="token.text-button-reversed">
        {label}
      </Text>
    </Pressable>
  );
}

/**
 * Fills a narrow parent and stops growing at 1000, centred. In a parent 1400 wide, 200 stay free
 * on either side; in one 800 wide, nothing does.
 */
const MaxWidth = Box.withConfig({ width: 'full', maxWidth: 1000, alignSelf: 'center' });
/** Stands above the list, over which the address suggestions float. */
export const TopSelectionContainer = MaxWidth.withConfig({
  zIndex: 1,
  px: '4',
  py: '3',
  gap: 12,
  bg: Styles.color.white,
});
export const MaxWidthFullHeight = MaxWidth.withConfig({ flex: 1 });

/**
 * The hidden overflow cuts the square corners of the buttons' backgrounds to the rounded border.
 */
const ToggleButtonsWrapper = HStack.withConfig({
  width: 'full',
  rounded: 12,
  overflow: 'hidden',
  borderWidth: 1,
  borderColor: 'token.border-color-input',
});
/**
 * Spare width is shared out equally on top of what the labels need, and long labels may shrink
 * instead of pushing a neighbour out of the row.
 */
const ToggleButton = Pressable.withConfig({
  flexGrow: 1,
  flexShrink: 1,
  minHeight: '12',
  px: '2',
  alignItems: 'center',
  justifyContent: 'center',
});
const ToggleButtonLabel = Text.withConfig({ textAlign: 'center', fontSize: 14 });

interface CategoryToggleProps {
  options: readonly { label: string; value: ServiceModeCategory }[];
  value: ServiceModeCategory;
  onChange: (value: ServiceModeCategory) => void;
}

/**
 * The parent owns the choice. A press on the option that is already selected calls `onChange`
 * again with the same value, so the handler must bear repeats. Option values serve as React keys
 * and have to be unique.
 */
export function ServiceModeCategoryToggle({ options, value, onChange }: CategoryToggleProps) {
  const { formatMessage } = useIntl();
  return (
    <ToggleButtonsWrapper
      role="radiogroup"
      accessibilityLabel={formatMessage({ id: 'howWouldYouLikeToReceiveThisOrder' })}
    >
      {options.map((option) => {
        // If `value` matches no option, no button is checked.
        const selected = option.value === value;
        return (
          <ToggleButton
            key={option.value}
            role="radio"
            aria-checked={selected}
            bg={selected ? 'token.background-checked' : 'token.background-input'}
            onPress={() => onChange(option.value)}
          >
            <ToggleButtonLabel
              bold={selected}
              color={selected ? 'token.text-reversed' : 'token.text-default'}
            >
              {option.label}
            </ToggleButtonLabel>
          </ToggleButton>
        );
      })}
    </ToggleButtonsWrapper>
  );
}
