/*
 * Draws the prizes tab: a heading band, one striped row per prize, and a closing link to the
 * rules. `PrizesContainer` reads the campaign content and replaces missing plain texts with empty
 * strings; `Prizes` lays them out and hands each row's data to `Prize`. Rich text stays as block
 * content and gets its look from the style maps at the top.
 */
import { memo } from 'react';
import SanityBlockRenderer from '@/content/SanityBlockRenderer';
import { outsidePath } from '@/core/navigation/destination';
import { getLocaleTextBlock } from '@/loyalty/model/blockContent';
import { hiddenAccessibilityPlatformProps } from '@/ui/accessibility/hiddenAccessibilityPlatformProps';
import Styles from '@/ui/legacy-styles/styles';
import LinkBase from '@/ui/links/LinkBase';
import type { ContentImage } from '@/ui/picture/imageAsset';
import Picture from '@/ui/picture/Picture';
import { Box, Icon, Text, VStack } from '@/universal-components';
import { blockStyles } from '../../gameplay-kit/blockStyles';
import { BAND_COLOR } from '../../gameplay-kit/colors';
import { displayFont } from '../../gameplay-kit/parts';
import type { LiftTheLid } from '../../model/content';

/**
 * The text styles build on one another: `Display` extends `Medium`, and `RedDisplay` extends
 * `Display`. A change to the alignment in `Medium` therefore reaches the other two as well.
 */
const Medium = Text.withConfig({ fontSize: 'md', textAlign: 'center' });
const Display = Medium.withConfig({ ...displayFont, fontSize: '4xl', lineHeight: '42px' });
const RedDisplay = Display.withConfig({ color: Styles.color.primary });

/**
 * The heading role is set on the block as a whole and not on `Display`, since `Display` also
 * renders emphasised pieces inside the heading, which must not be announced as headings of their
 * own.
 */
const heading = blockStyles({ normal: Display.withConfig({ role: 'heading' }) });
/**
 * Within the heading, emphasis keeps the normal display look and strong text turns red.
 */
const headingMarks = { marks: blockStyles({ em: Display, strong: RedDisplay }) };
/**
 * The awarded number is red throughout. `h2` and normal blocks share a style, and the marks below
 * repeat it, so the look does not depend on how an editor formatted the number.
 */
const count = blockStyles({ h2: RedDisplay, normal: RedDisplay });
const countMarks = { marks: blockStyles({ em: RedDisplay, strong: RedDisplay }) };
const name = blockStyles({ normal: Medium.withConfig({ fontSize: 'xl', fontWeight: 'bold' }) });
const paragraphs = blockStyles({ normal: Medium });

/**
 * One prize with its locale fields already resolved. The `unknown` fields are block content,
 * passed untouched to the renderer.
 */
interface PrizeData {
  image?: ContentImage | null;
  imageAlt?: string | null;
  numberAwarded?: unknown;
  header?: unknown;
  text?: unknown;
}

/**
 * The number, name and text come before the picture, which is also the order in which a screen
 * reader meets them.
 */
const Prize = ({ data }: { data: PrizeData }) => (
  <Box p="5" alignItems="center">
    <SanityBlockRenderer
      content={data.numberAwarded}
      blockContentOverrides={count}
      serializers={countMarks}
    />
    <SanityBlockRenderer content={data.header} blockContentOverrides={name} />
    <SanityBlockRenderer content={data.text} blockContentOverrides={paragraphs} />
    <Picture image={data.image} alt={data.imageAlt ?? ''} width="64" height="64" />
  </Box>
);

/**
 * Path and texts are plain strings in which `''` stands for missing, while `prizes` may be null or
 * undefined and then yields no rows.
 */
interface PrizesProps {
  prizesHeader: unknown;
  prizesDescription: string;
  disclaimerText: string;
  prizes: LiftTheLid['prizes'];
  rulesLinkText: string;
  rulesLinkPath: string;
}

/**
 * Rows alternate by index: 0 is white, 1 takes the band colour, 2 is white again, so the first row
 * stands out from the band above it. The index also serves as the key, which suits rows that hold
 * no state. The closing block needs both a path and a link text; if either is empty, the
 * disclaimer is left out together with the link. The arrow icon is decorative and hidden from
 * assistive technology.
 */
const Prizes = ({
  prizesHeader,
  prizesDescription,
  disclaimerText,
  prizes,
  rulesLinkText,
  rulesLinkPath,
}: PrizesProps) => (
  <Box bg={Styles.color.white}>
    <VStack p="6" space="2" bg={BAND_COLOR}>
      <SanityBlockRenderer
        content={prizesHeader}
        blockContentOverrides={heading}
        serializers={headingMarks}
      />
      <Medium>{prizesDescription}</Medium>
    </VStack>
    {prizes?.map(({ image, numberAwarded, header, text }, index) => (
      <Box key={index} bg={index % 2 ? BAND_COLOR : Styles.color.white}>
        <Prize
          data={{
            image: image?.locale?.app,
            imageAlt: image?.locale?.imageDescription,
            numberAwarded: numberAwarded?.localeRaw,
            header: header?.localeRaw,
            text: text?.localeRaw,
          }}
        />
      </Box>
    ))}
    {rulesLinkPath !== '' && rulesLinkText !== '' && (
      <Box p="6" alignItems="center">
        <Medium>{disclaimerText}</Medium>
        <LinkBase to={outsidePath(rulesLinkPath)} minHeight="44px" flexDirection="row" alignItems="center">
          <Text {...displayFont} color={Styles.color.primary}>{`${rulesLinkText} `}</Text>
          <Icon variant="next" size="4" color={Styles.color.primary} {...hiddenAccessibilityPlatformProps} />
        </LinkBase>
      </Box>
    )}
  </Box>
);

/**
 * Memoised on the content object, so re-renders of the parent with the same content skip the whole
 * list. Undefined content is accepted and leaves an empty heading band.
 */
export const PrizesContainer = memo(({ liftTheLidData: content }: { liftTheLidData?: LiftTheLid }) => (
  <Prizes
    prizesHeader={getLocaleTextBlock(content, 'prizesTabHeader')}
    prizesDescription={content?.prizesTabDescriptionText?.locale ?? ''}
    disclaimerText={content?.prizesDisclaimerText?.locale ?? ''}
    prizes={content?.prizes}
    rulesLinkText={content?.rulesLinkText?.locale ?? ''}
    rulesLinkPath={content?.rulesLinkPath?.locale ?? ''}
  />
));
