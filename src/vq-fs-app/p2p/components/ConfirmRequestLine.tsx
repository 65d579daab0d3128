import { HStack, Text } from '@/vq-design-system/src';

interface ConfirmRequestLineProps {
  title: string;
  value: string;
  variant?: 'small' | 'regular';
  valueColor?: string;
}

/** A line of a confirmation: what it is at the left, its value at the right. */
export function ConfirmRequestLine({
  title,
  value,
  variant = 'regular',
  valueColor,
}: ConfirmRequestLineProps) {
  const isSmall = variant === 'small';
  return (
    <HStack justifyContent="space-between" space="4">
      <Text variant={isSmall ? 'bodyS' : 'bodyMd'} flexShrink={isSmall ? 0 : 1} minWidth={0}>
        {title}
      </Text>
      <Text
        variant={isSmall ? 'bodyS' : 'labelMd'}
        color={valueColor ?? 'secondary'}
        textAlign="right"
        flexShrink={isSmall ? 1 : 0}
      >
        {value}
      </Text>
    </HStack>
  );
}
