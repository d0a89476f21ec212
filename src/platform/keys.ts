export interface KeyPress {
  key: string;
  preventDefault: () => void;
  currentTarget: unknown;
}

type KeyActions = Record<string, (event: KeyPress) => void>;

export function actOnKey(event: KeyPress, actions: KeyActions) {
  const action = actions[event.key];
  if (!action) return;
  event.preventDefault(); // or the page would scroll as well
  action(event);
}

/**
 * What keys do on a control that React Native doesn't treat as a button. To be spread: only browsers send keys, so
 * the platform's types don't know the property.
 */
export const onKeys = (actions: KeyActions) => ({
  onKeyDown: (event: KeyPress) => actOnKey(event, actions),
});

const scroll =
  (pages: number) =>
  ({ currentTarget }: KeyPress) => {
    const list = currentTarget as HTMLElement;
    list.scrollBy({ top: pages * list.clientHeight, behavior: 'smooth' });
  };

/** For an inverted list: browsers draw it upside down, so their own keys scroll it the wrong way. */
export const invertedListKeys = {
  tabIndex: 0 as const,
  ...onKeys({
    ArrowUp: scroll(0.1),
    ArrowDown: scroll(-0.1),
    PageUp: scroll(0.9),
    PageDown: scroll(-0.9),
  }),
};

/** The control after or before this one, in a ring. */
function focusBeside({ currentTarget }: KeyPress, step: 1 | -1) {
  const control = currentTarget as HTMLElement;
  const row = [...(control.parentElement?.children ?? [])];
  const beside = row.at((row.indexOf(control) + step) % row.length);
  if (beside instanceof HTMLElement) beside.focus();
  return beside;
}

/**
 * For each of several controls side by side of which one is chosen. The arrow keys go on to the next one; `chooses`
 * makes them choose it too, as radio buttons do.
 */
export function choiceKeys(choose: () => void, chooses = false) {
  const go = (step: 1 | -1) => (event: KeyPress) => {
    const beside = focusBeside(event, step);
    if (chooses && beside instanceof HTMLElement) beside.click();
  };
  const [next, last] = [go(1), go(-1)];
  return onKeys({ ' ': choose, ArrowRight: next, ArrowDown: next, ArrowLeft: last, ArrowUp: last });
}
