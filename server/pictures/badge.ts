import { blend } from './paint';

/** The makes of the home page stand side by side, so each has a tone of its own; the others share these. */
const tones: Record<string, string> = {
  maruti: '#2468b4',
  hyundai: '#13154c',
  tata: '#23848c',
  kia: '#c92f3c',
  bmw: '#4b5675',
  toyota: '#b5364f',
  audi: '#2f3242',
  honda: '#ed6e27',
  ford: '#3d4fb0',
  skoda: '#2f8a5b',
  volkswagen: '#6a4fb3',
  nissan: '#a86a2c',
};

/** A round emblem for a maker: its initials on a colour of its own. */
export function makeBadge(make: string): string {
  const name = make.toLowerCase();
  // A name without vowels is an abbreviation and stands whole.
  const initials = /[aeiou]/.test(name) ? name.charAt(0).toUpperCase() + name.charAt(1) : name.toUpperCase();
  const letters = [...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0);
  const tone = tones[name] ?? Object.values(tones)[letters % 12] ?? '#13154c';
  return `<svg xmlns="http://www.w3.org/2000/svg" width="300" height="300" viewBox="0 0 100 100">
  <circle cx="50" cy="50" r="49" fill="${tone}"/>
  <path d="M15.4 84.6A49 49 0 0 0 84.6 15.4Z" fill="${blend(tone, '#0b0c2c', 0.22)}"/>
  <circle cx="50" cy="50" r="42" fill="none" stroke="#fff" stroke-width="2.5" opacity=".85"/>
  <path d="M38 22H62M38 78H62" stroke="#fff" stroke-width="3" stroke-linecap="round" opacity=".85"/>
  <text x="50" y="${initials.length > 2 ? 59.5 : 62}" text-anchor="middle" font-family="Poppins" font-weight="700" font-size="${initials.length > 2 ? 27 : 35}" letter-spacing="-.8" fill="#fff">${initials}</text>
</svg>`;
}
