/*
 * Gives the support pages their common frame, text styles and alert box. `SupportShell` nests the
 * screen, the wrapper, a full-width background and a centred column, into which a page puts its
 * content.
 */
import type { PropsWithChildren } from 'react';
import { useIntl } from 'react-intl';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { UclWrapper } from '@/ui/screens/UclWrapper';
import { Box, Header, Text, VStack } from '@/universal-components';

export const PageWrap = Box.withConfig({ flexGrow: 1, width: 'full', bg: 'token.background-default' });
/**
 * Fills narrow screens and stops at a width of 600, where `alignSelf` keeps the column in the
 * middle.
 */
export const InnerBox = VStack.withConfig({
  flexGrow: 1,
  width: 'full',
  maxWidth: 600,
  alignSelf: 'center',
  p: '4',
  pb: '8',
  space: '4',
});
export const Heading = Header.withConfig({ variant: 'headerOne' });
export const PageHeading = Header.withConfig({ variant: 'headerTwo' });
export const PageSubHeading = Text.withConfig({ variant: 'copyOne' });
export const SectionHeading = Header.withConfig({ variant: 'headerThree' });

export const SupportShell = ({ children }: PropsWithChildren) => (
  <BaseScreen primaryRightSlot={null} title={useIntl().formatMessage({ id: 'support' })}>
    <UclWrapper>
      <PageWrap>
        <InnerBox>{children}</InnerBox>
      </PageWrap>
    </UclWrapper>
  </BaseScreen>
);

export const ALERT_STYLE = { success: 'success', error: 'error' } as const;

export function SupportAlertBox({
  children,
  alertStyle,
  testId,
}: PropsWithChildren<{ alertStyle?: string; testId?: string }>) {
  // Anything but `success` gets the danger border, a missing style included, so a caller that
  // passes no style shows an error box.
  const isSuccess = alertStyle === ALERT_STYLE.success;
  return (
    <Box
      borderWidth={1}
      borderColor={isSuccess ? 'kit.success' : 'kit.danger'}
      rounded="xl"
      p="4"
      testID={testId}
    >
      <Text textAlign="center" {...(isSuccess && { fontFamily: 'heading' })}>
        {children}
      </Text>
    </Box>
  );
}
