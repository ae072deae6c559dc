import { Layer } from '../../look/layer/Layer';
import { AlertTipsView, type AlertTipsViewProps } from './AlertTipsView';

/** The white alert card in a modal layer of its own, shown while `param.visible` holds. `confirm` asks without one. */
export function AlertTipsModal({ param, close }: AlertTipsViewProps) {
  return (
    <Layer visible={param.visible ?? true}>
      <AlertTipsView param={param} close={close} />
    </Layer>
  );
}
