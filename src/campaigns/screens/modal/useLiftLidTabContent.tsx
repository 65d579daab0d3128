/*
 * Maps the selected modal section to the element that fills it, passing the card, the roll count
 * or the section setter to the bodies that need them.
 */
import type { ReactElement } from 'react';
import { LtldModalSectionTypes as Section } from '../../model/constants';
import { InvalidLink, LockoutModal, SharedRollsModal } from './messages';
import { ShareYourRolls } from './ShareYourRolls';
import { type VoucherCard, VoucherModal } from './VoucherModal';

export interface TabContentProps {
  cardData?: VoucherCard;
  /**
   * When this is absent, the shared-rolls message counts 0 rolls.
   */
  modalData?: { numberOfRollsShared: number };
  selectedSectionType: Section | null;
  setSelectedSectionType: (section: Section | null) => void;
}

export function useLiftLidTabContent({
  cardData,
  modalData,
  selectedSectionType,
  setSelectedSectionType,
}: TabContentProps) {
  // The elements are created on every render, but React mounts just the one that is returned, so
  // the voucher's query does not run while another section is selected. The map is partial: a
  // section without an entry gives null. The setter doubles as `setIsModalOpen`, since setting the
  // section to null closes the modal.
  const contents: Partial<Record<Section, ReactElement>> = {
    [Section.Share]: <ShareYourRolls setIsModalOpen={setSelectedSectionType} />,
    [Section.InvalidLink]: <InvalidLink setIsModalOpen={setSelectedSectionType} />,
    [Section.SharedRollsPage]: (
      <SharedRollsModal
        setIsModalOpen={setSelectedSectionType}
        numberOfRollsShared={modalData?.numberOfRollsShared ?? 0}
      />
    ),
    [Section.UserIsBlocked]: <LockoutModal />,
    [Section.VoucherModal]: <VoucherModal cardData={cardData} />,
  };
  // `TabContent` is a finished element or null, not a component, so it is placed as
  // `{TabContent}`.
  return { TabContent: (selectedSectionType && contents[selectedSectionType]) ?? null };
}
