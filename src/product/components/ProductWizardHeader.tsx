/*
 * Draws the header's left button and, as a side effect, colours the header of the screen it stands
 * in. The current step and the design's image background together decide the colours, so that the
 * icon stays readable against the header.
 */
import { useNavigation as useScreenNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useIntl } from 'react-intl';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { BaseHeaderButton } from '@/ui/header/BaseHeaderButton';
import { designTokens } from '@/universal-components';
import { Icons } from '@/vq-design-system/src';
import { useProductWizardFlow } from '../hooks/useProductWizardFlow';
import { ProductWizardStep } from '../model/routeState';

/** The left button of the product page's header. */
export function ProductWizardHeader({ goBackHandler }: { goBackHandler?: () => void }) {
  const { formatMessage } = useIntl();
  const { goBack } = useNavigation();
  const navigation = useScreenNavigation();
  const isOnStep = useProductWizardFlow().currentStep === ProductWizardStep.ProductCustomization;
  // Widened to a string so that it can be compared with "transparent" whatever value the design
  // gives.
  const imageGround: string = designTokens['background-menu-customization-image'];
  const isPlain = isOnStep || imageGround === 'transparent';

  // A layout effect sets the colour before the browser or phone paints, so the header doesn't show
  // the former step's colour first.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerStyle: { backgroundColor: isPlain ? designTokens['background-pattern'] : imageGround },
    });
  }, [navigation, isPlain, imageGround]);

  // Only the icon and its label follow the step. A press does the same on both: the given handler,
  // or else going back.
  const Mark = isOnStep ? Icons.ArrowLeft : Icons.Close;
  return (
    <BaseHeaderButton
      testID="back-button"
      accessibilityLabel={formatMessage({ id: isOnStep ? 'back' : 'close' })}
      onPress={goBackHandler ?? goBack}
    >
      <Mark color={designTokens[isPlain ? 'text-default' : 'text-reversed']} />
    </BaseHeaderButton>
  );
}
