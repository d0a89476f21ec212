/**
 * For what a finger or a mouse drags: keeps a browser from scrolling the page, which would end the drag, and from
 * marking text on the way.
 */
export const ownDrags = { touchAction: 'none', userSelect: 'none' } as const;

/**
 * To be spread, beside it: in WebKit a press with the mouse marks text all the same, and then every second drag is lost.
 * Without its default the press gives no focus either.
 */
export const mouseDrags = {
  onMouseDown: (event: { preventDefault: () => void; currentTarget: unknown }) => {
    event.preventDefault();
    (event.currentTarget as HTMLElement).focus({ preventScroll: true });
  },
};
