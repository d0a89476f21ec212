import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, type FlatList, type NativeScrollEvent } from 'react-native';

import type { CarSearchHit } from '@/api/records';
import { NextPage } from '@/components/lists/NextPage';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RowList } from '@/components/lists/RowList';
import { UIModal } from '@/components/overlays/UIModal';
import { END_SPACE_WITH_BUTTON } from '@/components/page/floating';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { later } from '@/components/states/later';
import { Loaded } from '@/components/states/Loaded';
import { Notice } from '@/components/states/Notice';
import { CarCard, type CarCardProps } from '@/kits/cars/cards/CarCard';
import { FilterLabel } from '@/shell/FilterLabel';

import type { CarSearch } from './useCarSearch';

const LoanComponent = later(() => import('./LoanComponent').then((m) => m.LoanComponent), null);

interface CarListProps {
  cars: CarSearch;
  /** What all cards have in common. */
  card?: Omit<CarCardProps, 'item' | 'carID' | 'setModalVisible'>;
  /** Draws another card. */
  drawCar?: (car: CarSearchHit) => ReactElement;
  empty: string;
  header?: ReactElement;
  /** Stands between a card and the next one. */
  after?: (index: number) => ReactNode;
  /** Room at the end for what floats there, when that's more than one button. */
  endSpace?: number;
}

const isNearEnd = ({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) =>
  contentOffset.y + 1.5 * layoutMeasurement.height >= contentSize.height;

/** Another question's cars are read from the first one on. A list beneath another screen can't be scrolled yet. */
function useStartOf(question: string) {
  const list = useRef<FlatList<CarSearchHit>>(null);
  const isFocused = useIsFocused();
  const shown = useRef(question);
  useEffect(() => {
    if (!isFocused || shown.current === question) return;
    shown.current = question;
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [isFocused, question]);
  return list;
}

/** Draws only the cards near the visible part, however many are loaded. */
export function CarList(props: CarListProps) {
  const { cars, card, drawCar, empty, header, after, endSpace = END_SPACE_WITH_BUTTON } = props;
  const [emiOpen, setEmiOpen] = useState<boolean>();
  const viewHeight = useRef(0);
  const list = useStartOf(cars.question);
  const hasRows = Boolean(cars.data?.length);
  // A failed page waits for its button.
  const loadMore = () => void (cars.moreFailed || cars.loadMore());
  return (
    <>
      <RowList
        ref={list}
        testID="cars"
        data={cars.data}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item, index }) => (
          <>
            {drawCar?.(item) ?? (
              <CarCard item={item} carID={item._id} setModalVisible={setEmiOpen} {...card} />
            )}
            {after?.(index)}
          </>
        )}
        initialNumToRender={5}
        windowSize={5}
        // Not `onEndReached`: it also fires for a new list whose rows aren't measured yet.
        onScroll={({ nativeEvent }) => {
          if (isNearEnd(nativeEvent)) loadMore();
        }}
        onLayout={({ nativeEvent }) => void (viewHeight.current = nativeEvent.layout.height)}
        // A list that doesn't fill a tall screen can't be scrolled. One beneath another screen has no height at all, and
        // one without rows is as high as the view, which may be told only after the first rows have come.
        onContentSizeChange={(_, height) => {
          const isStretched = height === viewHeight.current;
          if (hasRows && height > 0 && !isStretched && height - endSpace < viewHeight.current) loadMore();
        }}
        refreshControl={<PullToRefresh refreshing={cars.refreshing} onRefresh={cars.refresh} />}
        ListHeaderComponent={header}
        ListEmptyComponent={
          <Loaded query={cars}>
            {() => (
              <>
                <Notice empty text={empty} />
                <FilterLabel wraps />
              </>
            )}
          </Loaded>
        }
        ListFooterComponent={hasRows ? <NextPage list={cars} /> : undefined}
        contentContainerStyle={[!hasRows && styles.fill, { paddingBottom: endSpace }]}
        showsVerticalScrollIndicator={false}
      />
      {emiOpen !== undefined && (
        <ErrorBoundary
          instead={(notice) => (
            <UIModal aria-label="Calculate EMI" visible={emiOpen} onRequestClose={() => setEmiOpen(false)}>
              {notice}
            </UIModal>
          )}
        >
          <LoanComponent modalVisible={emiOpen} setModalVisible={setEmiOpen} />
        </ErrorBoundary>
      )}
    </>
  );
}

const styles = StyleSheet.create({ fill: { flexGrow: 1 } });
