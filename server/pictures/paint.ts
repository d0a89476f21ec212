/** A car's paint: its own tone, the tone where the sky falls on it and the one in its shade. */
export interface Paint {
  base: string;
  light: string;
  dark: string;
}

const channels = (hex: string) => [1, 3, 5].map((start) => parseInt(hex.slice(start, start + 2), 16));

/** A colour between two others; share 0 gives the first. */
export function blend(from: string, to: string, share: number): string {
  const target = channels(to);
  const mixed = channels(from).map((value, index) =>
    Math.round(value + ((target[index] ?? 0) - value) * share),
  );
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

/** Body colours by the names that listings carry; toned down from the pure swatches, as paint is. */
const tones: Record<string, string> = {
  Black: '#2b2d3a',
  Blue: '#2a78c9',
  Brown: '#8a5631',
  Gold: '#d2ab57',
  Gray: '#8c95a3',
  Green: '#2f8f63',
  Orange: '#ed6e27',
  Pink: '#e8739f',
  Purple: '#7a55b8',
  Red: '#d5303a',
  Silver: '#c3ccd6',
  Teal: '#2a9096',
  White: '#eef1f6',
  Yellow: '#f5bf2b',
  Unknown: '#5b62a8',
};

export function paint(colour: string): Paint {
  const base = tones[colour] ?? '#5b62a8';
  return { base, light: blend(base, '#ffffff', 0.45), dark: blend(base, '#13154c', 0.34) };
}
