import { settings } from '../../../config/settings';

/** What a company agrees to before it comes to the ministry's platform through this system. */
export const agreement = {
  introduction:
    '欢迎使用Homvera提供的商务部入驻服务。请您仔细阅读以下内容，点击“同意”即表示您代表所在企业接受本协议。',
  articles: [
    {
      title: '一、服务说明',
      clauses: [
        '企业可以自行入驻商务部家政信用信息平台，也可以授权Homvera代为注册入驻。',
        '企业同意本协议后，即授权Homvera使用企业的商务部账号和密码登录该平台，代为办理企业注册。',
        '企业同时授权Homvera通过该账号向平台上报企业录入的家政员信息。',
      ],
    },
    {
      title: '二、双方的权利和义务',
      clauses: [
        `Homvera依据企业填写的资料进行注册，企业应保证资料真实、准确，并遵守商务部平台的服务条款（${settings.ministry.termsPage}）。`,
        'Homvera记录企业的账号信息仅用于为企业提供上述服务，并对该信息采取保护措施，不向无关第三方提供。',
        'Homvera可以根据业务需要修改本协议，修改后的内容将在本页面公布。',
      ],
    },
  ],
};
