/*
 * Turns loyalty events into timeline cards. `timelineEventProxy` joins an event with its editorial
 * content, writes its date and picks its button; `timelineReduceProxy` then takes the finished
 * cards and merges runs of shared rolls. The date placeholder stays in the description until
 * `describeCard` fills it in from the card's own `createdAt`.
 */
import type { Locale } from 'date-fns';
import { format } from 'date-fns/format';
import { LOCALES } from '@/core/locale/localeTables';
import Styles from '@/ui/legacy-styles/styles';
import { TimelineEventType } from './constants';
import { type LiftTheLid, replaceKeyRegex } from './content';
import type { TimelineEvent } from './rolls';

type PrizeContent = Partial<NonNullable<LiftTheLid['timelineEntries']>[number]>;

type ButtonTexts = Record<
  'detailsText' | 'claimedText' | 'sharedText' | 'viewText' | 'activatedText' | 'redeemedText',
  string
>;

interface CardSource extends ButtonTexts {
  event: TimelineEvent;
  /** By prize key or event type. */
  prizeMap: Partial<Record<string, PrizeContent>>;
  dateFormat: Locale | undefined;
}

function formatDate(text: string, locale: Locale | undefined) {
  const date = new Date(text);
  // `format` throws on an invalid date, so unreadable text ends here as an empty string.
  if (Number.isNaN(date.getTime())) return '';
  return format(date, locale?.code === LOCALES.fr_ca ? 'd MMM p' : 'MMM d p', { locale });
}

/**
 * The order of the checks is the rule: claimed content has no button text at all, an offer's
 * status wins over a redemption code, and the event type comes last. An offer that is both
 * activated and used reads as redeemed.
 */
function pickButtonText(
  { type, offerStatus, redemptionCode }: TimelineEvent,
  prize: PrizeContent,
  texts: ButtonTexts,
) {
  if (prize.state === 'claimed') return undefined;
  if (offerStatus?.used) return texts.redeemedText;
  if (offerStatus?.activated) return texts.activatedText;
  if (offerStatus) return prize.buttonText?.locale;
  if (typeof redemptionCode === 'string') return texts.viewText;
  const byType: Partial<Record<string, string>> = {
    shared: texts.sharedText,
    claimed: texts.claimedText,
    prize: texts.detailsText,
  };
  // A type outside the table, such as a plain roll, gets the content's own text, and so does one
  // whose label is empty.
  return byType[type] || prize.buttonText?.locale;
}

export function timelineEventProxy({ event, prizeMap, dateFormat, ...texts }: CardSource) {
  const { prizeId, type, offerStatus, redemptionCode } = event;
  // A prize key wins over the type, and one without content does not fall back to the type's
  // content: the card then has an empty description and the primary color.
  const prize = prizeMap[prizeId || type] ?? {};
  const image = prize.image?.locale?.app;
  const buttonText = pickButtonText(event, prize, texts);
  return {
    uid: event.timelineId,
    prizeId,
    createdAt: formatDate(event.createdAt, dateFormat),
    header: prize.timelineHeader?.locale,
    headerColor: prize.headerColor || Styles.color.primary,
    description: prize.description?.locale ?? '',
    imageDescription: prize.image?.locale?.imageDescription,
    eventReferenceId: event.referenceId,
    eventType: type,
    disabled: type === 'claimed' || Boolean(offerStatus?.used || offerStatus?.activated),
    offerStatus,
    ...(image && { image }),
    ...(buttonText ? { buttonText } : {}),
    ...(redemptionCode ? { redemptionCode } : {}),
  };
}

export type TimelineCard = ReturnType<typeof timelineEventProxy>;

/** Shared rolls in a row become one card, which says how many they are. */
export function timelineReduceProxy(cards: readonly TimelineCard[]) {
  const merged: TimelineCard[] = [];
  let run = 0;
  for (const card of cards) {
    run = card.eventType === TimelineEventType.SHARED ? run + 1 : 0;
    if (run === 0) {
      merged.push(card);
      continue;
    }
    // From the second shared roll on, the merged card is taken off the list and rewritten. The
    // number goes into this card's description, because the earlier one has its placeholder filled
    // already. Three in a row are thus written as 1, then 2, then 3, keeping the first card's id
    // and date.
    const first = (run > 1 && merged.pop()) || card;
    merged.push({ ...first, description: card.description.replace(replaceKeyRegex('rolls'), String(run)) });
  }
  return merged;
}

/** `createdAt` is a date and a time; only the date is shown. */
export const describeCard = ({ description, createdAt }: Pick<TimelineCard, 'description' | 'createdAt'>) =>
  description.replace('{{date}}', createdAt.split(' ').slice(0, 2).join(' '));
