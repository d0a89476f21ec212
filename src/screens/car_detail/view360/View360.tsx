import { useNavigation } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { UIButton } from '@/components/buttons/UIButton';
import { useFootBar } from '@/components/page/floating';
import { WebPage } from '@/components/page/WebPage';
import { WEB_APP_URL } from '@/config';
import { logEvent, useRegisterScreen } from '@/shell/analytics';
import type { ScreenProps } from '@/shell/routeParams';
import { Colors } from '@/theme';

const views = ['EXTERIOR', 'OPEN', 'INTERIOR'];

/** The site's page that shows a vehicle from all sides. The buttons tell analytics what people want to see. */
export function View360({ route }: ScreenProps<'View360'>) {
  const { vin, screenName } = route.params;
  const navigation = useNavigation();
  const [selected, setSelected] = useState('EXTERIOR');
  const { top } = useSafeAreaInsets();
  const { style, onLayout } = useFootBar(10);
  useRegisterScreen(screenName);

  const select = (viewType: string) => {
    setSelected(viewType);
    logEvent('change_360_view', screenName, { viewType });
  };
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <StatusBar hidden />
      <WebPage
        url={`${WEB_APP_URL}image360/${encodeURIComponent(vin)}`}
        title="360-degree view"
        softwareDrawn
        closeSide="right"
        onClose={navigation.goBack}
      />
      <View style={[styles.buttons, style]} onLayout={onLayout}>
        {views.map((view) => {
          const isSelected = view === selected;
          return (
            <UIButton
              key={view}
              text={view}
              size="small"
              accessibilityState={{ selected: isSelected }}
              containerStyle={[styles.button, isSelected && styles.selected]}
              textStyle={!isSelected && styles.text}
              onPress={() => select(view)}
            />
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  buttons: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 5,
    pointerEvents: 'box-none',
  },
  button: { width: 100, height: 40, backgroundColor: Colors.white },
  selected: { backgroundColor: Colors.gradient_primary },
  text: { color: Colors.black },
});
