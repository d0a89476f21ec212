import QRCode from 'react-native-qrcode-svg';

/** The text as a code that phones read. */
export const QrCode = ({ text, size }: { text: string; size: number }) => <QRCode value={text} size={size} />;
