import { useState } from 'react';
import { Accordion, Card, HStack, Icons, Radio, Text, VStack } from '@/vq-design-system/src';
import { PressableIcon } from '../../components/controls/PressableIcon';
import { getTestID } from '../../components/getTestID';
import { BaseScreen } from '../../components/screen/BaseScreen';
import { getCopy } from '../../copy/copy';
import { useDepositAccountFlag, useKelmbotApplicationFlag } from '../../flags/flagHooks';
import { navigateTo, useFsNavigation } from '../../navigation/useFsNavigation';
import { REFRESHED_HOME } from '../model/stepTargets';
import { PRODUCT_BORDER } from './ProductSelection';
import { type ProductChoice, ProductSelectionCard } from './ProductSelectionCard';
import { ProductSelectionLearnMore } from './ProductSelectionLearnMore';
import { useProductSelection } from './useProductSelection';
import { useProductTiles } from './useProductTiles';

export function ProductSelectionV2({
  ignoreAccounts,
  ...choice
}: ProductChoice & { ignoreAccounts?: boolean }) {
  const { tiles, failure, handleCardPress } = useProductTiles(ignoreAccounts);
  if (tiles.length === 0) return null;
  return (
    <VStack space="3">
      {failure}
      <Radio.Group nativeID="productSelectionOptions" value={choice.selectedProductOption} rowGap="3">
        {tiles.map((tile) => (
          <Card key={tile.accountType} px="4" backgroundColor="base.freshWhite" {...PRODUCT_BORDER}>
            <ProductSelectionCard isProdSelectionScreen {...tile} {...choice} onPress={handleCardPress} />
          </Card>
        ))}
      </Radio.Group>
    </VStack>
  );
}

export function ProductSelectionDisclaimerDetails({ initialExpandState }: { initialExpandState: boolean }) {
  const copy = getCopy().productSelectionScreen;
  const [isExpanded, setIsExpanded] = useState(initialExpandState);
  return (
    <Accordion expanded={isExpanded} onChange={setIsExpanded}>
      <Accordion.Header accessibilityHint="">
        <HStack minHeight={44} alignItems="center" justifyContent="space-between">
          <Text variant="labelS">{copy.disclaimersTitle}</Text>
          {isExpanded ? <Icons.ChevronUp /> : <Icons.ChevronDown />}
        </HStack>
      </Accordion.Header>
      <Accordion.Content>
        <VStack space="2">
          {copy.disclaimers.map((text) => (
            <Text key={text} variant="bodyXs" color="secondary_2">
              {text}
            </Text>
          ))}
        </VStack>
      </Accordion.Content>
    </Accordion>
  );
}

export function ProductSelectionScreen() {
  const { productSelectionScreen: copy, Global } = getCopy();
  const navigation = useFsNavigation();
  const hasChatbot = useKelmbotApplicationFlag();
  const choosesByRadio = useDepositAccountFlag();
  const { selectedProductOption, onProductOptionSelected, handleCardPress, isRouting } =
    useProductSelection();

  const help = (
    <PressableIcon
      variant="Help"
      testID={getTestID('chatbot-button')}
      onPress={() => navigation.navigate('Chatbot')}
    />
  );
  const close = (
    <PressableIcon
      variant="Close"
      testID={getTestID('close-button')}
      onPress={() => navigateTo(navigation, REFRESHED_HOME)}
    />
  );
  return (
    <BaseScreen
      variant="standard"
      title={copy.title}
      paddingX="4"
      noBackButton
      shouldNavigateOnClose={false}
      primaryRightSlot={hasChatbot ? help : close}
      secondaryRightSlot={hasChatbot ? close : undefined}
      noFooter={!choosesByRadio}
      footerButtonText={Global.Button.Continue}
      disableFooterButton={!selectedProductOption}
      isLoading={isRouting}
      onFooterButtonPress={() => selectedProductOption && handleCardPress(selectedProductOption)}
    >
      <Text variant="headingMd" accessibilityRole="header">
        {copy.subtitle}
      </Text>
      <ProductSelectionLearnMore />
      <VStack space="3">
        <ProductSelectionV2
          ignoreAccounts
          selectedProductOption={selectedProductOption}
          onProductOptionSelected={onProductOptionSelected}
        />
        <ProductSelectionDisclaimerDetails initialExpandState />
      </VStack>
    </BaseScreen>
  );
}
