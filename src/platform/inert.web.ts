export const inert = (element: HTMLElement | null) => element?.setAttribute('inert', '');
