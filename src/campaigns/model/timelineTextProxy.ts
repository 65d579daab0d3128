/*
 * Picks the timeline's texts and pictures out of the content document, depending on the roll
 * earning period. The time is compared once, in the constructor, and the getters read the stored
 * result, so a kept instance doesn't notice when the period ends.
 */
import { now } from '@/core/time/clock';
import { getFirstStringInLocaleBlockContent } from '@/loyalty/model/blockContent';
import type { LiftTheLid } from './content';

/** Seconds since 1970. Both ends belong to the period. */
interface RollEarningPeriod {
  epochTimeStampStart: number;
  epochTimeStampEnd: number;
}

type Source = LiftTheLid & { rollEarningPeriod?: RollEarningPeriod | null };

/** Chooses the timeline's texts. They differ by whether orders earn rolls at the time of construction. */
export class TimelineTextProxy {
  readonly isWithinRollEarningPeriod: boolean;
  private readonly source: Source;

  constructor(source: Source, time = now()) {
    const period = source.rollEarningPeriod;
    // Rounds to the nearest second: 100,400 ms is second 100 and still within a period that ends
    // at 100, while 100,500 ms is already second 101.
    const second = Math.round(time.getTime() / 1000);
    this.source = source;
    this.isWithinRollEarningPeriod = Boolean(
      period && second >= period.epochTimeStampStart && second <= period.epochTimeStampEnd,
    );
  }

  get buttonText() {
    return getFirstStringInLocaleBlockContent(this.source.timelineButtonText);
  }

  get headerText() {
    const { timelineHeader, timelineTextBlock, timelineTextBlockEarningPeriodEnded, rollEarningPeriod } =
      this.source;
    // Without a period there is nothing to announce in the header, even though `noDataContent`
    // then uses its ended texts.
    const hasEnded = rollEarningPeriod && !this.isWithinRollEarningPeriod;
    return {
      header: timelineHeader?.localeRaw,
      subHeader: timelineTextBlock?.localeRaw,
      subHeaderEarningPeriodEnded: hasEnded ? timelineTextBlockEarningPeriodEnded?.localeRaw : undefined,
    };
  }

  get imageEarningPeriodEnded() {
    return this.source.timelineImageEarningPeriodEnded?.locale?.app;
  }

  /**
   * One flag chooses the button, picture and text block, so the two situations can't be mixed. A
   * picture without a description gives an empty `imageAlt`, not undefined.
   */
  get noDataContent() {
    const { source, isWithinRollEarningPeriod: isWithin } = this;
    const button = isWithin
      ? source.emptyTimelineButtonBlock
      : source.emptyTimelineEarningPeriodEndedButtonBlock;
    const picture = isWithin ? source.emptyTimelineImage : source.emptyTimelineEarningPeriodEndedImage;
    return {
      buttonText: getFirstStringInLocaleBlockContent(button),
      image: picture?.locale?.app,
      imageAlt: picture?.locale?.imageDescription ?? '',
      textBlock: isWithin ? source.emptyTimelineTextBlock : source.emptyTimelineEarningPeriodEndedTextBlock,
    };
  }
}

export type NoDataContent = TimelineTextProxy['noDataContent'];
