/*
 * Draws a dialog with an optional image, a header, a text and a column of buttons made from a list
 * of actions. The caller's data fills the `image`, `bodyComponent` and `actions` slots of
 * `Dialog`, and each button calls its own handler. No open state is kept here: the dialog shows
 * for as long as it is rendered, so the parent closes it by no longer rendering it.
 */
import { Box, Header, Text, VStack } from '@/universal-components';
import ActionButton, { ActionButtonVariants } from '../buttons/ActionButton';
import type { ContentImage } from '../picture/imageAsset';
import Picture from '../picture/Picture';
import Dialog from './Dialog';

export interface ModalAction {
  dataTestId: string;
  /**
   * Also serves as the React key of the button, so labels must differ within one list.
   */
  actionLabel: string;
  actionHandler: () => void;
  textOnly?: boolean;
  outline?: boolean;
}

interface ActionsModalProps {
  actions: readonly ModalAction[];
  headerText: string;
  bodyText: string;
  image?: ContentImage | null;
  imageAlt?: string;
  modalAppearanceEventMessage: string;
  testID?: string;
}

/**
 * `textOnly` wins over `outline` when both are set.
 */
function variantOf({ textOnly, outline }: ModalAction) {
  if (textOnly) return ActionButtonVariants.TEXT_ONLY;
  return outline ? ActionButtonVariants.OUTLINE : ActionButtonVariants.PRIMARY;
}

/** A dialog that only its own buttons lead out of. */
export function ActionsModal({
  actions,
  headerText,
  bodyText,
  image,
  imageAlt = '',
  ...dialog
}: ActionsModalProps) {
  // The texts go in through `bodyComponent`, so `Dialog` sees no `heading` or `body` and reports
  // both as empty strings. `modalAppearanceEventMessage` is what identifies the dialog in the
  // event.
  return (
    <Dialog
      showDialog
      {...dialog}
      image={
        image && (
          <Box alignItems="center" pt="6">
            <Picture image={image} alt={imageAlt} width="85%" height="160px" />
          </Box>
        )
      }
      bodyComponent={
        <VStack p="5" space="2">
          {headerText !== '' && (
            <Header variant="headerOne" textAlign="center" m="0" aria-level={1}>
              {headerText}
            </Header>
          )}
          <Text textAlign="center">{bodyText}</Text>
        </VStack>
      }
      actions={
        <VStack space="2" width="full">
          {actions.map((action) => (
            <ActionButton
              key={action.actionLabel}
              fullWidth
              variant={variantOf(action)}
              onPress={action.actionHandler}
              testID={action.dataTestId}
            >
              {action.actionLabel}
            </ActionButton>
          ))}
        </VStack>
      }
    />
  );
}
