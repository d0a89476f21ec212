interface KeyPress {
  key: string;
  preventDefault: () => void;
}

/**
 * What keys do on a control that React Native doesn't treat as a button. To be spread: only browsers send keys, so
 * the platform's types don't know the property.
 */
export const onKeys = (actions: Record<string, () => void>) => ({
  onKeyDown: (event: KeyPress) => {
    const action = actions[event.key];
    if (!action) return;
    event.preventDefault(); // or the page would scroll as well
    action();
  },
});
