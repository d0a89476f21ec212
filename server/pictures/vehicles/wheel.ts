/**
 * Builds the SVG markup of one wheel as a string. Each rim face is one spoke path repeated around
 * the centre, so five spokes stand 72 degrees apart. The faces are made once at load, and each
 * call picks one and scales it to the wheel's size.
 */
const spokes = (count: number, shape: string) =>
  Array.from(
    { length: count },
    (_, index) => `<path transform="rotate(${(360 / count) * index})" d="${shape}"/>`,
  ).join('');

/** Rim faces drawn for a radius of 20. */
const rims = [
  // five broad spokes
  spokes(5, 'M-2.6 -3L-4.4 -18.6Q0 -20.4 4.4 -18.6L2.6 -3Z'),
  // five split spokes
  spokes(5, 'M-1.6 -3L-6 -18L-3.2 -19L0 -7L3.2 -19L6 -18L1.6 -3Z'),
  // ten slim spokes
  spokes(10, 'M-1 -3L-1.7 -19.2H1.7L1 -3Z'),
  // seven blades
  spokes(7, 'M-2 -3L-5 -18.4Q-2 -20 1.2 -19.4L1.6 -3Z'),
];

interface Wheel {
  x: number;
  radius: number;
  /**
   * A whole number from 0; it wraps round the list of faces, so 5 gives 5 % 4 = 1, the split
   * spokes.
   */
  rim: number;
}

export function wheel({ x, radius, rim }: Wheel): string {
  // Radius 40 gives 1.46, so the face drawn at 20 becomes 29.2, 73% of the tyre.
  const scale = (radius * 0.73) / 20;
  // Moving up by the radius rests the tyre on y = 0. The surrounding SVG has to define the "rim"
  // paint.
  return `<g transform="translate(${x} ${-radius})">
    <circle r="${radius}" fill="#20222e"/>
    <circle r="${radius * 0.93}" fill="none" stroke="#3a3d4e" stroke-width="1"/>
    <g transform="scale(${scale})">
      <circle r="21.4" fill="#14151f"/>
      <circle r="20" fill="#3b3f52"/>
      <circle r="13" fill="#737a8e"/>
      <circle r="13" fill="none" stroke="#8f96a8" stroke-width="1"/>
      <path d="M8.6 -9.8A13 13 0 0 1 8.6 9.8L5.4 6.2A8.2 8.2 0 0 0 5.4 -6.2Z" fill="#ed6e27"/>
      <g fill="url(#rim)">${rims[rim % rims.length]}</g>
      <circle r="19.6" fill="none" stroke="url(#rim)" stroke-width="2"/>
      <circle r="4.4" fill="url(#rim)"/>
      <circle r="2" fill="#4a4f63"/>
    </g>
  </g>`;
}
