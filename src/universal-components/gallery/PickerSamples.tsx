/*
 * Shows the date picker, the time picker and a group of checkbox rows, each fed from a list built
 * once when the module loads.
 */
import { Box, DatePicker, ListItemCheckboxGroup, TimePicker } from '..';
import { Example } from './Example';

/**
 * The date follows from the index: Today is "May 4" and Thursday, at 3, "May 7". Index 2,
 * Wednesday, is disabled.
 */
const DAYS = ['Today', 'Tuesday', 'Wednesday', 'Thursday'].map((day, index) => ({
  value: day,
  day,
  date: `May ${index + 4}`,
  isDisabled: index === 2,
}));

const TIMES = ['8:00', '8:15', '8:30', '8:45', '9:00', '9:15', '9:30'].map((time) => ({
  value: time,
  time: `${time} a.m.`,
  isDisabled: time === '8:30',
}));

/**
 * These rows spell the flag `disabled`, unlike the days and times with their `isDisabled`.
 */
const FEATURES = ['Drive-thru', 'Wi-Fi', 'Playground'].map((label) => ({
  value: label,
  label,
  disabled: label === 'Playground',
}));

export const PickerSamples = () => (
  <>
    <Example title="Date picker">
      <DatePicker header="Which day?" data={DAYS} />
    </Example>
    <Example title="Time picker">
      <TimePicker header="What time?" data={TIMES} />
    </Example>
    <Example title="Rows of checkboxes">
      <Box>
        <ListItemCheckboxGroup listItems={FEATURES} />
      </Box>
    </Example>
  </>
);
