/**
 * For what a finger or a mouse drags: keeps a browser from scrolling the page, which would end the drag, and from
 * marking text on the way.
 */
export const ownDrags = { touchAction: 'none', userSelect: 'none' } as const;
