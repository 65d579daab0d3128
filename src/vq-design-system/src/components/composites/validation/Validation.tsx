import { Children, type ComponentProps, isValidElement, type PropsWithChildren } from 'react';
import { Icons } from '../../icons/icons';
import { Box } from '../../primitives/layout/Box';
import { HStack } from '../../primitives/layout/layout';
import { Text } from '../../primitives/text/Text';

type RuleProps = PropsWithChildren<{ isValid?: boolean }>;

/** Declares a rule: the list reads its props and draws the line. */
const Rule = ({ children }: RuleProps) => <Box>{children}</Box>;

type ValidationProps = ComponentProps<typeof Box> & {
  /** Whether the field has been left, so that what is still missing is an error. */
  isBlurred?: boolean;
};

/** The rules that an entry must meet, and which of them it meets. */
export const Validation = ({
  children,
  isBlurred = false,
  testID = 'validation',
  ...props
}: ValidationProps) => (
  <Box testID={testID} mt="2" {...props}>
    {Children.map(children, (child) => {
      if (!isValidElement<RuleProps>(child)) return null;
      const { isValid = false, children: rule } = child.props;
      const unmetColor = isBlurred ? 'error' : 'secondary_1';
      const color = isValid ? 'success' : unmetColor;
      const Icon = isValid ? Icons.CircleCheck : Icons.Remove;
      return (
        <HStack alignItems="center" mb="0.5">
          <Icon
            variant="small"
            color={color}
            testID={`${testID}-${isValid ? 'fullfilledIcon' : 'unfullfilledIcon'}`}
          />
          <Text
            variant="bodyS"
            color={color}
            flexShrink={1}
            ml="1"
            accessibilityHint={isValid ? 'rule conditions met' : 'rule conditions not met'}
            testID={`${testID}-rule`}
          >
            {rule}
          </Text>
        </HStack>
      );
    })}
  </Box>
);

Validation.Rule = Rule;
