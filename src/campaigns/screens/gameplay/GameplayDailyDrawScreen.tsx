/*
 * Tells the guest about their entry in the daily draw: the prize, a note on the e-mail and a link
 * to the official rules. The texts and the picture come from the campaign's content, apart from
 * the button's label, and leaving is up to the caller through `onDone`.
 */
import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { CustomEventNames } from '@/core/analytics/analyticsContext';
import { useLocale } from '@/core/locale/intlContext';
import { outsidePath } from '@/core/navigation/destination';
import { getFirstStringInLocaleBlockContent } from '@/loyalty/model/blockContent';
import LinkBase from '@/ui/links/LinkBase';
import { GameplayWhiteButton } from '../../gameplay-kit/buttons';
import {
  Body,
  Content,
  Cta,
  isShortWindow,
  Layout,
  ScrollingBody,
  Subheader,
} from '../../gameplay-kit/parts';
import { HeaderToUpperCase, RewardStyledPicture } from '../../gameplay-kit/rewardParts';
import { useLiftTheLid } from '../../useLiftTheLid';

/**
 * `isShortWindow` is a constant, so this margin is settled when the module loads. The picture's
 * size below does follow the window.
 */
const Header = HeaderToUpperCase.withConfig({ mt: isShortWindow ? '0' : '6', px: '8' });
/**
 * Built on `Header`, so it keeps the top margin and changes just the font size and the side
 * padding.
 */
const HeaderFr = Header.withConfig({ fontSize: '3xl', px: '0' });
const SubHeading = Body.withConfig({});
const PrizeHeadingText = Subheader.withConfig({ m: '0' });
const PrizeDetailsText = Content.withConfig({ px: '4' });
/**
 * Keeps the link tall enough to tap, however small its text is.
 */
const RulesLink = LinkBase.withConfig({ minHeight: '44px', justifyContent: 'center' });
const RulesText = Content.withConfig({ underline: true });

export function GameplayDailyDrawScreen({ onDone }: { onDone?: () => void }) {
  const { formatMessage } = useIntl();
  const { language } = useLocale();
  const { width, height } = useWindowDimensions();
  const content = useLiftTheLid();
  // Has to stay below the hooks, which React needs in the same order on each render.
  if (!content) return null;
  // Every language other than 'en' gets the second header.
  const Title = language === 'en' ? Header : HeaderFr;
  // The layout gives up its side padding to leave the picture the window's full width. At a
  // quarter of the height, a window of 400 by 800 gives a picture of 400 by 200.
  return (
    <Layout px="0">
      <Title>{content.dailyDrawEntryScreenTitle?.locale}</Title>
      <ScrollingBody>
        <SubHeading>{content.dailyDrawEntryScreenSubtitle?.locale}</SubHeading>
        <PrizeHeadingText>{content.dailyDrawEntryScreenPrizeName?.locale}</PrizeHeadingText>
        <RewardStyledPicture
          image={content.dailyDrawEntryScreenPrizeImage?.locale?.app}
          alt="prize picture"
          width={width}
          height={height / 4}
        />
        <PrizeDetailsText>
          {getFirstStringInLocaleBlockContent(content.dailyDrawEntryScreenEmailSentText)}
        </PrizeDetailsText>
      </ScrollingBody>
      <Cta mb="2">
        <GameplayWhiteButton
          eventName={CustomEventNames.LTLD_BUTTON_CLICK_DONE_WITH_GAMEPLAY}
          onPress={onDone}
        >
          {formatMessage({ id: 'done' })}
        </GameplayWhiteButton>
        <RulesLink to={outsidePath('lltw-rules')}>
          <RulesText>
            {getFirstStringInLocaleBlockContent(content.dailyDrawEntryScreenOfficialRulesText)}
          </RulesText>
        </RulesLink>
      </Cta>
    </Layout>
  );
}
