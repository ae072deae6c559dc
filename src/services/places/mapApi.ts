import { settings } from '../../config/settings';
import { Failure } from '../failure';
import { defaultConfig } from '../request/defaultConfig';
import { request } from '../request/request';

type Extensions = 'base' | 'all';

/** Asks the provider's web service and gives one field of its answer; a refusal rejects with its text. */
async function ask<T>(
  path: string,
  field: string,
  showLoading: boolean,
  query: object,
): Promise<T> {
  const answer = await request.requestTask<Record<string, unknown>>(
    settings.hosts.map + path,
    'GET',
    { key: defaultConfig.mapApiKey, ...query },
    showLoading,
    false,
    { isMap: true },
  );
  if (answer.status !== '1') throw new Failure(String(answer.info));
  return answer[field] as T;
}

/**
 * The map provider's web service. A location is the text "longitude,latitude".
 * What a caller leaves out is not sent, so that the provider's defaults apply.
 */
export const mapApi = {
  /** Several addresses are joined by "|". */
  geocoding: <T = unknown[]>(address: string, showLoading = false, city?: string, batch = false) =>
    ask<T>('/v3/geocode/geo', 'geocodes', showLoading, { address, city, batch }),

  reGeocoding: <T = unknown>(
    location: string,
    showLoading = false,
    extensions: Extensions = 'base',
    poitype?: string,
    radius: string | number = '1000',
    batch = false,
    roadlevel?: string | number,
    homeorcorp?: string | number,
  ) =>
    ask<T>('/v3/geocode/regeo', 'regeocode', showLoading, {
      location,
      poitype,
      radius,
      extensions,
      batch,
      roadlevel,
      homeorcorp,
    }),

  keyPoi: <T = unknown[]>(
    keywords: string,
    showLoading = false,
    types?: string,
    city?: string,
    citylimit = false,
    children?: string | number,
    offset = 20,
    page = 1,
    extensions: Extensions = 'base',
  ) =>
    ask<T>('/v3/place/text', 'pois', showLoading, {
      keywords,
      types,
      city,
      citylimit,
      children,
      offset,
      page,
      extensions,
    }),

  aroundPoi: <T = unknown[]>(
    location: string | undefined,
    showLoading = false,
    keywords?: string,
    types?: string,
    city?: string,
    radius = 50000,
    offset = 20,
    page = 1,
    sortrule = 'distance',
    extensions: Extensions = 'base',
  ) =>
    ask<T>('/v3/place/around', 'pois', showLoading, {
      keywords,
      location,
      radius,
      types,
      city,
      offset,
      page,
      sortrule,
      extensions,
    }),

  inputTips: <T = unknown[]>(
    keywords: string,
    showLoading = false,
    type?: string,
    location?: string,
    city?: string,
    citylimit = false,
  ) =>
    ask<T>('/v3/assistant/inputtips', 'tips', showLoading, {
      keywords,
      type,
      location,
      city,
      citylimit,
    }),
};
