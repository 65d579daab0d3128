/*
 * Shows the e-mail address as plain text with an info button beside it. Pressing the button runs
 * `explain`, which opens a sheet through the shared sheet context, and the sheet's footer button
 * closes it again through the same context.
 */
import { HStack, Text, VStack } from '@/vq-design-system/src';
import { CTAButton } from '../../components/controls/CTAButton';
import { PressableIcon } from '../../components/controls/PressableIcon';
import { getTestID } from '../../components/getTestID';
import { getCopy } from '../../copy/copy';
import { useSheet } from '../../sheets/sheetContext';

/** The host account's address, which can't be changed here. */
export function Email({ email }: { email?: string }) {
  const copy = getCopy().emailInput;
  const { openSheet, closeSheet } = useSheet();

  // The sheet is built at the moment of the press, with the copy of the current render. It can be
  // left by the footer button, and `closeOnX` is set for the header as well.
  const explain = () =>
    openSheet({
      sheetContent: {
        bodyContent: <Text variant="bodyMd">{copy.emailHint}</Text>,
        footerContent: (
          <CTAButton
            testID={getTestID('email-sheet-close')}
            label={copy.emailFooterText}
            onPress={() => closeSheet()}
          />
        ),
      },
      sheetProps: {
        headerProps: { title: copy.emailAddress, closeOnX: true },
        bodyProps: { maxHeight: 500 },
        footerProps: { _container: { shadow: 'none', backgroundColor: 'transparent' } },
      },
    });

  // Without an address the text is empty, but the info button stays.
  return (
    <VStack space="2">
      <Text variant="labelS">{copy.emailAddress}</Text>
      <HStack space="3" alignItems="center">
        <Text variant="bodyMd" flexShrink={1}>
          {email}
        </Text>
        <PressableIcon
          testID={getTestID('email-open-sheet')}
          variant="Info"
          accessibilityLabel={copy.about}
          onPress={explain}
        />
      </HStack>
    </VStack>
  );
}
