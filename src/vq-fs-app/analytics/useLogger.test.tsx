/*
 * Renders a component that hands the hook's logger to a callback, then checks which events, tags
 * and log lines reached the host's side. An event is sent only after a flag has been fetched, so
 * the tests wait for the result before they compare it.
 */
import { waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { renderInFs } from '../testing/renderInFs';
import { EventAnalyticsTagNames } from './eventAnalyticsTagNames';
import { useLogger } from './useLogger';

type Logger = ReturnType<typeof useLogger>;

function Reporter({ report }: { report: (logger: Logger) => void }) {
  const logger = useLogger();
  // Depends on the logger as well, so `report` would run again, and send its event again, if the
  // hook built a new logger on a later render.
  useEffect(() => report(logger), [logger, report]);
  return null;
}

it.each([
  [false, ['marketing', 'broadcast']],
  [true, ['marketing']],
])('sends an event with its screen’s path; with the platform’s own SDK %s, to %j', async (isOn, channels) => {
  const { events, tags } = await renderInFs(
    <Reporter report={(log) => log.loggerEvent('element_clicked')} />,
    {
      route: 'signIn',
      flags: { 'enable-aep-sdk': isOn },
    },
  );
  await waitFor(() =>
    expect(events).toEqual([{ name: 'element_clicked', attributes: { path: 'fs/signIn' }, channels }]),
  );
  expect(tags).toEqual([]);
});

it('takes the caller’s path and channels, sends the older tag too, and marks log lines', async () => {
  const legacyEventTagName = EventAnalyticsTagNames.FSSignupDropoff;
  const report = ({ loggerEvent, loggerWarn }: Logger) => {
    loggerEvent('dropoff', { path: 'SignUpCarousel', legacyEventTagName }, ['broadcast']);
    loggerWarn('x');
  };
  const { events, tags, logger } = await renderInFs(<Reporter report={report} />);
  // The tag goes out after the event, so once it has arrived the event can be compared without
  // waiting.
  await waitFor(() => expect(tags).toEqual([legacyEventTagName]));
  expect(events).toEqual([
    {
      name: 'dropoff',
      attributes: { path: 'fs/SignUpCarousel', legacyEventTagName },
      channels: ['broadcast'],
    },
  ]);
  expect(logger.warn).toHaveBeenCalledWith('VQ FS: x');
});
