import type { ComponentProps } from 'react';
import { VStack } from '@/vq-design-system/src';
import { BaseScreen } from '../../components/screen/BaseScreen';

/** The frame of a step: no way back, one button on, and a close button that asks first. */
export const SignUpStep = ({ children, ...screen }: ComponentProps<typeof BaseScreen>) => (
  <BaseScreen
    variant="standard"
    paddingX="4"
    noBackButton
    noFooter={false}
    shouldNavigateOnClose={false}
    {...screen}
  >
    <VStack space="4.5">{children}</VStack>
  </BaseScreen>
);
