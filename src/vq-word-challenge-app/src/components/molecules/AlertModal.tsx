/*
 * Shows an error as a sheet that slides up, with heading, body and button text all looked up from
 * one errorType. AlertModal hands that type and onClose on to AlertContent, so the button and the
 * sheet itself close through the same callback. Visibility belongs to the parent: isVisible
 * defaults to true, and nothing here hides the sheet on its own.
 */
import { StyleSheet, View } from 'react-native';
import { scaled, vScaled, WINDOW } from '../../layout/sizes';
import {
  type ErrorType,
  getBodyTranslationByErrorType,
  getButtonTranslationByErrorType,
  getHeaderTranslationByErrorType,
} from '../../texts/alerts';
import { WideButton } from '../atoms/buttons/WideButton';
import { font, ResponsiveText } from '../atoms/ResponsiveText';
import { SlideUpModal, type SlideUpModalProps } from '../atoms/SlideUpComponents/SlideUpModal';

interface AlertProps {
  errorType: ErrorType;
  onClose?: () => void;
}

export const AlertContent = ({ errorType, onClose }: AlertProps) => (
  <View style={styles.content}>
    <ResponsiveText style={styles.body}>{getBodyTranslationByErrorType(errorType)}</ResponsiveText>
    <WideButton
      text={getButtonTranslationByErrorType(errorType)}
      textBackgroundStyle={styles.button}
      onPress={() => onClose?.()}
    />
  </View>
);

export const AlertModal = ({
  errorType,
  isVisible = true,
  onClose,
  ...sheet
}: AlertProps & SlideUpModalProps) => (
  <SlideUpModal
    {...sheet}
    contentStyle={styles.card}
    heading={getHeaderTranslationByErrorType(errorType)}
    isVisible={isVisible}
    onClose={onClose}
  >
    <AlertContent errorType={errorType} onClose={onClose} />
  </SlideUpModal>
);

/**
 * The card's top margin is the window height less scaled(350), which leaves a strip of that height
 * at the bottom on a screen of any size.
 */
const styles = StyleSheet.create({
  card: { marginTop: WINDOW.height - scaled(350) },
  content: {
    flex: 1,
    justifyContent: 'space-evenly',
    paddingHorizontal: scaled(20),
    paddingBottom: vScaled(10),
  },
  body: { ...font('SofiaProRegular', 'h3'), textAlign: 'center', lineHeight: scaled(26) },
  button: { height: scaled(50) },
});
