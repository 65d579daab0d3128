/*
 * Draws a small card with a pill at the top and two texts below it. The parent steers it in two
 * ways: isLoading says that the adding is under way, and the handle behind the ref says how it
 * ended. useAddingState joins both into a busy flag, a spinner state and a background, which are
 * drawn here, and the spinner reports its finished animations back to it. The outer Pressable
 * takes the press, so the whole card is the button.
 */
import type { ReactNode, Ref } from 'react';
import { Icons } from '../../icons/icons';
import { Card, type CardProps } from '../../primitives/card/Card';
import { Box } from '../../primitives/layout/Box';
import { HStack } from '../../primitives/layout/layout';
import { Pressable, type PressableProps } from '../../primitives/pressable/Pressable';
import { Spinner } from '../../primitives/spinner/Spinner';
import { Text } from '../../primitives/text/Text';
import { Pill } from '../pill/Pill';
import { type QuickAddHandle, useAddingState } from './useAddingState';

/**
 * The omitted props are declared anew below with another meaning: the ref yields a handle, and the
 * size is the card's.
 */
export type QuickAddProps = Omit<PressableProps, 'ref' | 'children' | 'width' | 'height'> & {
  /**
   * Gives the parent showSuccess and showFail, not the native view.
   */
  ref?: Ref<QuickAddHandle>;
  /**
   * Cut off after two lines; the subLabel after one.
   */
  label?: string;
  subLabel?: string;
  /** Stands in the pill before the plus. */
  pillText?: string;
  /** Whether the parent is adding. */
  isLoading?: boolean;
  /** Stands at the left of the pill. */
  children?: ReactNode;
  /**
   * Ignored when both a height and a ratio are given.
   */
  width?: CardProps['width'];
  height?: CardProps['height'];
  /** Width by height. */
  ratio?: number;
};

/**
 * Passes on at most two measures, as the third follows from them. A width of 100, a height of 80
 * and a ratio of 2 become a height of 80 and a ratio of 2, so the width of 100 is dropped.
 */
function sizeOf({ width, height, ratio }: Pick<QuickAddProps, 'width' | 'height' | 'ratio'>) {
  if (!ratio) return { width, height };
  return height ? { height, ratio } : { width, ratio };
}

/** A small card whose button adds something, and shows how that went. */
export function QuickAdd({
  ref,
  label,
  subLabel,
  pillText,
  isLoading = false,
  children,
  width,
  height,
  ratio,
  disableSkeleton,
  testID = 'quickAdd',
  ...props
}: QuickAddProps) {
  // The spinner must report back through handleAnimationFinished, since that is where the outcome
  // is cleared; otherwise the card would stay busy after a success or a failure.
  const { isBusy, spinnerState, background, handleAnimationFinished } = useAddingState(ref, isLoading);
  // The pill's minimum width depends on pillText and not on isBusy, so the pill keeps at least 60
  // when the spinner takes the place of the text and the plus. It is understated because that
  // variant keeps the given background while an area is loading.
  return (
    <Pressable {...props} disableSkeleton={disableSkeleton} testID={testID}>
      <Card px="3" py="2" {...sizeOf({ width, height, ratio })}>
        <HStack justifyContent="space-between">
          {children && (
            <Box justifyContent="center" testID="quick-add-left-section">
              {children}
            </Box>
          )}
          <Pill
            variant="understated"
            size="small"
            shadow="0"
            minWidth={pillText ? 60 : 36}
            backgroundColor={background}
            alignItems="center"
            justifyContent="center"
            py="0"
            pr="2"
            disableSkeleton={disableSkeleton}
            leftSection={
              pillText &&
              !isBusy && (
                <Text variant="labelXs" color="secondary" ml="1" mr="4" disableSkeleton={disableSkeleton}>
                  {pillText}
                </Text>
              )
            }
          >
            {isBusy ? (
              <Spinner
                width="4.5"
                successColor="success"
                spinnerState={spinnerState}
                onAnimationFinished={handleAnimationFinished}
              />
            ) : (
              <Icons.Plus
                variant="small"
                color="primary"
                disableSkeleton={disableSkeleton}
                testID="quick-add-plus-icon"
              />
            )}
          </Pill>
        </HStack>
        <Box mt="2">
          <Text
            variant="labelXs"
            color="secondary"
            noOfLines={2}
            disableSkeleton={disableSkeleton}
            testID={`${testID}-label-text`}
          >
            {label}
          </Text>
          <Text
            variant="bodyXs"
            color="secondary"
            noOfLines={1}
            mt="1"
            disableSkeleton={disableSkeleton}
            testID={`${testID}-sublabel-text`}
          >
            {subLabel}
          </Text>
        </Box>
      </Card>
    </Pressable>
  );
}
