/*
 * Puts the help carousel in a slide-up sheet and records, on closing, that the first-time help is
 * completed.
 */
import { WINDOW } from '../../../layout/sizes';
import { setFTUECompleted } from '../../../store/globalSlice';
import { useAppDispatch } from '../../../store/hooks';
import { customT } from '../../../texts/i18n';
import { SlideUpModal, type SlideUpModalProps } from '../../atoms/SlideUpComponents/SlideUpModal';
import { HelpCarousel } from './HelpCarousel';

const card = { marginTop: 0.29 * WINDOW.height };

/**
 * The caller's props are spread over the heading and card style and may replace them, but onClose
 * comes last so that the dispatch in close cannot be bypassed.
 */
export function HelpModal({ onClose, ...sheet }: SlideUpModalProps) {
  const dispatch = useAppDispatch();
  const close = () => {
    dispatch(setFTUECompleted(true));
    onClose?.();
  };
  return (
    <SlideUpModal heading={customT('howToPlay')} contentStyle={card} {...sheet} onClose={close}>
      <HelpCarousel />
    </SlideUpModal>
  );
}
