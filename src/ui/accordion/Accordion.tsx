/*
 * Shows a column of sections whose content folds out at a press on the title. Open state lives in
 * `useAccordionItem`, one per item, so opening one section leaves the others as they are. A press
 * flips that state and tells `onInteract`; the state then drives the icon's turn, the background
 * and whether the content is mounted.
 */
import type { ComponentProps, ComponentType, PropsWithChildren } from 'react';
import { Box, Icon, Text, VStack } from '@/universal-components';
import { RotateAnimatedView } from '../motion/RotateAnimatedView';
import {
  AccordionActivatorButton,
  AccordionContentWrapper,
  AccordionWrapper,
  SpreadContentContainer,
  accordionItemTestIds as testIds,
} from './accordionParts';
import { type AccordionListener, useAccordionItem } from './useAccordionItem';

export const IconType = { ARROW: 'arrow' } as const;

/**
 * `testID` comes after the spread and so can't be overridden, while `space` can.
 */
export const Accordion = (props: ComponentProps<typeof VStack>) => (
  <VStack space="3" {...props} testID="accordion" />
);

interface AccordionItemProps extends ComponentProps<typeof Box> {
  title: string;
  /** A plus, which turns into a cross, unless given. */
  iconType?: typeof IconType.ARROW;
  /** The arrow's angle while the section is closed. */
  iconFromDeg?: number;
  /**
   * Should be defined outside the caller's render: a new component type on each render would make
   * React mount the content anew and lose its state.
   */
  contentWrapper?: ComponentType<PropsWithChildren<{ testID: string }>>;
  /**
   * Tints the section while it is open; a `bg` among the other props wins over it.
   */
  activeHighlight?: boolean;
  onInteract?: AccordionListener;
  /**
   * Spread last, so an `onPress` given here replaces the toggling.
   */
  _accordionActivatorButton?: ComponentProps<typeof AccordionActivatorButton>;
  _listItemTitle?: ComponentProps<typeof Text>;
}

/** Its content exists only while it is open. */
export function AccordionItem({
  title,
  iconType,
  iconFromDeg = 0,
  contentWrapper,
  activeHighlight = false,
  onInteract,
  _accordionActivatorButton,
  _listItemTitle,
  children,
  ...props
}: AccordionItemProps) {
  const { isActive, handleToggle } = useAccordionItem({ onInteract });
  const ContentWrapper = contentWrapper ?? AccordionContentWrapper;
  // The arrow turns from `iconFromDeg` to 90 degrees. The plus turns from 0 to 45, which makes it
  // a cross, and ignores `iconFromDeg`.
  const isArrow = iconType === IconType.ARROW;
  return (
    <AccordionWrapper overflow="hidden">
      <Box
        testID={testIds.accordionItemTestId}
        bg={activeHighlight && isActive ? 'token.background-pattern' : undefined}
        {...props}
      >
        <AccordionActivatorButton
          testID={testIds.accordionActivatorButtonTestId}
          accessibilityRole="button"
          aria-expanded={isActive}
          onPress={() => handleToggle()}
          {..._accordionActivatorButton}
        >
          <SpreadContentContainer>
            <Text
              testID={testIds.accordionItemTitleTestId}
              fontWeight="bold"
              flexShrink={1}
              {..._listItemTitle}
            >
              {title}
            </Text>
            <RotateAnimatedView
              isRotated={isActive}
              fromDeg={isArrow ? iconFromDeg : 0}
              toDeg={isArrow ? 90 : 45}
            >
              <Icon
                variant={isArrow ? 'next' : 'add'}
                size={isArrow ? '16px' : '24px'}
                color="token.icon-default"
                aria-hidden
              />
            </RotateAnimatedView>
          </SpreadContentContainer>
        </AccordionActivatorButton>
        {isActive && <ContentWrapper testID={testIds.accordionItemContentTestId}>{children}</ContentWrapper>}
      </Box>
    </AccordionWrapper>
  );
}
