export const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

interface Titled {
  year?: string | number;
  make?: string;
  model?: string;
}

/** Year, make and model, as far as they are known. */
export const carTitle = ({ year, make, model }: Titled = {}) => [year, make, model].filter(Boolean).join(' ');

/** The same with the car's variant. */
export const fullCarTitle = ({ trim, ...car }: Titled & { trim?: string } = {}) =>
  [carTitle(car), trim].filter(Boolean).join(' ');

/** The same without it, but a long title is cut to `length`. */
export function generateShortDescription({ _source }: { _source: Titled }, length: number) {
  const title = carTitle(_source);
  return title.length > 20 ? `${title.slice(0, length)}...` : title;
}

const LAKH = 100_000;
const CRORE = 100 * LAKH;

/** Rupees as Indians read them: "₹45,999", "₹1.50 Lakh", "₹2.00 Crore". */
export function formatCurrency(
  amount: number | string | null | undefined,
  showSymbol = true,
  symbol = '₹',
  decimals = true,
) {
  const rupees = Number(amount);
  const inUnit = (unit: number) => (rupees / unit).toFixed(decimals ? 2 : 0);
  const figure =
    rupees >= CRORE
      ? `${inUnit(CRORE)} Crore`
      : rupees >= LAKH
        ? `${inUnit(LAKH)} Lakh`
        : groupThousands(parseFloat(String(amount)).toFixed(0));
  return showSymbol ? symbol + figure : figure;
}

export const groupThousands = (digits: string) => digits.replace(/\B(?=(\d{3})+$)/g, ',');

/** To the last paisa, in threes all the way: "₹1,234,567.00". Lists of bids write their amounts so. */
export function formatRupees(amount: number | string) {
  const [rupees = '', paise] = Number(amount).toFixed(2).split('.');
  return `₹${groupThousands(rupees)}.${paise}`;
}
