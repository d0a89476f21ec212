import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import type { CarListing } from '@/api/records';
import { Image } from '@/components/media/Image';
import { S3_URL } from '@/config';

import { CertificationModal } from './CertificationModal';
import { useCertification } from './useCertification';

/** Of the picture, in every window. */
const SHAPE = 1110 / 267;

interface CertificationBannerProps {
  car: CarListing;
  /** What the car costs now, as its page tells it. */
  price?: number | string;
  onOpen?: () => void;
}

/** A certified car's banner, which opens the report. Without a report there is nothing. */
export function CertificationBanner({ car, price, onOpen }: CertificationBannerProps) {
  const { width } = useWindowDimensions();
  const { data: report, isLoading } = useCertification(car);
  const [isOpen, setIsOpen] = useState(false);
  const size = { width: width * 0.95, aspectRatio: SHAPE };
  // Its room is kept free meanwhile, or what stands below would jump.
  if (isLoading) return <View style={size} />;
  if (!report) return null;

  const open = () => {
    setIsOpen(true);
    onOpen?.();
  };
  return (
    <>
      <Pressable role="button" aria-label="Certification report" style={styles.banner} onPress={open}>
        <Image
          source={`${S3_URL}assets/logos/certified_banner_v3.png`}
          style={[size, styles.picture]}
          contentFit="fill"
        />
      </Pressable>
      <CertificationModal
        carCertificationData={report}
        carData={{ ...car.attributes, price }}
        showCertificationModal={isOpen}
        setShowCertificationModal={setIsOpen}
      />
    </>
  );
}

const styles = StyleSheet.create({ banner: { alignSelf: 'center' }, picture: { borderRadius: 25 } });
