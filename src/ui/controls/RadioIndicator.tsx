import type { ComponentProps } from 'react';
import { Box } from '@/universal-components';
import Styles from '../legacy-styles/styles';

type RadioIndicatorProps = ComponentProps<typeof Box> & { isSelected?: boolean; isDisabled?: boolean };

/** The round mark of a row that is one of several to choose from. The row takes the press. */
export const RadioIndicator = ({ isSelected, isDisabled, ...props }: RadioIndicatorProps) => (
  <Box
    size="5"
    rounded="full"
    bg={isDisabled ? 'token.background-input-disabled' : '__legacyToken.background-input'}
    borderWidth={isSelected ? 5 : 1}
    borderColor={isSelected ? Styles.color.black : Styles.color.grey.two}
    {...(props.accessibilityLabel && { role: 'img' })}
    {...props}
  />
);
export default RadioIndicator;
