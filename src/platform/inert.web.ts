export const inertWhile = (hidden: boolean) => (element: HTMLElement | null) => {
  element?.toggleAttribute('inert', hidden);
};

/** The rows of sideways lists. */
const rows = new Set<HTMLElement>();

export function inertOffView(row: HTMLElement | null) {
  if (!row) return;
  rows.add(row);
  return () => void rows.delete(row);
}

const isOnView = (row: HTMLElement) => {
  const { left, width } = row.getBoundingClientRect();
  return left + width / 2 > 0 && left + width / 2 < window.innerWidth;
};

// Only while the focus moves: a row that looks in at the edge can still be pressed.
document.addEventListener('keydown', ({ key }) => {
  if (key !== 'Tab') return;
  const offView = [...rows].filter((row) => !isOnView(row));
  for (const row of offView) row.inert = true;
  setTimeout(() => {
    for (const row of offView) row.inert = false;
  });
});
