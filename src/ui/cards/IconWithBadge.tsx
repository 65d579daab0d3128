/*
 * Shows one icon with a badge laid over it. The badge is positioned absolutely, so it takes no
 * room and the row gets its size from the icon and the side padding alone.
 */
import type { ComponentProps } from 'react';
import { Badge, Icons, PictorialIcons, Row } from '@/vq-design-system/src';

interface IconWithBadgeProps {
  /** A line icon. It wins over a pictorial one. */
  icon?: keyof typeof Icons;
  pictorialIcon?: keyof typeof PictorialIcons;
  badgeSize?: ComponentProps<typeof Badge>['size'];
  badgeText?: string;
  /**
   * The four offsets count from the edges of the row, not of the icon, so the wider frame shifts
   * them too: it adds 2.4px on either side, 4.8px in all.
   */
  badgePositionLeft?: number;
  badgePositionRight?: number;
  badgePositionTop?: number;
  badgePositionBottom?: number;
  /** Makes the frame a fifth wider than the icon, for a long text. */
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
  // With neither name given there is no icon, and the badge is drawn alone. It is also drawn when
  // its text is empty.
  const Icon = icon ? Icons[icon] : pictorialIcon && PictorialIcons[pictorialIcon];
  return (
    <Row alignItems="center" justifyContent="center" px={changeBadgeStyle ? '2.4px' : undefined}>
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
