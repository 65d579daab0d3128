/*
 * Keeps which section the campaign modal shows, together with its header settings, and returns
 * both with the functions that change them.
 */
import { useState } from 'react';
import type { ModalRequest } from '../../liftLidTabsContext';
import type { LtldModalSectionTypes } from '../../model/constants';
import { LiftLidModal } from './LiftLidModal';

/** The modal's state. Its owner draws `LtldModal` with it while `isModalOpen`. */
export function useLiftLidModal() {
  // Null means closed. `isModalOpen` is derived from this value, so the two cannot disagree.
  const [selectedSectionType, setSelectedSectionType] = useState<LtldModalSectionTypes | null>(null);
  const [header, setHeader] = useState({ isTabbedModal: true, modalTitle: '' });
  // Curried so that the result can serve directly as a press handler: `openModal(request)` changes
  // nothing until the returned function is called. Header settings left out of the request fall
  // back to tabbed with an empty title, not to those of the previous request.
  const openModal = (request: ModalRequest) => () => {
    setSelectedSectionType(request.section);
    setHeader({ isTabbedModal: request.isTabbedModal ?? true, modalTitle: request.modalTitle ?? '' });
  };
  return {
    LtldModal: LiftLidModal,
    isModalOpen: selectedSectionType !== null,
    openModal,
    // Clears the section but leaves the header as it was; the next `openModal` handler overwrites
    // it.
    closeModal: () => setSelectedSectionType(null),
    selectedSectionType,
    setSelectedSectionType,
    ...header,
  };
}
