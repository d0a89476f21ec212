import { Text } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { downloadAttachment } from '@/kits/documents/downloadAttachment';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { fileNameOf } from '@/utils/webAddress';

import { CardFrame, type CardProps } from './CardFrame';
import { styles } from './cards.styles';
import { isOwn, senderName } from './people';

/** A text, a picture, or both. */
export function MessageBox({ message, chat }: CardProps) {
  const { text, url = '' } = message;
  const download = useAction(
    async () => {
      await downloadAttachment(url);
      chat.log('download');
    },
    (error) => {
      console.warn('Download of an attachment:', error);
      errorToast('File download failed');
    },
  );
  return (
    <CardFrame message={message} chat={chat} sender={senderName(message, chat)}>
      <Text style={[styles.text, !url && styles.capitalized]}>{text || fileNameOf(url)}</Text>
      {url !== '' && !isOwn(message, chat) && (
        <UIButton
          text="Download"
          size="small"
          kind="success"
          loading={download.busy}
          onPress={() => download.run()}
        />
      )}
    </CardFrame>
  );
}
