/*
 * Shows a picture beside a heading and two buttons, one leading to sign-up and the other to
 * sign-in. It does not check whether the guest is signed in, so whoever renders it has to decide
 * that. The container props are applied after the card's own padding and can replace it.
 */
import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { Box, Button, Card, Row, Text, VStack } from '@/vq-design-system/src';
import { hiddenAccessibilityPlatformProps } from '../accessibility/hiddenAccessibilityPlatformProps';
import { JoinNowPicture } from './JoinNowPicture';

/**
 * Width over height, about 0.613. It matches the picture's view box of 230 by 375, so the drawing
 * fills its box without empty bands; change both together.
 */
const PICTURE_RATIO = 100 / 163;

/** Invites signed-out guests. */
export function JoinNowCard({ containerProps }: { containerProps?: ComponentProps<typeof Card> }) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  return (
    <Card p="4.5" {...containerProps}>
      <Row space="4" alignItems="center">
        <Box width="7" aspectRatio={PICTURE_RATIO} {...hiddenAccessibilityPlatformProps}>
          <JoinNowPicture />
        </Box>
        <VStack flex={1} space="3">
          <Text variant="headingXs">{formatMessage({ id: 'joinNowHeader' })}</Text>
          <Row flexWrap="wrap" space="2">
            <Button variant="primary" size="small" testID="join-now" onPress={() => navigate(ROUTES.SIGNUP)}>
              {formatMessage({ id: 'joinNow' })}
            </Button>
            <Button variant="tertiary" size="small" testID="sign-in" onPress={() => navigate(ROUTES.SIGNIN)}>
              {formatMessage({ id: 'signInButton' })}
            </Button>
          </Row>
        </VStack>
      </Row>
    </Card>
  );
}
