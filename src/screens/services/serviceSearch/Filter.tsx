import { ScrollView, StyleSheet, View } from 'react-native';

import { ButtonPair } from '@/components/buttons/ButtonPair';
import { UIButton } from '@/components/buttons/UIButton';
import { store } from '@/store';
import { searchServices, type ServiceQuestion } from '@/store/askForServices';
import { clearServiceFilters } from '@/store/servicesSearch';
import { Colors } from '@/theme';

import { ServiceTypes } from './ServiceTypes';

interface FilterProps {
  question: ServiceQuestion;
  close: () => void;
}

/** What the sheet holds that narrows the list. The choice counts once it is asked for. */
export function Filter({ question, close }: FilterProps) {
  const clear = () => {
    store.dispatch(clearServiceFilters());
    close();
  };
  const show = () => {
    searchServices(question);
    close();
  };
  return (
    <View style={styles.filter}>
      <ScrollView contentContainerStyle={styles.contents}>
        <ServiceTypes />
      </ScrollView>
      <ButtonPair style={styles.bar}>
        <UIButton text="Clear Filters" type="outline" size="large" onPress={clear} />
        <UIButton text="Show Services" size="large" onPress={show} />
      </ButtonPair>
    </View>
  );
}

const styles = StyleSheet.create({
  filter: { flex: 1 },
  contents: { padding: 16 },
  bar: { padding: 16, borderTopWidth: 1, borderTopColor: Colors.borderColor },
});
