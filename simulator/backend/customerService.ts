/*
 * Answers the customer service request with fixed contact details, using neither the database nor
 * the request body.
 */
import { withoutLogin, type Handlers } from './handlers';
import { samplePicture } from './sample';

export const customerService: Handlers = {
  '/b/mine/customerService': withoutLogin(() => ({
    wechat: samplePicture('qrcode-customer-service.png'),
    wechatAcct: 'anxin_service',
    phone: '400-000-0000',
  })),
};
