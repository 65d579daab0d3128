/*
 * Draws the campaign's modal: tabs or a close bar on top, and below them the content of the
 * selected section. The caller owns the section; a tab press only asks for another through
 * `setSelectedSectionType`, and `useLiftLidTabContent` turns the new value into content. The
 * section also decides on the background, the confetti and where the user ends up after closing.
 */
import { useIsFocused } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useInsets } from '@/kit/device/useInsets';
import Styles from '@/ui/legacy-styles/styles';
import { Modal } from '@/ui/modal/Modal';
import { ModalContent } from '@/ui/modal/modalParts';
import { CAMPAIGN_BAR_COLOR } from '@/ui/tab-view/tabViewColors';
import { Box, HStack, Pressable, Text } from '@/universal-components';
import { GameplayBackground } from '../../gameplay-kit/GameplayBackground';
import { LtldModalSectionTypes } from '../../model/constants';
import { useLocalizedUrls } from '../../useLocalizedUrls';
import { CloseBar as NoTabsModalHeader } from '../topBar';
import { WithCampaignContent } from '../WithCampaignContent';
import { type TabContentProps, useLiftLidTabContent } from './useLiftLidTabContent';

const { Timeline, Prizes, Winners, Share, InvalidLink, SharedRollsPage, UserIsBlocked, VoucherModal } =
  LtldModalSectionTypes;

interface TabHeadersProps {
  /** Gives the function that selects the section. */
  handleTabPress: (section: LtldModalSectionTypes) => () => void;
  /**
   * With null, or a section that has no tab, none of the tabs is marked as selected.
   */
  selectedSectionType: LtldModalSectionTypes | null;
}

/**
 * A section's value is both the key of its tab and the id of its label's message, so a section
 * added to this list needs a message under the same id. `handleTabPress` runs while rendering, and
 * the function it returns runs on the press.
 */
export function LiftLidModalTabHeaders({ handleTabPress, selectedSectionType }: TabHeadersProps) {
  const { formatMessage } = useIntl();
  return (
    <HStack accessibilityRole="tablist" bg={Styles.color.white}>
      {[Timeline, Prizes, Winners].map((section) => {
        const selected = section === selectedSectionType;
        return (
          <Pressable
            key={section}
            width="1/3"
            minHeight="56px"
            justifyContent="center"
            borderBottomWidth={3}
            borderColor={selected ? Styles.color.primary : 'transparent'}
            accessibilityRole="tab"
            accessibilityState={{ selected }}
            onPress={handleTabPress(section)}
          >
            <Text bold textAlign="center" color={selected ? Styles.color.primary : Styles.color.black}>
              {formatMessage({ id: section })}
            </Text>
          </Pressable>
        );
      })}
    </HStack>
  );
}

interface LiftLidModalProps extends TabContentProps {
  closeModal: () => void;
  /**
   * Chooses the header: tabs, which come without a close bar, or the close bar alone.
   */
  isTabbedModal: boolean;
  /** Part of the modal's state, though no header shows it. */
  modalTitle: string;
}

/**
 * `modalTitle` is taken out here so that it isn't passed on with the props for the tab content.
 */
export function LiftLidModal({
  closeModal,
  isTabbedModal,
  modalTitle: _modalTitle,
  ...props
}: LiftLidModalProps) {
  const { selectedSectionType: section, setSelectedSectionType } = props;
  const { navigate } = useNavigation();
  const { liftTheLidLandingPageUrl } = useLocalizedUrls();
  // Hides the modal while a screen that was opened from it is on top.
  const isFocused = useIsFocused();
  const { top, bottom } = useInsets();
  const { TabContent } = useLiftLidTabContent(props);

  // Closes first and then navigates, if the section calls for it: a blocked user goes to the base
  // route, and someone on the shared rolls or on an invalid link goes to the campaign's landing
  // page. From the other sections the user stays on the screen beneath.
  const close = () => {
    closeModal();
    if (section === UserIsBlocked) navigate(routes.base);
    if (section === SharedRollsPage || section === InvalidLink) navigate(liftTheLidLandingPageUrl);
  };
  const hasConfetti = section === Share || section === SharedRollsPage;
  // Must include each section with confetti, since the background that draws it is used only when
  // this is true.
  const isOnRed = hasConfetti || section === InvalidLink || section === VoucherModal;

  const header = (
    <Box flexGrow={1} pt={top} bg={CAMPAIGN_BAR_COLOR}>
      {isTabbedModal ? (
        <LiftLidModalTabHeaders
          handleTabPress={(next) => () => setSelectedSectionType(next)}
          selectedSectionType={section}
        />
      ) : (
        <NoTabsModalHeader onClose={close} />
      )}
    </Box>
  );
  // There is no flag for being open: the modal shows for as long as it is mounted on a focused
  // screen, so `closeModal` has to make the parent remove it. As `disableSafeArea` is set, the
  // insets are added by hand, the top one in the header and the bottom one in both kinds of
  // background; a further kind would need it too.
  return (
    <Modal
      isOpen={isFocused}
      allowsDismiss={false}
      onDismiss={close}
      mParticleEventData={{ modalAppearanceEventMessage: 'liftLidModal' }}
      disableSafeArea
      header={header}
    >
      <WithCampaignContent>
        {isOnRed ? (
          <GameplayBackground
            showConfetti={hasConfetti}
            showDefaultConfetti
            height="auto"
            flexGrow={1}
            pb={bottom}
          >
            {TabContent}
          </GameplayBackground>
        ) : (
          <ModalContent flexGrow={1} pb={bottom} bg={Styles.color.white}>
            {TabContent}
          </ModalContent>
        )}
      </WithCampaignContent>
    </Modal>
  );
}
