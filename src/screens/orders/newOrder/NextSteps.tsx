/*
 * Shows the handover as a row of tiles with the current step's panel below. useHandover says which
 * step the order stands on, and the table here turns that into a tile and a panel. Every panel
 * gets the same merged props, from the handover, the odometer hook and the page, and picks what it
 * needs.
 */
import { useEffect, useEffectEvent, useRef, type ComponentType } from 'react';
import { Text } from 'react-native';

import { Section } from '@/components/page/Section';
import { StepTiles, type Step as Tile } from '@/components/page/StepTiles';

import { BillofSale } from '../handover/BillofSale';
import { Pickup } from '../handover/Pickup';
import type { Step } from '../handover/stage';
import {
  useHandover,
  type HandoverPage,
  type HandoverPanelProps,
  type LoadedOrder,
} from '../handover/useHandover';
import { BankVerification } from '../identity/BankVerification';
import { IdentityVerification } from '../identity/IdentityVerification';
import { OdometerVerfication } from '../identity/OdometerVerfication';
import { useOdometer } from '../identity/useOdometer';
import { styles } from './NewOrder.styles';

/**
 * A tile together with its panel; the panel's type is wide enough for the props of both hooks.
 */
interface StepRow extends Tile {
  Panel: ComponentType<HandoverPanelProps & ReturnType<typeof useOdometer>>;
}

/**
 * The order of the keys is the order of the steps, for the tiles and for the index below. Record
 * makes the compiler demand a row for every Step.
 */
const steps: Record<Step, StepRow> = {
  identity: { title: 'Verification', icon: 'shield', Panel: IdentityVerification },
  bank: { title: 'Bank', icon: 'business', Panel: BankVerification },
  odometer: { title: 'Odometer', icon: 'speedometer', Panel: OdometerVerfication },
  billOfSale: { title: 'Bill of Sale', icon: 'pencil', Panel: BillofSale },
  pickup: { title: 'Pick UP', icon: 'key', Panel: Pickup },
};

interface NextStepsProps extends LoadedOrder {
  page: HandoverPage;
  /** Brings the step into view, which may be shorter than the one before. */
  seeStep: () => void;
}

/** The steps of the handover, and what the one that the order stands on asks of this side. */
export function NextSteps({ page, seeStep, ...loaded }: NextStepsProps) {
  const handover = useHandover(loaded);
  // Here, so that whoever goes back to the account keeps the reading.
  const odometer = useOdometer(handover);
  // At "odometer" this is 2, so the tiles 0 and 1 count as done.
  const current = Object.keys(steps).indexOf(handover.step);
  const { Panel } = steps[handover.step];

  // Starts with the step of the first render, so opening the screen doesn't scroll.
  const shown = useRef(handover.step);
  // The caller passes a new function on each render. Wrapped like this, the latest one is called
  // without being a dependency that would run the effect again.
  const see = useEffectEvent(seeStep);
  // Scrolls only when the step really differs from the last one shown, then remembers the new one
  // for the next comparison.
  useEffect(() => {
    if (shown.current !== handover.step) see();
    shown.current = handover.step;
  }, [handover.step]);

  return (
    <Section title="Next Steps" style={styles.card}>
      <Text style={styles.text}>Before handing over the keys, the following steps must be completed:</Text>
      <StepTiles
        steps={Object.values(steps).map((step, index) => ({ ...step, done: index < current }))}
        current={current}
      />
      <Panel {...handover} {...odometer} {...page} />
    </Section>
  );
}
