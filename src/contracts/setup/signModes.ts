import { isSame } from '../../services/values/isSame';
import type { ElecContractConfig } from './records';

interface SignMode {
  /** What the back end calls it. */
  value: 1 | 2;
  text: string;
  explanation: string;
}

const realName: SignMode = {
  value: 2,
  text: '实名认证签署(推荐)',
  explanation:
    '1.该方式的电子合同，符合国家《民法典》对电子合同的要求，具有完整的法律效力。\n2.签署过程需要签署方实名信息认证，对接国家认证权威机构颁发的CA证书，作签署信息存案。\n3.该方式的合同签署需要消耗费用。',
};

const common: SignMode = {
  value: 1,
  text: '普通存档签署',
  explanation:
    '1.该方式仅作为合同内容的记录和存储，不具备完整的电子合同法律效力，TorvinHomvera仅做技术支持，如果出现合同纠纷，TorvinHomvera不承担任何法律风险。\n2.该方式的合同签署免费。',
};

/** The ways of signing a contract, as they are offered. */
export const signModes = [realName, common];

/** Until the settings are known, contracts count as signed for the archive only. */
export const signModeOf = (config: ElecContractConfig | null | undefined): SignMode =>
  !config || isSame(config.signType, common.value) ? common : realName;

export const isRealNameMode = (mode: SignMode) => mode === realName;
