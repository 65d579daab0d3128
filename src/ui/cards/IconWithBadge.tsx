import type { ComponentProps } from 'react';
import { Badge, Icons, PictorialIcons, Row } from '@/vq-design-system/src';

interface IconWithBadgeProps {
  /** A line icon. It wins over a pictorial one. */
  icon?: keyof typeof Icons;
  pictorialIcon?: keyof typeof PictorialIcons;
  badgeSize?: ComponentProps<typeof Badge>['size'];
  badgeText?: string;
  badgePositionLeft?: number;
  badgePositionRight?: number;
  badgePositionTop?: number;
  badgePositionBottom?: number;
  /** Makes room for a long text. */
  changeBadgeStyle?: boolean;
  testID?: string;
}

export function IconWithBadge({
  icon,
  pictorialIcon,
  badgeSize = 'medium',
  badgeText = '',
  badgePositionLeft,
  badgePositionRight,
  badgePositionTop,
  badgePositionBottom,
  changeBadgeStyle = false,
  testID,
}: IconWithBadgeProps) {
  const Icon = icon ? Icons[icon] : pictorialIcon && PictorialIcons[pictorialIcon];
  return (
    <Row alignItems="center" justifyContent="center" width={changeBadgeStyle ? '120%' : undefined}>
      {Icon && <Icon />}
      <Badge
        size={badgeSize}
        position="absolute"
        left={badgePositionLeft}
        right={badgePositionRight}
        top={badgePositionTop}
        bottom={badgePositionBottom}
        testID={testID}
      >
        {badgeText}
      </Badge>
    </Row>
  );
}
