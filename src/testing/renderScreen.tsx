import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';

import { queryClient } from '@/api/queryClient';
import { ToastHost } from '@/components/overlays/ToastHost';
import { navigationRef } from '@/shell/navigation';
import { store } from '@/store';

const Stack = createNativeStackNavigator();

const Empty = () => null;

/**
 * Shows a screen as the app does: with the store, the server's data, a navigator and the toasts around it. `beneath`
 * names a screen to go back to.
 */
export const renderScreen = (screen: ComponentType<any>, params: object = {}, beneath?: string) =>
  render(
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <NavigationContainer
          ref={navigationRef}
          initialState={beneath ? { routes: [{ name: beneath }, { name: 'Tested', params }] } : undefined}
        >
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            {beneath && <Stack.Screen name={beneath} component={Empty} />}
            <Stack.Screen name="Tested" component={screen} initialParams={params} />
          </Stack.Navigator>
        </NavigationContainer>
        <ToastHost />
      </QueryClientProvider>
    </Provider>,
  );
