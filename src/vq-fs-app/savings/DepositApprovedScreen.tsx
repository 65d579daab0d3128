import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { Box, Tabs, Text, VStack } from '@/vq-design-system/src';
import { useFetchCustomer } from '@/vq-fs-app/accounts/useFetchCustomer';
import { CardFront } from '@/vq-fs-app/cards/components/CardFront';
import { Intro } from '@/vq-fs-app/components/content/Intro';
import { ListRow } from '@/vq-fs-app/components/content/ListRow';
import { Section } from '@/vq-fs-app/components/content/Section';
import { CTAButton } from '@/vq-fs-app/components/controls/CTAButton';
import { Line } from '@/vq-fs-app/components/controls/Line';
import { Footer } from '@/vq-fs-app/components/screen/Footer';
import { Header, RightIconEnum } from '@/vq-fs-app/components/screen/Header';
import { Screen } from '@/vq-fs-app/components/screen/Screen';
import { useKelmbotApplicationFlag } from '@/vq-fs-app/flags/flagHooks';
import { useDepositApprovedScreen } from './useDepositApprovedScreen';

export function DepositApprovedScreen() {
  const { copyAgreementLang: copy, scrollRef, ...screen } = useDepositApprovedScreen();
  const hasChatbot = useKelmbotApplicationFlag();
  const { fetchCustomer } = useFetchCustomer();
  useEffect(() => fetchCustomer(), [fetchCustomer]);

  const header = (
    <Header
      title={copy.headerTitle}
      {...(hasChatbot && { rightIconType: RightIconEnum.Help, onRightIconPress: screen.onChatbotPress })}
    />
  );
  const footer = (
    <Footer>
      <CTAButton variant="secondary" label={copy.decline} onPress={() => screen.onDeclinePress()} />
      {screen.scrollEndReached ? (
        <CTAButton label={copy.accept} isLoading={screen.isAcceptLoading} onPress={screen.onAcceptPress} />
      ) : (
        <CTAButton label={copy.scrollToEnd} onPress={screen.onScrollToBottomPress} />
      )}
    </Footer>
  );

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
            <Tabs.Tab>English</Tabs.Tab>
            <Tabs.Tab>Français</Tabs.Tab>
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
