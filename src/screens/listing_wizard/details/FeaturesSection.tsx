import { Text } from 'react-native';

import type { Equipment } from '@/api/records';
import { UICheckbox } from '@/components/fields/UICheckbox';
import { Collapsible } from '@/components/page/Collapsible';
import { Section } from '@/components/page/Section';
import { equipmentGroups } from '@/kits/cars/details/equipmentGroups';

import { styles } from './DetailsTab.styles';

interface FeaturesSectionProps {
  equipments: Equipment[];
  onChange: (equipments: Equipment[]) => void;
}

/** What the model has by the book, for the seller to say what this vehicle has. */
export function FeaturesSection({ equipments, onChange }: FeaturesSectionProps) {
  const standard = equipments.filter(({ availability }) => availability === 'Standard');
  const groups = equipmentGroups(standard.filter(({ type }) => type === 'boolean'));
  const flip = ({ group, name }: Equipment) =>
    onChange(
      equipments.map((item) =>
        item.group === group && item.name === name ? { ...item, selected: !item.selected } : item,
      ),
    );
  return (
    <Section title="Features">
      <Text style={styles.hint}>
        The following features are listed from the manufacturer based on the Number Plate that you entered:
      </Text>
      {standard.length === 0 && <Text style={styles.hint}>No features found</Text>}
      {groups.map(({ name, items }) => (
        <Collapsible key={name} title={name}>
          {items.map((item) => (
            <UICheckbox
              key={item.name}
              title={item.name}
              checked={Boolean(item.selected)}
              containerStyle={styles.feature}
              onPress={() => flip(item)}
            />
          ))}
        </Collapsible>
      ))}
    </Section>
  );
}
