/*
 * Shows content in a modal that sits at the bottom edge on mobile and in the middle on wider
 * screens. The hook holds the open state and returns it with the component, and the caller passes
 * that state back in as `dialogState`.
 */
import { type PropsWithChildren, useState } from 'react';
import { useIntl } from 'react-intl';
import { useInsets } from '@/kit/device/useInsets';
import { useIsMobileBp } from '@/ui/breakpoints/breakpoints';
import Styles from '@/ui/legacy-styles/styles';
import { Header, NbModal, ScrollView } from '@/universal-components';

interface DrawerState {
  visible: boolean;
  show: () => void;
  hide: () => void;
  toggle: () => void;
}

type BottomDrawerProps = PropsWithChildren<{ dialogState: DrawerState; header: string; testID?: string }>;

export function BottomDrawer({ dialogState, header, testID, children }: BottomDrawerProps) {
  const isMobile = useIsMobileBp();
  // Added to the padding below, so an inset of 34 gives 42 and keeps the content above the
  // system's bottom bar.
  const { bottom } = useInsets();
  const { formatMessage } = useIntl();
  // Hiding unmounts the children, so any state they hold starts afresh when the drawer opens
  // again.
  if (!dialogState.visible) return null;
  return (
    <NbModal
      isOpen
      onClose={dialogState.hide}
      justifyContent={isMobile ? 'flex-end' : 'center'}
      testID={testID}
    >
      <NbModal.Content
        accessibilityLabel={header}
        width="full"
        maxWidth={isMobile ? 'full' : 480}
        pb={bottom + 8}
        bg={Styles.color.cardBackground}
        {...(isMobile && { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 })}
      >
        <NbModal.CloseButton accessibilityLabel={formatMessage({ id: 'close' })} left="2" right="auto" />
        <Header variant="headerThree" textAlign="center" mt="5" px="12">
          {header}
        </Header>
        <ScrollView flexGrow={0}>{children}</ScrollView>
      </NbModal.Content>
    </NbModal>
  );
}

export function useBottomDrawerUIState() {
  const [visible, setVisible] = useState(false);
  const dialogState: DrawerState = {
    visible,
    show: () => setVisible(true),
    hide: () => setVisible(false),
    // Works from the previous value, so two calls before a redraw cancel each other out.
    toggle: () => setVisible((wasVisible) => !wasVisible),
  };
  // The component is defined at module level. One created in this hook would be a new type on each
  // render and would remount its content.
  return { BottomDrawer, dialogState };
}
