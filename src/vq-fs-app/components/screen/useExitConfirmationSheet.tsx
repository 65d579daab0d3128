/*
 * Asks for confirmation in a bottom sheet before the user leaves. The hook hands out `open`, which
 * builds the sheet from a body chosen by variant and a footer with two buttons: one only closes
 * the sheet, the other leaves and then closes it. Labels and title that aren't given come from the
 * copy.
 */
import { Keyboard } from 'react-native';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { HStack, Text, VStack } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { useSheet } from '../../sheets/sheetContext';
import { Button } from '../controls/Button';
import { TextLink } from '../controls/TextLink';
import { getTestID } from '../getTestID';
import type { ExitConfirmationVariant } from './exitConfirmationVariant';

/**
 * 'exit', 'creditLimit' and no variant at all share the default pair of paragraphs. A new variant
 * lands there too, without a compile error, until it gets a case.
 */
function paragraphsOf(variant: ExitConfirmationVariant | undefined) {
  const copy = getCopy().ExitModal;
  switch (variant) {
    case 'decline':
      return [copy.declineVariant.body];
    case 'declineDeposit':
      return [copy.declineDepositVariant.body];
    case 'reissue':
      return [copy.replacementCard];
    case 'general':
      return [copy.general];
    case 'securityDeposit':
      return [copy.bankLink];
    case 'agreements':
      return [copy.agreements.paragraph1];
    default:
      return [copy.returnToHomeText, copy.saveYourResponseText];
  }
}

/**
 * The 'agreements' text comes in two parts: `paragraphsOf` gives the first, and the second is
 * added here because it ends in a link. Following the link to the chat also closes the sheet,
 * which would otherwise be left open. Each paragraph's text is its key, so the paragraphs of one
 * variant must differ.
 */
export function ExitConfirmationBody({ variant }: { variant?: ExitConfirmationVariant }) {
  const { closeSheet } = useSheet();
  const { agreements } = getCopy().ExitModal;
  return (
    <VStack space="3">
      {paragraphsOf(variant).map((paragraph) => (
        <Text key={paragraph}>{paragraph}</Text>
      ))}
      {variant === 'agreements' && (
        <Text>
          {agreements.paragraph2}
          <TextLink to="Chatbot" onPress={closeSheet}>
            {agreements.link}
          </TextLink>
          .
        </Text>
      )}
    </VStack>
  );
}

/**
 * Both labels are required here; the hook has already filled in the defaults.
 */
interface ExitConfirmationFooterProps {
  closeLabel: string;
  exitLabel: string;
  onClose: () => void;
  onExit: () => void;
}

export const ExitConfirmationFooter = ({
  closeLabel,
  exitLabel,
  onClose,
  onExit,
}: ExitConfirmationFooterProps) => (
  <HStack space="4">
    <Button flex={1} variant="secondary" testID={getTestID('sheet-close')} onPress={onClose}>
      {closeLabel}
    </Button>
    <Button flex={1} testID={getTestID('sheet-exit')} onPress={onExit}>
      {exitLabel}
    </Button>
  </HStack>
);

/**
 * An empty string counts as not given for the title and both labels, so the copy's text is used
 * instead.
 */
interface ExitConfirmationOptions {
  variant?: ExitConfirmationVariant;
  title?: string;
  closeLabel?: string;
  exitLabel?: string;
  /** Without it, leaving goes back one screen. */
  onExit?: () => void;
  maxHeight?: number;
}

export function useExitConfirmationSheet({
  variant,
  title,
  closeLabel,
  exitLabel,
  onExit,
  maxHeight,
}: ExitConfirmationOptions = {}) {
  const navigation = useFsNavigation();
  const { openSheet, closeSheet } = useSheet();

  // A given `onExit` replaces going back, so it has to do the navigating itself. It isn't awaited:
  // the sheet closes as soon as it returns, and stays open if it throws.
  const exit = useStableCallback(() => {
    if (onExit) onExit();
    else navigation.goBack();
    closeSheet();
  });
  const open = useStableCallback(() => {
    // Read on each opening rather than when the hook runs, so the labels follow the copy in force
    // at that moment.
    const copy = getCopy().exitConfirmation;
    // Puts the keyboard away first, so that it doesn't compete with the sheet for the bottom of
    // the screen.
    Keyboard.dismiss();
    openSheet({
      sheetContent: {
        bodyContent: <ExitConfirmationBody variant={variant} />,
        footerContent: (
          <ExitConfirmationFooter
            closeLabel={closeLabel || copy.no}
            exitLabel={exitLabel || copy.yes}
            onClose={closeSheet}
            onExit={exit}
          />
        ),
      },
      sheetProps: {
        headerProps: { title: title || copy.title, closeOnX: true },
        bodyProps: { maxHeight },
        footerProps: { _container: { shadow: '1' } },
      },
    });
  });
  return { open };
}
