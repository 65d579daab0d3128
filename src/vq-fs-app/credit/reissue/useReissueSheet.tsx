/*
 * Explains in a sheet what a guest can do about unknown charges and leads to the support chat.
 * useReissueSheet returns an `open` function that hands ReissueSheetBody to the shared sheet, and
 * the body closes it again through the same context.
 */
import { Button, Icons, Image, Text, VStack } from '@/vq-design-system/src';
import { cardPictures } from '../../cards/cardPictures';
import { getCopy } from '../../copy/copy';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { useSheet } from '../../sheets/sheetContext';

export function ReissueSheetBody({ variant = 'fraudulent' }: { variant?: string }) {
  const navigation = useFsNavigation();
  const { closeSheet } = useSheet();
  const copy = getCopy().reissueCardScreen.fraudulentChargesScreen;
  // Stands after the hooks because they must run on every render. Any other variant gives an empty
  // body.
  if (variant !== 'fraudulent') return null;

  // Closes the sheet as well, so that it doesn't stay open over the chat.
  const openChat = () => {
    navigation.navigate('Chatbot');
    closeSheet();
  };

  return (
    <VStack space="3">
      <Image
        source={cardPictures.inactive}
        alt="creditCardFraudulent"
        width={158}
        height={100}
        resizeMode="contain"
        alignSelf="center"
      />
      <Text>{copy.mainContent}</Text>
      <Text variant="headingXs" accessibilityRole="header">
        {copy.notSureHeading}
      </Text>
      <Text color="secondary_1">{copy.notSureDescription}</Text>
      <Button variant="primary" mt="2" leftSection={<Icons.Chat />} onPress={openChat}>
        {copy.supportLinkText}
      </Button>
    </VStack>
  );
}

/**
 * An omitted variant reaches the body as undefined, so the default there applies. The fallback
 * title is read when the sheet opens, not when the hook runs.
 */
export function useReissueSheet({ title, variant }: { title?: string; variant?: string } = {}) {
  const { openSheet } = useSheet();
  const open = () =>
    openSheet({
      sheetContent: { bodyContent: <ReissueSheetBody variant={variant} /> },
      sheetProps: {
        headerProps: {
          title: title ?? getCopy().reissueCardScreen.fraudulentChargesScreen.title,
          closeOnX: true,
        },
      },
    });
  return { open };
}
