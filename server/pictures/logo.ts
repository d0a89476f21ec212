/** The mark, a V whose right arm is a road, in a box of 64 × 64. */
export function mark(left: string, right = '#ed6e27'): string {
  return `<path d="M6 11H19L33.5 40.500L27 53.500Z" fill="${left}" stroke="${left}" stroke-width="4" stroke-linejoin="round"/>
  <path d="M45 11H60L39 54H26Z" fill="${right}" stroke="${right}" stroke-width="4" stroke-linejoin="round"/>
  <path d="M36 47L40 38.500M43.3 31.500L46.3 25.200M49 19.500L51.2 14.8" fill="none" stroke="#fff" stroke-width="3.2" stroke-linecap="round"/>`;
}

/** Mark and name side by side, 237 × 64. */
export function logo(ink: string): string {
  return `${mark(ink)}<text x="70" y="50.5" font-family="Poppins" font-weight="700" font-size="48" letter-spacing="-1.7" fill="${ink}">vantrel</text>`;
}
