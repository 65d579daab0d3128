/*
 * Tests the cache on its real storage and the logger with mock destinations. The cache cases share
 * one store, which is emptied before each test, and two of them look at the device store beneath
 * to see what was really written.
 */
import { deviceStore } from '@/platform/storage/deviceStore';
import { cache } from './cache';
import { LoggerProvider } from './loggerProvider';

// Without this, values of an earlier test would still be stored.
beforeEach(() => cache.deleteAll());

it('keeps values until their time is up', () => {
  jest.useFakeTimers();
  cache.set('region', 'CA');
  cache.set('showToast', '2', 1000);
  // Goes to 1 ms before the limit; the next step lands exactly on it, where the value must already
  // be gone.
  jest.advanceTimersByTime(999);
  expect([cache.get('showToast', 'string'), cache.isExpired('showToast')]).toEqual(['2', false]);
  jest.advanceTimersByTime(1);
  expect([cache.get('showToast', 'string'), cache.isExpired('showToast')]).toEqual([undefined, true]);
  // The entry had expired, so it is removed altogether: `isExpired` turns from true to false
  // because nothing is left to expire.
  cache.deleteTtl('showToast');
  expect([cache.get('showToast', 'string'), cache.isExpired('showToast')]).toEqual([undefined, false]);
  expect(cache.get('region', 'string')).toBe('CA');
  jest.useRealTimers();
});

it('gives nothing for a key never written or a value of another kind', () => {
  // The text 'yes' is stored but asked for as a boolean, so the kind check hides it.
  cache.set('isDarkMode', 'yes');
  expect(cache.get('isDarkMode', 'boolean')).toBeUndefined();
  expect(cache.get('weatherConsentLocation', 'boolean')).toBeUndefined();
});

it('never leaves a card on the device in the clear, nor behind a sign-out', async () => {
  cache.set('loyaltyCard', { barcode: '6299' });
  expect(cache.get('loyaltyCard', 'object')).toEqual({ barcode: '6299' });
  // Reads every key on the device, so the card would be noticed wherever it was written.
  const stored = await deviceStore.getMany(await deviceStore.getAllKeys());
  expect(JSON.stringify(stored)).not.toContain('6299');
  cache.deleteAll();
  expect(cache.get('loyaltyCard', 'object')).toBeUndefined();
});

it('spares what sign-out keeps, and stores it on the device', async () => {
  cache.set('onboardedSignedOut', true);
  cache.set('userName', 'Zoé');
  // Names the keys to keep; everything else goes, from both records.
  cache.deleteAll({ exclude: ['onboardedSignedOut'] });
  expect(cache.get('userName', 'string')).toBeUndefined();
  expect(cache.get('onboardedSignedOut', 'boolean')).toBe(true);
  const [[, stored] = []] = await deviceStore.getMany(['ORX::APP_CACHE']);
  // There is no `expiresAt` in the text, as the value was set without a time to live.
  expect(stored).toBe('{"onboardedSignedOut":{"value":true}}');
});

it('sends events to the destinations named, with what identifies the guest there', () => {
  const [analytics, broadcast, marketing] = [jest.fn(), jest.fn(), jest.fn()];
  const monitoring = { log: jest.fn(), warn: jest.fn(), error: jest.fn() };
  const logger = LoggerProvider(monitoring, { log: analytics }, { log: broadcast }, { log: marketing });

  // Grouped under marketing, so analytics must not receive `campaignName` from the event sent to
  // both.
  logger.identity({ marketing: { campaignName: 'spring' } });
  logger.event('element_clicked', { element: 'tile' }, ['analytics', 'marketing']);
  logger.resetIdentity();
  logger.event('page_loaded', undefined, ['marketing']);
  // With no destinations named, this goes to analytics alone.
  logger.event('page_view');
  // Has no name and is dropped, which is why analytics shows two calls and not three.
  logger.event({});
  logger.error({ message: 'failed' });

  expect(analytics.mock.calls).toEqual([
    ['element_clicked', { element: 'tile' }],
    ['page_view', {}],
  ]);
  expect(marketing.mock.calls).toEqual([
    ['element_clicked', { campaignName: 'spring', element: 'tile' }],
    ['page_loaded', {}],
  ]);
  expect(broadcast).not.toHaveBeenCalled();
  expect(monitoring.error).toHaveBeenCalledWith({ message: 'failed' });
});
