import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';

import { UITextInput } from '@/components/fields/UITextInput';
import { useStore, useStoreDispatch } from '@/store';
import { buildServiceSearchQuery, SERVICE_HIT_FIELDS } from '@/store/buildServiceSearchQuery';
import { searchFirstPage } from '@/store/carSearch';
import { updateSearchTermReq } from '@/store/search';
import { searchServicesRequest, updateServiceSearchTermReq } from '@/store/servicesSearch';
import { Colors } from '@/theme';

import { logEvent, ScreenNames } from './analytics';

export interface SearchBoxProps extends ComponentProps<typeof UITextInput> {
  type?: 'cars' | 'services';
  /** The browse screen's tab; 1 is the auctions tab. */
  index?: number;
  /** The analytics name of the screen that shows the field. */
  screen?: string;
  leftSearchIconSize?: number;
}

/** Searches on every change of its text; the list below redraws from the store. */
export function SearchBox({ type, index, screen, leftSearchIconSize = 25, ...field }: SearchBoxProps) {
  const forServices = type === 'services';
  const carTerm = useStore((state) => state.search.searchTerm);
  const services = useStore((state) => state.servicesSearch);
  const user = useStore((state) => state.user.user);
  const dispatch = useStoreDispatch();

  const searchServices = (searchTerm: string) => {
    const { serviceTypes, location, city } = services.filters;
    const query = buildServiceSearchQuery({
      searchTerm,
      from: 0,
      size: 100,
      seller_id: user?.email ?? '',
      excludeSold: true,
      visible: true,
      excludeServices: [],
      serviceTypes,
      location,
      city,
      similar: true,
      source: SERVICE_HIT_FIELDS,
    });
    dispatch(searchServicesRequest(query));
    dispatch(updateServiceSearchTermReq(searchTerm));
  };

  const searchCars = (searchTerm: string) =>
    dispatch(updateSearchTermReq(searchTerm, () => searchFirstPage()));

  const change = (text: string) => {
    logEvent(forServices ? 'SEARCH_SERVICES' : 'SEARCH_CARS', screen, { search: text });
    if (forServices) searchServices(text);
    else searchCars(text);
    logEvent('search_box', ScreenNames.HOME_BUY_SCREEN, {
      searchTerm: text,
      from: 0,
      size: 10,
      seller_id: user?.userId ?? '',
      excludeSold: true,
      ...(!forServices && { bids: index === 1, visible: true }),
    });
  };

  return (
    <UITextInput
      icon={
        <Ionicons
          name="search"
          size={leftSearchIconSize}
          color={Colors.grey_light}
          style={{ marginLeft: 10 }}
        />
      }
      placeholderTextColor={Colors.grey_light}
      returnKeyType="search"
      {...field}
      value={forServices ? services.searchTerm : carTerm}
      onChangeText={change}
    />
  );
}
