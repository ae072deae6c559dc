import { settings } from '../../config/settings';
import { drawings, type Drawings } from '../../services/feedback/drawings';
import { createDialogs } from '../dialogs/createDialogs';
import { InputTipsView } from '../dialogs/InputTipsView';
import { KitInputTips } from '../dialogs/KitInputTips';
import { showAlertTips } from '../dialogs/showAlertTips';
import { createIndicator } from './indicator';
import { showToast } from './toast';

const { image, objectStore } = settings.hosts;

// Each through a function, so that a start evaluates none of what is shown later.
Object.assign(drawings, {
  showToast: (...toast) => showToast(...toast),
  showAlertTips: (config) => showAlertTips(config),
  screen: {
    ...createIndicator({ pictures: `${image}/queloresource/appimage` }),
    ...createDialogs(() => InputTipsView),
  },
  kit: {
    ...createIndicator({ pictures: `${objectStore}/velto/veltoimg/prod/kit`, longest: 5000 }),
    ...createDialogs(() => KitInputTips),
  },
} satisfies Drawings);
