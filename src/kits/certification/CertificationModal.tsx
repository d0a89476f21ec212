import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { CarCertification, CarTitle } from '@/api/records';
import { CloseMark } from '@/components/buttons/CloseMark';
import { Overlay } from '@/components/overlays/Overlay';
import { formatCurrency, fullCarTitle } from '@/utils/format';

import { styles } from './CertificationModal.styles';
import { Checklist } from './Checklist';
import { Findings } from './Findings';
import { PictureZoom } from './PictureZoom';
import { ReportTabs } from './ReportTabs';

interface CertificationModalProps {
  carCertificationData: CarCertification;
  carData: CarTitle & { price?: number | string };
  showCertificationModal: boolean;
  setShowCertificationModal: (shown: boolean) => void;
}

/** The certifier's report over the whole screen. */
export function CertificationModal(props: CertificationModalProps) {
  const { carCertificationData: report, carData, showCertificationModal, setShowCertificationModal } = props;
  const { price } = carData;
  const { top, bottom } = useSafeAreaInsets();
  const { imperfections = [], repairs = [], certifications = [] } = report;

  // Another report starts at its first tab again.
  const [chosen, setChosen] = useState({ report, tab: 'imperfections' });
  const tab = chosen.report === report ? chosen.tab : 'imperfections';
  const category = certifications.find((entry) => entry.category.toLowerCase() === tab);
  const [zoomed, setZoomed] = useState<string>();

  const close = () => setShowCertificationModal(false);
  return (
    <Overlay
      aria-label="Car Certification"
      animationType="slide"
      visible={showCertificationModal}
      onRequestClose={close}
    >
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
        <View style={styles.header}>
          <Text role="heading" style={styles.title}>
            Car Certification
          </Text>
          <CloseMark size={26} style={styles.close} onPress={close} />
        </View>
        <ScrollView contentContainerStyle={styles.body}>
          <Text style={styles.car}>{fullCarTitle(carData)}</Text>
          <Text style={styles.price}>{price ? formatCurrency(price) : 'N/A'}</Text>
          <ReportTabs report={report} selected={tab} onSelect={(next) => setChosen({ report, tab: next })} />
          {tab === 'imperfections' && (
            <Findings findings={imperfections} none="No Imperfections" onZoom={setZoomed} />
          )}
          {tab === 'repairs' && <Findings findings={repairs} none="No Repairs" onZoom={setZoomed} />}
          {category && <Checklist category={category} onZoom={setZoomed} />}
        </ScrollView>
      </View>
      {zoomed && <PictureZoom image={zoomed} onClose={() => setZoomed(undefined)} />}
    </Overlay>
  );
}
