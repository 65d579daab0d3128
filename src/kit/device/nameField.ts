/** How a text field and the group it is drawn in are named: the phone's reader takes the group as one element. */
export const nameField = (label: string) => ({
  group: { accessible: true, accessibilityLabel: label },
  field: { accessible: false },
});
