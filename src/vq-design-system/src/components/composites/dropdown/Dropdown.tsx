/*
 * Draws a bordered field with the current value, or the placeholder if there is none, and calls
 * `openSheet` when pressed. It neither stores a value nor renders a sheet: the owner does both,
 * and passes the value back in as `children`.
 */
import type { ReactNode } from 'react';
import { useIsSkeletonLoading } from '../../../skeleton/skeletonContext';
import { Icons } from '../../icons/icons';
import { Box } from '../../primitives/layout/Box';
import { Pressable, type PressableProps } from '../../primitives/pressable/Pressable';
import { Text } from '../../primitives/text/Text';
import { DropdownContent } from './DropdownContent';
import { DropdownItem } from './DropdownItem';

/**
 * `onPress` is left out because the field sets its own, after the spread props.
 */
type DropdownProps = Omit<PressableProps, 'children' | 'onPress'> & {
  /** Asks the owner to fill a sheet with the options and to open it. */
  openSheet: () => void;
  placeholder?: string;
  /** Shows the current value. */
  children?: ReactNode;
  disabled?: boolean;
  /**
   * Reaches only the placeholder text, which is also what is drawn while loading.
   */
  loadingText?: string;
};

/** A field whose value is picked from a list in a sheet. */
export function Dropdown({
  openSheet,
  placeholder,
  children,
  disabled = false,
  disableSkeleton,
  loadingText,
  testID = 'dropdown',
  ...props
}: DropdownProps) {
  // While loading, the placeholder text replaces the children whatever they are, since they may
  // not hide themselves.
  const isLoading = useIsSkeletonLoading();
  // Shared by the placeholder and the chevron; children bring their own colour.
  const color = disabled ? 'secondary_2' : 'secondary_1';
  return (
    <Pressable
      testID={testID}
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      borderWidth={2}
      borderColor={disabled ? 'secondary_6' : 'secondary_4'}
      borderRadius="md"
      px="4"
      py="3"
      {...props}
      disabled={disabled}
      onPress={() => openSheet()}
    >
      <Box flex={1}>
        {!isLoading && children ? (
          children
        ) : (
          <Text
            variant="bodyMd"
            color={color}
            disableSkeleton={disableSkeleton}
            loadingText={loadingText}
            testID={`${testID}-placeholder-text`}
          >
            {placeholder}
          </Text>
        )}
      </Box>
      <Icons.ChevronDown color={color} disableSkeleton={disableSkeleton} />
    </Pressable>
  );
}

Dropdown.Item = DropdownItem;
Dropdown.Content = DropdownContent;
