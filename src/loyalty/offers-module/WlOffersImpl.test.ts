/*
 * Tests the offers module from the backend's answer to the lists that it hands out, with both
 * clients replaced by mocks. `offer` builds a backend record that passes validation, and each test
 * spoils or extends just the part it is about. `start` wires a new module to the mocks, and
 * `receive` queues one gateway answer and runs the update that consumes it.
 */
import type { LightClient } from '@/api/lightClient';
import { blockContentToPlainText, createTextBlock } from '../model/blockContent';
import { UIPattern } from '../model/offers/evaluatedOffer';
import { WlOffersImpl } from './WlOffersImpl';

const text = (words: string) => ({ en: createTextBlock([{ text: words }]) });

/**
 * `details` replaces fields inside the JSON text, `more` replaces fields of the record around it,
 * even `offerDetails` itself. The empty texts are needed, since an offer without these fields is
 * discarded.
 */
const offer = (tokenId: string, details: object = {}, more: object = {}) => ({
  tokenId,
  offerDetails: JSON.stringify({
    _id: tokenId,
    uiPattern: UIPattern.STANDARD,
    name: text('A latte'),
    description: text(''),
    moreInfo: text('Only {{size}}.'),
    howToRedeem: text(''),
    localizedImage: { en: { app: { asset: { url: 'latte.png' } } } },
    ruleSet: [{ _type: 'between-dates', endDate: '2999-01-01' }],
    ...details,
  }),
  ...more,
});

function start() {
  const send = jest.fn();
  // With this empty default `updateOffers` asks for the categories twice: once at the start and
  // again because it still has none.
  const readCategories = jest.fn().mockResolvedValue({ data: { allProductCategories: [] } });
  const clients = {
    gateway: { send } as LightClient,
    content: { send: readCategories } as LightClient,
  };
  const settings = { getToken: async () => '', region: 'CA', currencyFormatter: String, logger: jest.fn() };
  const module = new WlOffersImpl({ ...settings, language: 'en' }, clients);
  const receive = (...offersFeedback: object[]) => {
    send.mockResolvedValueOnce({ data: { evaluateAllUserOffers: { offersFeedback } } });
    return module.updateOffers();
  };
  return { module, send, readCategories, receive };
}

it('leaves out only the offers that can’t be shown', async () => {
  const { module, receive } = start();
  // Each of the first three fails at another point: the JSON can't be parsed, the end date has
  // passed, and a standard offer lacks its picture.
  await receive(
    offer('broken', {}, { offerDetails: '{' }),
    offer('over', { ruleSet: [{ _type: 'between-dates', endDate: '2020-01-01' }] }),
    offer('no-picture', { localizedImage: {} }),
    offer('good'),
  );
  expect(module.getOffers().map(({ data }) => data.tokenId)).toEqual(['good']);
});

it('keeps the terms valid JSON whatever a variable holds', async () => {
  const { module, receive } = start();
  // The quotation mark would end the JSON string early if it were filled in unescaped, and
  // `JSON.parse` below would throw.
  await receive(offer('a', {}, { offerVariables: [{ key: 'size', type: 'STRING', value: '12" cups' }] }));
  expect(blockContentToPlainText(JSON.parse(module.getOffers()[0].ui.terms))).toBe('Only 12" cups.');
});

it('takes challenges of up to nine steps', async () => {
  const { module, receive } = start();
  // The steps carry no `sanityId`, which is enough for a stepper because its steps are only
  // counted.
  const challenge = (length: number) => {
    const evaluationFeedback = Array.from({ length }, (_, step) => ({
      code: `${step}`,
      condition: step === 0,
    }));
    return offer(
      `of-${length}`,
      { uiPattern: UIPattern.STEPPER },
      { redemptionEligibility: { evaluationFeedback } },
    );
  };
  await receive(challenge(9), challenge(10));
  expect(module.getChallenges()).toMatchObject([{ data: { tokenId: 'of-9', type: 'frequency' } }]);
});

it('shows a challenge by its categories, though they couldn’t be read at once', async () => {
  const { module, readCategories, receive } = start();
  const coffee = { _id: 'coffee', name: { en: 'Coffee' }, image: { asset: { url: 'coffee.png' } } };
  // The queued answers are used in order: the read before the offers request fails, and the one
  // after it delivers the category.
  readCategories.mockResolvedValueOnce({ error: new Error('offline') });
  readCategories.mockResolvedValueOnce({ data: { allProductCategories: [coffee] } });
  const evaluationFeedback = [{ code: 'first', condition: true, sanityId: 'coffee' }];
  await receive(offer('a', { uiPattern: UIPattern.LIST }, { redemptionEligibility: { evaluationFeedback } }));
  expect(module.getChallenges()).toMatchObject([{ data: { checkpoints: [{ name: 'Coffee' }] } }]);
});

it('keeps its lists when a refresh fails', async () => {
  const { module, send, receive } = start();
  await receive(offer('a'));
  const error = new Error('offline');
  // Queued directly on `send`, because `receive` can only produce a successful answer.
  send.mockResolvedValueOnce({ error });
  expect(await module.updateOffers()).toBe(error);
  expect(module.getOffers()).toHaveLength(1);
});
