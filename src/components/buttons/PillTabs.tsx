import { ChoiceButtons, type ChoiceButtonsProps } from './ChoiceButtons';

interface PillTabsProps<Value> extends Omit<ChoiceButtonsProps<Value>, 'look'> {
  /** The chosen tab is a white chip on a light strip; otherwise it is filled dark. */
  light?: boolean;
}

export const PillTabs = <Value extends string | number>({ light, ...props }: PillTabsProps<Value>) => (
  <ChoiceButtons {...props} look={light ? 'chips' : 'tabs'} />
);
