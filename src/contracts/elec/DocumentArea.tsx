import { PdfFileView } from '../../shared/web-page/PdfFileView';
import { loginScript } from '../../shared/web-page/loginScript';
import { WebPage } from '../../shared/web-page/WebPage';
import { ListEmptyView } from '../../kit/list/ListEmptyView';
import { Loaded } from '../../kit/loading/Loaded';
import type { Load } from '../../kit/loading/useLoad';
import { myToken } from '../../services/login/session';
import { pageAddress } from '../../services/sharing/pageAddress';
import { contactPreUrls } from '../../shared/contract/contractPages';
import type { ElecContract } from '../records';
import { isLocked, isPlainlySigned } from './signStages';

/** Header, parties and foot, which lie around the file. */
const AROUND_FILE = 180;

interface DocumentAreaProps {
  record: ElecContract;
  /** Address of the page on which the shop signs. */
  signPage: Load<string | null>;
}

/** The document itself: its preview, the shop's page to sign it, or the signed file. */
export function DocumentArea({ record, signPage }: DocumentAreaProps) {
  if (isPlainlySigned(record)) {
    const { lqContractId } = record;
    const preview = { lqContractId, type: 2, token: myToken() };
    return (
      <WebPage
        address={pageAddress(contactPreUrls, preview)}
        script={loginScript(contactPreUrls)}
      />
    );
  }
  if (isLocked(record)) {
    return record.pdfUrl ? (
      <PdfFileView url={record.pdfUrl} marginBottom={AROUND_FILE} />
    ) : (
      <ListEmptyView noDataTipText="合同文件还没有生成，请稍后重新打开" />
    );
  }
  return <SignPage from={signPage} />;
}

/** The page on which a party signs. One of another service gets no login. */
export const SignPage = ({ from }: { from: Load<string | null> }) => (
  <Loaded
    from={from}
    isEmpty={(address) => !address}
    emptyText="签署页面还没有生成，请稍后重新打开"
  >
    {(address) => <WebPage address={address} script={loginScript(address)} />}
  </Loaded>
);
