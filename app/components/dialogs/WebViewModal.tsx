import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebPage } from '../layout/WebPage';
import { SIZES } from '../SIZES';
import { Modal } from './Modal';
import { ModalTextHeader } from './ModalTextHeader';

interface WebViewModalProps {
  title: string;
  url: string;
  close: () => void;
  visible: boolean;
}

/** A modal with a web page, as high as the screen allows. */
export function WebViewModal({ title, url, close, visible }: WebViewModalProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Modal
      isVisible={visible}
      onRequestClose={close}
      modalStyle={{ marginTop: Math.max(top, SIZES.LG), marginBottom: Math.max(bottom, SIZES.LG) }}
      contentStyle={{ flex: 1 }}
    >
      <View style={{ height: '100%', overflow: 'hidden' }}>
        <ModalTextHeader onClose={close}>{title}</ModalTextHeader>
        <WebPage url={url} title={title} style={{ marginHorizontal: SIZES.MD, marginBottom: SIZES.MD }} />
      </View>
    </Modal>
  );
}
