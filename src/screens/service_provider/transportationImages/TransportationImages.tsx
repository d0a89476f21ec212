import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { errorText } from '@/api/errors';
import { api } from '@/api/request';
import { UIButton } from '@/components/buttons/UIButton';
import type { PickedFile } from '@/platform/mediaPicker';
import type { ScreenProps } from '@/shell/routeParams';
import { useStillHere } from '@/utils/useStillHere';

import { PhotoTiles } from '../PhotoTiles';
import { StepPage } from '../serviceOrder/StepPage';
import { useOrderStep, type StepProps } from '../serviceOrder/useServiceOrder';

/** Before the provider takes the car along, its state is kept in pictures. */
export const TransportationImages = ({ route }: ScreenProps<'TransportationImages'>) => (
  <StepPage title="Add Car Images" params={route.params}>
    {(order) => <CarImages {...order} />}
  </StepPage>
);

function CarImages(order: StepProps) {
  const { goBack } = useNavigation();
  const isHere = useStillHere();
  const { run, busy, name, upload } = useOrderStep('carImages', order, () => isHere() && goBack());
  const [photos, setPhotos] = useState<PickedFile[]>([]);

  const onSave = () =>
    run({
      work: async () => {
        const carImages: string[] = [];
        for (const [index, photo] of photos.entries()) {
          carImages.push(await upload([`CarImage.${index + 1}-${photo.name}`], photo));
        }
        const { carId } = order.record.carOrder ?? {};
        await api.post('service/order/images', { carId, ...name, carImages });
      },
      done: 'Car Images Added',
      failed: (error) => errorText(error, 'Error'),
    });

  return (
    <>
      <PhotoTiles
        disabled={busy}
        tiles={[
          {
            title: 'Car Image',
            count: photos.length,
            onPicked: (photo) => setPhotos((now) => [...now, photo]),
          },
        ]}
      />
      <UIButton
        text="Save"
        type="secondary"
        size="large"
        loading={busy}
        disabled={photos.length === 0 || busy}
        onPress={onSave}
      />
    </>
  );
}
