/*
 * Times one trace on a fake clock and checks that it is held back until `initialize` and then
 * sent.
 */
import { requestJson } from './http';
import { createTraceRecorder } from './traceRecorder';

jest.mock('./http', () => ({ requestJson: jest.fn(async () => undefined) }));
/**
 * Flattens the bodies, so that records sent together in an array are compared one by one.
 */
const sent = () => jest.mocked(requestJson).mock.calls.flatMap(([, request]) => request?.body);

it('reports what was timed, also from before monitoring ran', async () => {
  jest.useFakeTimers({ now: 1000 });
  const recorder = createTraceRecorder(() => 'http://traces');
  recorder.stopTrace('never started');
  recorder.startTrace('start');
  jest.advanceTimersByTime(40);
  // Restarts the trace at 1040. It stops at 1100, so the duration is 60 and not 100.
  recorder.startTrace('start');
  recorder.setAttributes('start', [{ name: 'source', value: 'tap' }]);
  recorder.setAttributes('start', { storeId: '7' });
  jest.advanceTimersByTime(60);
  recorder.stopTrace('start');
  await jest.advanceTimersByTimeAsync(2000);
  expect(sent()).toEqual([]);

  await recorder.initialize();
  await jest.advanceTimersByTimeAsync(2000);
  const attributes = { source: 'tap', storeId: '7' };
  expect(sent()).toEqual([{ name: 'start', startedAt: 1040, durationMs: 60, attributes }]);
});
