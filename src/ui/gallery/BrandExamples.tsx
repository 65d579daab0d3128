/*
 * Shows the brand's pictures side by side: logos, the flag, the cup and the illustrations of the
 * design system.
 */
import { Box, BrandLogo, Icon } from '@/universal-components';
import { Example } from '@/universal-components/gallery/Example';
import { Icons, Illustrations, PaymentIcons } from '@/vq-design-system/src';
import { JoinNowPicture } from '../cards/JoinNowPicture';
import { EmptyCup } from '../empty-state/EmptyCup';
import { Frame } from './Frame';

/**
 * The illustrations are read from the exported object, so one added there appears here by itself,
 * with its name as key. JoinNowPicture stands in a box of 100 by 163, which bounds the space it
 * can fill.
 */
export const BrandExamples = () => (
  <Frame>
    <Example title="The emblem" isRow>
      <BrandLogo variant="VqLogoKelmsLeaf" width="20" />
      <BrandLogo variant="VqLogoRewards" width="24" />
      <Icons.Rewards />
      <PaymentIcons.KelmsRewards />
    </Example>
    <Example title="The flag keeps its own leaf">
      <Icon name="custom:VqCanadaFlag" size="12" />
    </Example>
    <Example title="The cup" isRow>
      <EmptyCup />
      <Box width={100} height={163}>
        <JoinNowPicture />
      </Box>
    </Example>
    <Example title="Illustrations" isRow>
      {Object.entries(Illustrations).map(([name, Illustration]) => (
        <Illustration key={name} size={110} />
      ))}
    </Example>
  </Frame>
);
