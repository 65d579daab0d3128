import type { ComponentProps } from 'react';
import { RotateAnimatedView } from '@/ui/motion/RotateAnimatedView';
import { HStack, Icon, type IconProps, Pressable, Text, VStack } from '@/universal-components';

type DisclosureRowProps = ComponentProps<typeof Pressable> & {
  icon: IconProps['variant'];
  title: string;
  detail?: string;
  /** Names what a press does, such as "Change". */
  action?: string;
  /** Only for a row that opens in place. */
  isExpanded?: boolean;
};

/** A row of the cart that leads to more: a choice beneath it, or another screen. */
export const DisclosureRow = ({ icon, title, detail, action, isExpanded, ...props }: DisclosureRowProps) => (
  <Pressable
    _pressed={{ opacity: 0.6 }}
    aria-expanded={isExpanded}
    justifyContent="center"
    minHeight="12"
    py="2"
    role="button"
    {...props}
  >
    <HStack alignItems="center" space="3">
      <Icon size="5" variant={icon} />
      <VStack flex={1}>
        <Text bold variant="copyOne">
          {title}
        </Text>
        {detail ? (
          <Text fontSize="sm" variant="copyOne">
            {detail}
          </Text>
        ) : null}
      </VStack>
      {action ? (
        <Text fontSize="sm" underline variant="copyOne">
          {action}
        </Text>
      ) : null}
      {isExpanded !== undefined && (
        <RotateAnimatedView isRotated={isExpanded} toDeg={90}>
          <Icon color="token.icon-button-secondary" size="4" variant="next" />
        </RotateAnimatedView>
      )}
    </HStack>
  </Pressable>
);
