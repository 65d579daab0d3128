import { useNavigation as useScreenNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useIntl } from 'react-intl';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { hiddenAccessibilityPlatformProps } from '@/ui/accessibility/hiddenAccessibilityPlatformProps';
import { designTokens, Icon, Pressable } from '@/universal-components';
import { useProductWizardFlow } from '../hooks/useProductWizardFlow';
import { ProductWizardStep } from '../model/routeState';

const HeaderLeftContainer = Pressable.withConfig({
  width: '$16',
  height: '$12',
  alignItems: 'center',
  justifyContent: 'center',
  ml: -4,
});

/** The left button of the product page's header. */
export function ProductWizardHeader({ goBackHandler }: { goBackHandler?: () => void }) {
  const { formatMessage } = useIntl();
  const { goBack } = useNavigation();
  const navigation = useScreenNavigation();
  const isOnStep = useProductWizardFlow().currentStep === ProductWizardStep.ProductCustomization;
  const imageGround: string = designTokens['background-menu-customization-image'];
  const isPlain = isOnStep || imageGround === 'transparent';

  useLayoutEffect(() => {
    navigation.setOptions({
      headerStyle: { backgroundColor: isPlain ? designTokens['background-pattern'] : imageGround },
    });
  }, [navigation, isPlain, imageGround]);

  return (
    <HeaderLeftContainer
      role="button"
      accessibilityLabel={formatMessage({ id: isOnStep ? 'back' : 'close' })}
      onPress={goBackHandler ?? goBack}
    >
      <Icon
        variant={isOnStep ? 'back' : 'cancel'}
        size="sm"
        color={isPlain ? 'token.text-default' : 'token.text-reversed'}
        {...hiddenAccessibilityPlatformProps}
      />
    </HeaderLeftContainer>
  );
}
