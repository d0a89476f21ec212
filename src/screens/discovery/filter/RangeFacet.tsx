import { useState } from 'react';

import { UIMultiSlider } from '@/components/fields/UIMultiSlider';
import { FiltersDropdown } from '@/components/page/FiltersDropdown';
import { useStore } from '@/store';
import { changeFilter } from '@/store/askForCars';
import { filter_constants, type Pair } from '@/store/carFilter';
import { formatCurrency } from '@/utils/format';

import { PricePresets } from './PricePresets';

const facets = {
  price: {
    title: 'Price',
    labels: 'priceLabels',
    step: filter_constants.price.step,
    text: ([low, high]: Pair) => `${formatCurrency(low)} and ${formatCurrency(high)}`,
    slider: { showDollar: true, dragStep: 25_000 },
  },
  year: {
    title: 'Year',
    labels: 'yearLabels',
    step: filter_constants.year.step,
    text: ([low, high]: Pair) => `${low} and ${high}`,
    slider: {},
  },
  odometer: {
    title: 'Kms Driven',
    labels: 'odometerLabels',
    step: filter_constants.miles.step,
    text: ([low, high]: Pair) => `${low}km and ${high}km`,
    slider: { showMi: true },
  },
} as const;

interface RangeFacetProps {
  field: keyof typeof facets;
  expanded?: boolean;
}

/** Narrows the cars to a range of the market's whole one. */
export function RangeFacet({ field, expanded }: RangeFacetProps) {
  const { title, labels, step, text, slider } = facets[field];
  const range = useStore((state) => state.search.filters[field]);
  const full = useStore((state) => state.search.filters[labels]);
  /** Only a range that was set here has a chip: a preset shows by itself. */
  const [hasSlid, setHasSlid] = useState(false);

  const isNarrowed = range[0] !== full[0] || range[1] !== full[1];
  const widen = () => {
    changeFilter({ [field]: full });
    setHasSlid(false);
  };
  const slide = (chosen: Pair) => {
    changeFilter({ [field]: chosen });
    setHasSlid(true);
  };
  return (
    <FiltersDropdown
      dropDownTitle={title}
      expandedFilter={expanded}
      chips={isNarrowed && hasSlid ? [{ text: text(range), onPress: widen }] : []}
    >
      {field === 'price' && <PricePresets price={range} full={full} />}
      <UIMultiSlider
        {...slider}
        value={range}
        minimumValue={full[0]}
        maximumValue={full[1]}
        step={step}
        onSlidingComplete={slide}
      />
    </FiltersDropdown>
  );
}
