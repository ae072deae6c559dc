import { settings } from '../../config/settings';

const { static: staticPictures, objectStore } = settings.hosts;

export const emptyPictures = {
  noData: `${staticPictures}/quelocloud/img/empty-icon.png`,
  error: `${objectStore}/velto/veltoimg/prod/kit/empty_error.png`,
  contracts: `${objectStore}/queloresource/appimage/contract_empty_icon.png`,
  noDataView: `${objectStore}/queloresource/appimage/empty_nodata.png`,
};
