/*
 * Shows a titled, collapsible list of choices. The exported SelectionContainer is controlled from
 * outside through optionsVisible and toggleOptionsVisible, while the default export keeps that
 * state itself and passes it down. The uiPattern decides whether there is a header row to press at
 * all.
 */
import type { PropsWithChildren } from 'react';
import { useToggleState } from '@/core/utils/useToggleState';
import { isUiPatternRadio } from '@/menu/model/menuObject';
import Styles from '@/ui/legacy-styles/styles';
import { RotateAnimatedView } from '@/ui/motion/RotateAnimatedView';
import { Box, Header, HStack, Icon, Pressable, Text, VStack } from '@/universal-components';
import { rule } from './MenuLineItem';

interface SelectionContainerProps extends PropsWithChildren {
  /**
   * Also goes into the test IDs and the accessibility label, so a changed title changes those too.
   */
  title: string;
  /** What is chosen now. */
  selection: string;
  /**
   * Appears above the choices and only while they are visible; an empty string draws nothing.
   */
  description?: string;
  uiPattern?: string | null;
  /**
   * Has no effect on a radio list, whose content is drawn either way.
   */
  optionsVisible: boolean;
  toggleOptionsVisible: () => void;
}

/** A list of choices under a row that opens it. Radio lists are always open, and have no such row. */
export function SelectionContainer({
  title,
  selection,
  description,
  uiPattern,
  optionsVisible,
  toggleOptionsVisible,
  children,
}: SelectionContainerProps) {
  // Decides two things below: the header row is left out, and the content ignores optionsVisible.
  const isRadio = isUiPatternRadio({ uiPattern });
  return (
    <VStack mt="2" testID={`selection-${title}`}>
      {!isRadio && (
        <Pressable
          role="button"
          accessibilityLabel={`${title}-selection-content-${optionsVisible ? 'expanded' : 'collapsed'}`}
          accessibilityHint={selection}
          onPress={toggleOptionsVisible}
          width="full"
          minHeight="12"
          flexDirection="row"
          alignItems="center"
          {...rule}
        >
          <Header variant="headerThree" width="55%" marginBottom="0">
            {title}
          </Header>
          <HStack width="45%" alignItems="center" justifyContent="flex-end" space="1">
            <Text variant="copyOne" numberOfLines={1} ellipsizeMode="tail" flexShrink={1}>
              {selection}
            </Text>
            <RotateAnimatedView isRotated={optionsVisible}>
              <Icon variant="select" size="6" color="token.icon-default" testID="collapse-icon" />
            </RotateAnimatedView>
          </HStack>
        </Pressable>
      )}
      {(optionsVisible || isRadio) && (
        <Box testID={`${title}-selection-content`}>
          {description ? (
            <Text variant="copyTwo" color={Styles.color.black} pl="2">
              {description}
            </Text>
          ) : null}
          {children}
        </Box>
      )}
    </VStack>
  );
}

/**
 * The two props that the default export can supply itself, and which its callers may therefore
 * omit.
 */
type Held = 'optionsVisible' | 'toggleOptionsVisible';

/**
 * The props are spread last, so a caller that passes optionsVisible or toggleOptionsVisible
 * overrides the internal state. Passing just one of them would mix the caller's value with the
 * internal one.
 */
export default function SelectionContainerInternalState({
  openOnMount,
  ...props
}: Omit<SelectionContainerProps, Held> &
  Partial<Pick<SelectionContainerProps, Held>> & { openOnMount?: boolean }) {
  // openOnMount is taken out of the props above, so it goes to the toggle state and not to
  // SelectionContainer.
  const [optionsVisible, toggleOptionsVisible] = useToggleState(openOnMount);
  return (
    <SelectionContainer
      optionsVisible={optionsVisible}
      toggleOptionsVisible={toggleOptionsVisible}
      {...props}
    />
  );
}
