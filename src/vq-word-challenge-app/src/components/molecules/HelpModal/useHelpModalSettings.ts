/*
 * Builds the list of help slides for a locale, the one in the store unless the caller names
 * another.
 */
import { type Locale, LocaleEnum } from '../../../model/enums';
import { useAppSelector } from '../../../store/hooks';

const SLIDES = [1, 2, 3, 4, 5, 6, 7, 8, 9] as const;
/**
 * Typed as plain numbers because includes on a literal tuple would refuse the other slide numbers.
 */
const ANIMATED: readonly number[] = [2, 8];

/**
 * Slide 2 in frCA gives Help2Fr, help2 and isAnimated true; any other locale takes the En picture.
 */
export function useHelpModalSettings() {
  const gameLocale = useAppSelector(({ global }) => global.locale);
  return {
    getHelpContent: (locale: Locale = gameLocale) =>
      SLIDES.map((number) => ({
        image: `Help${number}${locale === LocaleEnum.frCA ? 'Fr' : 'En'}` as const,
        /** What the picture says, for screen readers. */
        caption: `help${number}` as const,
        isAnimated: ANIMATED.includes(number),
      })),
  };
}
