/*
 * Renders the page that editors compose, as a fixed heading above a list of sections.
 * useFeatureHomePage supplies the records, the loading state and a retry function, and
 * sectionsByKind turns each record's __typename into the component that draws it. The heading
 * stands outside Sections, so it stays visible while the content loads or after it has failed.
 */
import type { ComponentType } from 'react';
import { PageLoadFailed } from '@/content/components/pageStates';
import { useLocalization } from '@/core/locale/localizationContext';
import { UclWrapper } from '@/ui/screens/UclWrapper';
import { Text, VStack } from '@/vq-design-system/src';
import { RetryNotice } from '../components/RetryNotice';
import { TabPage } from '../TabPage';
import { MarketingTileSkeleton } from './basicTiles';
import type { SectionRecord } from './model/sections';
import { Section, Spacer } from './sectionParts';
import { sectionsByKind } from './sections';
import { useFeatureHomePage } from './useFeatureHomePage';

function Sections() {
  const { featureHomePage, featureHomePageLoading, hasGaps, retry } = useFeatureHomePage();
  const sections = featureHomePage?.components ?? [];
  // Loading is checked before the empty list, which would otherwise show the failure page while
  // the content is still on its way.
  if (featureHomePageLoading)
    return (
      <Section first>
        <MarketingTileSkeleton />
      </Section>
    );
  if (sections.length === 0) return <PageLoadFailed onRetry={retry} />;
  return (
    <>
      {hasGaps && <RetryNotice messageId="pagePartlyLoaded" pt="4" onRetry={retry} />}
      {sections.map((section, index) => {
        // TypeScript can't tie the looked-up component to this record's type, hence the cast. A
        // kind without an entry in the table would give undefined, which React refuses to render.
        const Content = sectionsByKind[section.__typename] as ComponentType<SectionRecord>;
        // A single section is both first and last.
        return (
          <Section key={section._id} first={index === 0} last={index === sections.length - 1}>
            <Content {...section} />
          </Section>
        );
      })}
    </>
  );
}

/** What the editors have put together: promotions, notices, and the guest's offers. */
export function DiscoverPage() {
  const { getLocalizedStringById } = useLocalization();
  return (
    <UclWrapper>
      <TabPage testID="discover-page">
        <VStack px="4" pt="4" space="1">
          <Text variant="headingL" accessibilityRole="header">
            {getLocalizedStringById('discoverHeading')}
          </Text>
          <Text variant="bodyS" color="secondary_1">
            {getLocalizedStringById('discoverBody')}
          </Text>
        </VStack>
        <Sections />
        <Spacer $isSmall />
      </TabPage>
    </UclWrapper>
  );
}
