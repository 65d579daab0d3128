/*
 * Renders the page sections built around pictures: the header, a captioned image and carousels of
 * rewards. The header has two forms, and the simpler one takes its picture from the feature layout
 * instead of from the page. Texts and pictures arrive as localised fields that may be missing, so
 * each widget decides for itself what to leave out.
 */
import { useIntl } from 'react-intl';
import type {
  HeaderWidgetFragment,
  PageImageWidgetFragment,
  RewardsCarouselWidgetFragment,
} from '@/api/content/generated/staticPages';
import { outsidePath } from '@/core/navigation/destination';
import { ResponsiveCarousel } from '@/ui/carousel/ResponsiveCarousel';
import Styles from '@/ui/legacy-styles/styles';
import LinkBase from '@/ui/links/LinkBase';
import Picture from '@/ui/picture/Picture';
import { Box, Header, Text, VStack } from '@/universal-components';
import { useFeatureLayout } from '../useFeatureLayout';
import { headerWidgetTheme, pageTheme } from './pageTheme';

/**
 * Read once when the module loads, and shared by both forms of the header.
 */
const { background, textColor, headerFlexDirection } = headerWidgetTheme;

/** The heading is white, so the picture is darkened and has a colour behind it. */
function Hero({ heading }: { heading?: string | null }) {
  // Until the layout has loaded, or if it names no picture, `image` is undefined and the coloured
  // box behind it carries the heading.
  const { featureLayout } = useFeatureLayout();
  return (
    <Box bg={background}>
      <Picture
        image={featureLayout?.defaultHeroImage?.locale}
        alt=""
        sizedByChildren
        objectFitContain={false}
      >
        <Box px="$6" py="$12" bg="rgba(63, 32, 33, 0.55)">
          <Header variant="headerOne" aria-level={1} textAlign="center" color={textColor} m="0">
            {heading}
          </Header>
        </Box>
      </Picture>
    </Box>
  );
}

/**
 * Chooses between the full header, with its tagline and own picture, and the plain `Hero`.
 */
export function HeaderWidget({ headingContent, taglineContent, headerImage }: HeaderWidgetFragment) {
  const [heading, tagline] = [headingContent?.locale, taglineContent?.locale];
  // The full form needs a tagline and a picture. With the heading "News" and a tagline but no
  // picture, `Hero` shows "News" and the tagline is dropped. Without a heading as well, or with
  // one of spaces only, nothing is drawn.
  if (!tagline || !headerImage?.locale) return heading?.trim() ? <Hero heading={heading} /> : null;
  // The reversed column shows the tagline above the heading, although the heading comes first in
  // the tree. The picture is pulled up 100px over the band, whose bottom padding is 120px, so 20px
  // stay free between the text and the picture. Change these two numbers together, or the picture
  // may cover the text.
  return (
    <Box>
      <Box bg={background} px="$4" pt="$8" pb="120px" flexDirection={headerFlexDirection}>
        {heading?.trim() ? (
          <Header
            variant="headerOne"
            fontWeight="black"
            fontSize="4xl"
            lineHeight="40px"
            textAlign="center"
            color={textColor}
            m="0"
          >
            {heading}
          </Header>
        ) : null}
        {tagline.trim() ? (
          <Header
            variant="headerTwo"
            fontWeight="normal"
            fontSize="2xl"
            lineHeight="xl"
            textAlign="center"
            color={textColor}
            mt="0"
            mb="$2"
          >
            {tagline}
          </Header>
        ) : null}
      </Box>
      <Picture
        image={headerImage.locale}
        alt=""
        width="90%"
        rounded="md"
        alignSelf="center"
        mt="-100px"
        mb="$4"
      />
    </Box>
  );
}

/**
 * The caption doubles as the picture's alternative text. The source link sits inside the caption's
 * text, so an image without a caption shows no link even when it has an `attributionLink`. The
 * single space between them keeps the link and the caption from running together.
 */
export function ImageWidget({ image, caption, attributionLink }: PageImageWidgetFragment) {
  const { formatMessage } = useIntl();
  return (
    <Box width="83%" alignSelf="center" my="$6">
      <Picture image={image?.locale} alt={caption?.locale ?? ''} borderRadius={Styles.borderRadius} />
      {caption && (
        <Text mt="$4" textAlign={pageTheme.imageWidgetCaptionAlign}>
          {attributionLink ? (
            <LinkBase
              isInline
              isUnderlined
              to={outsidePath(attributionLink)}
              color={Styles.color.primary}
              _text={{ fontSize: 'sm', mr: '$2' }}
            >
              {formatMessage({ id: 'imageSource' })}
            </LinkBase>
          ) : null}
          {attributionLink ? ' ' : ''}
          {caption.locale}
        </Text>
      )}
    </Box>
  );
}

/**
 * If the palette has no orange, the second category becomes transparent, and its black text suits
 * that as well.
 */
const { black, white, orange, tertiary, red, validated } = Styles.color;

/**
 * Styles by the category's index. From the sixth category on, the first style is used. The brand colour "validated"
 * is dark, so its text is white.
 */
const categoryStyles = [
  { bg: 'transparent', color: black },
  { bg: orange || 'transparent', color: black },
  { bg: tertiary, color: white },
  { bg: red, color: white },
  { bg: validated, color: white },
];

/**
 * Draws one carousel for each category under a shared title and description. A category without
 * rewards still gets its heading and an empty carousel.
 */
export function RewardsCarouselWidget({
  rewardsCarouselTitle,
  rewardsCarouselDescription,
  rewardCarouselCategories,
}: RewardsCarouselWidgetFragment) {
  const { formatMessage } = useIntl();
  return (
    <Box width="full" mb="$8">
      <Header variant="headerTwo" textAlign="center">
        {rewardsCarouselTitle?.locale}
      </Header>
      <Text textAlign="center" px="$4">
        {rewardsCarouselDescription?.locale}
      </Text>
      {rewardCarouselCategories?.map(({ label, rewards }, place) => {
        // `place` is the category's position in the content, so reordering the categories also
        // changes their colours. All cards of one category share a style.
        const { bg, color } = categoryStyles[place] ?? categoryStyles[0];
        // The heading joins the label with a translated word, and a missing label leaves just that
        // word after a space. A card is identified by its reward's name, or by its position if it
        // has none. Pictures are fitted whole into 120 by 120, inside items 260 wide.
        return (
          <Box key={place} alignItems="center" mt="$10">
            <Header variant="headerThree">{`${label?.locale ?? ''} ${formatMessage({ id: 'plumes' })}`}</Header>
            <ResponsiveCarousel
              centerCards
              loop={false}
              itemWidth={260}
              inactiveSlideOpacity={1}
              bgColor={Styles.color.teal || Styles.color.grey.ten}
              data={rewards ?? []}
              keyExtractor={({ name }, index) => name?.locale || String(index)}
              renderItem={({ item: { name, image } }) => (
                <VStack bg={bg} p="$2" space="$2" alignItems="center" rounded="lg">
                  <Picture
                    image={image?.locale}
                    alt={name?.locale ?? ''}
                    width={120}
                    height={120}
                    objectFitContain
                  />
                  <Text bold color={color}>
                    {name?.locale}
                  </Text>
                </VStack>
              )}
            />
          </Box>
        );
      })}
    </Box>
  );
}
