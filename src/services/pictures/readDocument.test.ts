import { startPhone } from '../../../simulator/phone/testPhone';
import { phone } from '../../../simulator/phone/phone';
import { readIdCard } from './readDocument';

test.each([
  ['https://files.example/card.jpg', 'https://files.example/card.jpg'],
  ['/phone/card.jpg', null],
  [5, null],
  [undefined, null],
])(
  'a card that is read comes with the address of its picture, or with none: %s',
  async (sent, given) => {
    const backend = startPhone('android');
    phone.answers['util.photo'] = { filePath: '/phone/card.jpg' };
    backend.answers['/core/idcard/getIdCardFullInfo'] = () => ({ name: '周玉梅', imgUrl: sent });
    expect(await readIdCard(true)).toEqual({ name: '周玉梅', imgUrl: given });
  },
);
