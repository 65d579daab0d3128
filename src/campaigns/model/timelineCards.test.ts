/*
 * Follows the timeline from single events to the joined list: which button a card gets, how its
 * date is written and how runs of shared rolls merge. The labels and contents are short, distinct
 * words, so an expected text shows which source it was taken from. The last test covers the texts
 * around the list, which depend on the earning period.
 */
import { enCA } from 'date-fns/locale/en-CA';
import { frCA } from 'date-fns/locale/fr-CA';
import { createTextBlock } from '@/loyalty/model/blockContent';
import type { TimelineEvent } from './rolls';
import { describeCard, timelineEventProxy, timelineReduceProxy } from './timelineCards';
import { TimelineTextProxy } from './timelineTextProxy';

describe('the timeline', () => {
  // Starts from a plain roll and lets `event` override any part of it, so a case states only what
  // it is about.
  const card = (event: Partial<TimelineEvent>, dateFormat = enCA) =>
    timelineEventProxy({
      event: {
        type: 'roll',
        createdAt: '2026-03-09T08:05:00',
        redemptionCode: null,
        ...event,
      } as TimelineEvent,
      prizeMap: {
        roll: { buttonText: { locale: 'own' } },
        shared: { description: { locale: '{{rolls}} shared' } },
        prize: { buttonText: { locale: 'own' } },
        ballot: { state: 'claimed', description: { locale: 'Draw of {{date}}' } },
      } as never,
      dateFormat,
      ...{ detailsText: 'details', claimedText: 'claimed', sharedText: 'shared', viewText: 'view' },
      ...{ activatedText: 'activated', redeemedText: 'redeemed' },
    });
  const offer = (activated: boolean, used: boolean) => ({
    type: 'prize',
    offerStatus: { offerId: 'o', activated, used },
  });

  // A redemption code turns `claimed` into `view`, but an offer's status outranks the event type:
  // an offer neither activated nor used shows the content's `own` text, although its type `prize`
  // would give `details`.
  it.each([
    [{}, 'own', false],
    [{ type: 'prize' }, 'details', false],
    [{ type: 'claimed' }, 'claimed', true],
    [{ type: 'claimed', redemptionCode: 'X' }, 'view', true],
    [{ type: 'claimed', prizeId: 'ballot' }, undefined, true],
    [offer(false, false), 'own', false],
    [offer(true, false), 'activated', true],
    [offer(true, true), 'redeemed', true],
  ])('gives %j the button %s', (event, buttonText, disabled) => {
    const made = card(event as Partial<TimelineEvent>);
    expect([made.buttonText, made.disabled]).toEqual([buttonText, disabled]);
  });

  // The locale's code decides the order of day and month: `9 mars` in French, `Mar 9` otherwise.
  it('writes the day first in French, and nothing for what is no date', () => {
    expect(describeCard(card({ type: 'ballot' }))).toBe('Draw of Mar 9');
    expect(card({}, frCA).createdAt).toBe('9 mars 08:05');
    expect(describeCard(card({ type: 'ballot', createdAt: 'soon' }))).toBe('Draw of ');
  });

  // Ids are places in the list, so `5:1 shared` shows that the last shared roll opened a run of
  // its own after the two plain ones.
  it('joins each run of shared rolls in its first card', () => {
    const types = ['shared', 'shared', 'shared', 'roll', 'roll', 'shared'];
    const cards = types.map((type, index) => card({ type, timelineId: String(index) }));
    expect(timelineReduceProxy(cards).map(({ uid, description }) => `${uid}:${description}`)).toEqual([
      '0:3 shared',
      '3:',
      '4:',
      '5:1 shared',
    ]);
    // The placeholder must survive in the input, as merging makes new cards and leaves the given
    // ones alone.
    expect(cards[0].description).toBe('{{rolls}} shared');
  });

  // 100,400 ms rounds to second 100. A period ending at 100 still includes it, one ending at 99 is
  // over.
  it.each([
    [{ epochTimeStampStart: 0, epochTimeStampEnd: 100 }, 'earning', false],
    [{ epochTimeStampStart: 0, epochTimeStampEnd: 99 }, 'ended', true],
    [undefined, 'ended', false],
  ])('picks its texts at second 100 of the period %j', (rollEarningPeriod, buttonText, saysEnded) => {
    const block = (text: string) => ({ localeRaw: createTextBlock([{ text }]) });
    const source = {
      rollEarningPeriod,
      emptyTimelineButtonBlock: block('earning'),
      emptyTimelineEarningPeriodEndedButtonBlock: block('ended'),
      timelineTextBlockEarningPeriodEnded: block('ended'),
    };
    const texts = new TimelineTextProxy(source as never, new Date(100_400));
    expect([texts.noDataContent.buttonText, Boolean(texts.headerText.subHeaderEarningPeriodEnded)]).toEqual([
      buttonText,
      saysEnded,
    ]);
  });
});
