import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import type { CarCertification } from '@/api/records';
import { Colors, Texts } from '@/theme';

interface ReportTab {
  key: string;
  label: string;
  /** In stars, where the certifier gave any. */
  rating?: number;
}

/** A report without categories shows its imperfections only, and needs no tabs. */
function tabsOf({ certifications = [] }: CarCertification): ReportTab[] {
  if (certifications.length === 0) return [];
  return [
    { key: 'imperfections', label: 'Imperfections' },
    { key: 'repairs', label: 'Repairs/Paints' },
    ...certifications.map(({ category, rating }) => ({
      key: category.toLowerCase(),
      label: category,
      rating,
    })),
  ];
}

interface ReportTabsProps {
  report: CarCertification;
  selected: string;
  onSelect: (key: string) => void;
}

export function ReportTabs({ report, selected, onSelect }: ReportTabsProps) {
  const { width } = useWindowDimensions();
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
      <View role="tablist" style={styles.tabs}>
        {tabsOf(report).map(({ key, label, rating }) => {
          const isSelected = key === selected;
          const starColor = isSelected ? Colors.yellow : Colors.gray;
          return (
            <Pressable
              key={key}
              role="tab"
              aria-selected={isSelected}
              style={[styles.tab, { width: width * 0.4 }, isSelected && styles.selected]}
              onPress={() => onSelect(key)}
            >
              <Text style={[styles.label, isSelected && styles.selectedLabel]}>{label}</Text>
              {rating ? (
                <View style={styles.rating}>
                  <Text style={[styles.label, { color: starColor }]}>(</Text>
                  <Ionicons name="star" size={13} color={starColor} />
                  <Text style={[styles.label, { color: starColor }]}>{rating} )</Text>
                </View>
              ) : null}
            </Pressable>
          );
        })}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, alignSelf: 'stretch' },
  tabs: { flexDirection: 'row', gap: 10, paddingHorizontal: 16 },
  tab: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 52,
    padding: 6,
    borderRadius: 10,
    backgroundColor: Colors.lightBackground,
  },
  selected: { backgroundColor: Colors.labelColor },
  label: { ...Texts.label, textAlign: 'center', color: Colors.gray },
  selectedLabel: { color: Colors.white },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 3 },
});
