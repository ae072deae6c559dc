export { PlaceholderScreen as UploadContractTemplate } from '../../kit/PlaceholderScreen';
