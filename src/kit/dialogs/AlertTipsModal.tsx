import { Modal } from 'react-native';
import { AlertTipsView, type AlertTipsViewProps } from './AlertTipsView';

/** The white alert card in a modal layer of its own, shown while `param.visible` holds. */
export function AlertTipsModal({ param, close }: AlertTipsViewProps) {
  return (
    <Modal transparent statusBarTranslucent visible={param.visible ?? true}>
      <AlertTipsView param={param} close={close} />
    </Modal>
  );
}
