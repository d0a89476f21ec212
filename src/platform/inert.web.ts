export const inertWhile = (hidden: boolean) => (element: HTMLElement | null) => {
  element?.toggleAttribute('inert', hidden);
};
