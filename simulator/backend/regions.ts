import regions from './data/regions.json';
import { withoutEnvelope, withoutLogin, type Handlers } from './handlers';

/** Provinces, cities and districts, as the address choosers parse them. */
const tree = regions.map(({ name, id, children }) => ({
  name,
  id,
  children: children.map((city) => ({ name: city.name, id: city.id, children: city.children })),
}));

const cities = regions.map(({ name, id, children }) => ({
  id,
  name,
  children: children.map((city) => ({
    id: city.id,
    name: city.name,
    pinyin: city.pinyin,
    pinyinPrefix: city.pinyinPrefix,
  })),
}));

export const region: Handlers = {
  '/core/region/region.js': withoutEnvelope(withoutLogin(() => tree)),
  'resource:/js/queryContry': withoutLogin(() => ({ dataList: cities })),
};
