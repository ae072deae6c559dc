import type { SharePlatform } from '../../services/enums';
import type { SentText } from '../../services/request/sent';

export const TRouterNameEnum_Map = {
  CitySelect: 'CitySelect',
  MapSelect: 'MapSelect',
  MapViewPage: 'MapViewPage',
} as const;

/** A place of the map provider's search, or one built from a tap on the map. */
export interface MapPlace {
  id: string;
  name: string;
  /** "longitude,latitude" */
  location: string;
  pname: string;
  cityname: string;
  adname: string;
  /** The provider answers an empty list where it knows no address. */
  address: string | unknown[];
}

export interface MapPoint {
  /** A point without both is not shown. */
  latitude?: SentText;
  longitude?: SentText;
  title?: string | null;
  infoWindowTitle?: string | null;
  infoWindowSnippet?: string | null;
}

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    CitySelect: { onCitySelect?: (cityName: string) => void } | undefined;
    MapViewPage: {
      title?: string;
      /** Texts are read by position: city, address, title, snippet. */
      points: MapPoint[] | string[] | null | undefined;
      buttonText?: string;
      /** The bottom button opens the WeChat share sheet. */
      needPageShareMode?: boolean;
      onButtonClick?: (platform?: SharePlatform) => void;
    };
    MapSelect:
      | {
          center?: string | { longitude: number | string; latitude: number | string };
          onAddressSelect?: (place: MapPlace) => void;
        }
      | undefined;
  }
}
