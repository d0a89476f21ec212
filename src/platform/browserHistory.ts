import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';

/** Phones ask the navigator itself when Back is pressed; a browser has a history that must fit it. */
export const followNavigator = (_navigator: NavigationContainerRef<ParamListBase>) => {};
