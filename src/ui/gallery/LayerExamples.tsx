/*
 * Stacks the app's layers to show which one lies on top. Start opens the sheet, Cover inside it
 * opens a modal, Question inside that opens a dialog, and a Toaster on the page and in each layer
 * issues a toast from there. The UIProvider used here comes from core/ui-state and is not the one
 * that Frame adds, and it has to surround both the opener and Sheet.
 */
import { useState } from 'react';
import { UIProvider } from '@/core/ui-state/UIProvider';
import { PortalRenderer, VStack } from '@/universal-components';
import { Box } from '@/vq-design-system/src';
import ActionButton from '../buttons/ActionButton';
import { useDialogModal } from '../dialogs/useDialogModal';
import { Modal } from '../modal/Modal';
import { ModalHeading } from '../modal/modalParts';
import { Sheet } from '../sheet/Sheet';
import { useAppSheet } from '../sheet/useAppSheet';
import { ToastProvider } from '../toasts/ToastProvider';
import { useToast } from '../toasts/toastContext';
import { Frame } from './Frame';

/**
 * Takes the toast from the nearest ToastProvider, so it can be placed at whatever depth that
 * provider reaches.
 */
const Toaster = () => {
  const { toast } = useToast();
  return <ActionButton onPress={() => toast.issueSuccess('Saved to your favourites')}>Toast</ActionButton>;
};

/**
 * The dialog's contents come from its props, so open is called with nothing. Its body holds
 * another Toaster, which shows a toast while the dialog is up.
 */
const Question = () => {
  const [Dialog, open] = useDialogModal({ showCancel: true });
  return (
    <>
      <ActionButton onPress={() => open()}>Dialog</ActionButton>
      <Dialog
        heading="Remove it?"
        bodyComponent={
          <Box p="4">
            <Toaster />
          </Box>
        }
      />
    </>
  );
};

/**
 * Question is part of the modal's body, so its dialog opens while the modal is still there. The
 * modal itself belongs to the sheet's body and goes when that body is unmounted.
 */
const Cover = () => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <ActionButton onPress={() => setIsOpen(true)}>Modal</ActionButton>
      <Modal
        isOpen={isOpen}
        onDismiss={() => setIsOpen(false)}
        header={<ModalHeading>Modal</ModalHeading>}
        body={
          <VStack p="4" space="3">
            <Toaster />
            <Question />
          </VStack>
        }
      />
    </>
  );
};

const Start = () => {
  const { openSheet } = useAppSheet();
  // An element finds its contexts where it is drawn and not where it is made. Sheet draws this
  // body under ToastProvider, and so the Toaster in it works.
  const bodyContent = (
    <VStack space="3">
      <Toaster />
      <Cover />
    </VStack>
  );
  return (
    <ActionButton
      onPress={() =>
        openSheet({ bodyContent, headerProps: { title: 'Sheet' }, containerProps: { detents: ['60%'] } })
      }
    >
      Sheet
    </ActionButton>
  );
};

/** A sheet, over it a modal, over that a dialog, and toasts over each. */
export const LayerExamples = () => (
  <Frame>
    <UIProvider>
      <ToastProvider>
        <Box height={500} mx="-4" overflow="hidden">
          <VStack p="4" space="3">
            <Toaster />
            <Start />
          </VStack>
          <Sheet />
        </Box>
      </ToastProvider>
    </UIProvider>
    <PortalRenderer />
  </Frame>
);
