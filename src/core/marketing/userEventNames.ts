/** What `userEvent` reports of the guest, under texts that campaigns know. */
export const EventNamesUser = { BUTTON_CLICK: 'button_click' } as const;
