/*
 * Shows an approved customer the deposit agreement, with links to its PDFs, and asks for a
 * decision. State and handlers come from `useDepositApprovedScreen`; this component lays them out.
 * The scroll view reports its size and position to the hook, whose `scrollEndReached` then decides
 * which main button the footer offers.
 */
import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { Box, Tabs, Text, VStack } from '@/vq-design-system/src';
import { useFetchCustomer } from '../accounts/useFetchCustomer';
import { CardFront } from '../cards/components/CardFront';
import { Intro } from '../components/content/Intro';
import { ListRow } from '../components/content/ListRow';
import { Section } from '../components/content/Section';
import { CTAButton } from '../components/controls/CTAButton';
import { Line } from '../components/controls/Line';
import { Footer } from '../components/screen/Footer';
import { Header, RightIconEnum } from '../components/screen/Header';
import { Screen } from '../components/screen/Screen';
import { useKelmbotApplicationFlag } from '../flags/flagHooks';
import { useDepositApprovedScreen } from './useDepositApprovedScreen';

export function DepositApprovedScreen() {
  // The agreement's language can differ from the app's, so the texts here come from the hook and
  // not from `getCopy`.
  const { copyAgreementLang: copy, scrollRef, ...screen } = useDepositApprovedScreen();
  const hasChatbot = useKelmbotApplicationFlag();
  const { fetchCustomer } = useFetchCustomer();
  // Refreshes the customer on mount, and again if `fetchCustomer` changes identity.
  useEffect(() => fetchCustomer(), [fetchCustomer]);

  // Without the flag the spread adds nothing, and the header gets no help icon or handler.
  const header = (
    <Header
      title={copy.headerTitle}
      {...(hasChatbot && { rightIconType: RightIconEnum.Help, onRightIconPress: screen.onChatbotPress })}
    />
  );
  // Accepting is offered only after the end of the text was reached; until then the same place
  // holds a button that scrolls there. Declining doesn't wait for the scrolling.
  const footer = (
    <Footer>
      {screen.canDecline && (
        <CTAButton variant="secondary" label={copy.decline} onPress={() => screen.onDeclinePress()} />
      )}
      {screen.scrollEndReached ? (
        <CTAButton label={copy.accept} isLoading={screen.isAcceptLoading} onPress={screen.onAcceptPress} />
      ) : (
        <CTAButton label={copy.scrollToEnd} onPress={screen.onScrollToBottomPress} />
      )}
    </Footer>
  );

  // The screen's own scrolling is off because the hook needs this scroll view's ref and events.
  // Layout and content size are reported as well as scrolling, since a text that fits the screen
  // would never fire a scroll event. The paragraphs serve as their own keys, so no two may be
  // equal.
  return (
    <Screen header={header} footer={footer} scrolls={false} paddingX="0">
      <ScrollView
        ref={scrollRef}
        testID="deposit-agreement"
        onLayout={screen.scrollViewOnLayout}
        onContentSizeChange={screen.scrollViewOnContentSizeChange}
        onScroll={screen.hasScrollToEnd}
        scrollEventThrottle={16}
      >
        <VStack px="4" py="4.5" space="4">
          <Box width={220} alignSelf="center" mb="2">
            <CardFront product="everyday" />
          </Box>
          <Intro title={copy.title}>{copy.lead}</Intro>
          <Line />
          <Text variant="headingS" accessibilityRole="header">
            {copy.agreementTitle}
          </Text>
          {copy.agreement.map((paragraph) => (
            <Text key={paragraph}>{paragraph}</Text>
          ))}
          <Line />
          <Text variant="headingS" accessibilityRole="header">
            {copy.documentsTitle}
          </Text>
          <Tabs variant="pill" selectedIndex={screen.selectedTabIndex} onTabPress={screen.switchSelectedLang}>
            <Tabs.Tab>{'English'}</Tabs.Tab>
            <Tabs.Tab>{'Français'}</Tabs.Tab>
          </Tabs>
          <Section>
            <ListRow icon="Sheet" title={copy.agreementLink} onPress={screen.openDepositAccountAgreement} />
            <ListRow icon="Sheet" title={copy.disclosureLink} onPress={screen.openDepositAccountDisclosure} />
          </Section>
        </VStack>
      </ScrollView>
    </Screen>
  );
}
