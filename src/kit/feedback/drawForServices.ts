import { settings } from '../../config/settings';
import { drawings, type Drawings } from '../../services/drawings';
import * as kitDialogs from '../dialogs/kitDialogs';
import * as screenDialogs from '../dialogs/screenDialogs';
import { showAlertTips } from '../dialogs/showAlertTips';
import { createIndicator } from './indicator';
import { showToast } from './toast';

const { image, objectStore } = settings.hosts;

Object.assign(drawings, {
  showToast,
  showAlertTips,
  screen: {
    ...createIndicator({ pictures: `${image}/queloresource/appimage` }),
    ...screenDialogs,
  },
  kit: {
    ...createIndicator({ pictures: `${objectStore}/velto/veltoimg/prod/kit`, longest: 5000 }),
    ...kitDialogs,
  },
} satisfies Drawings);
