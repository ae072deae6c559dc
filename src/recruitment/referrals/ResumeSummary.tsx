/*
 * Builds the recruiting home: a ticker of recent sign-ups and four poster entries on top, and
 * below them a switch between referrals and applicants. Both paged lists are held by the screen
 * itself, so their rows outlive a change of tab, though the list components are mounted anew. The
 * applicants are first asked for when their tab is opened, and later changes of tab renew the list
 * being opened. A press on a poster entry first gathers all that a poster needs, then opens either
 * the host app's editor or this app's own page.
 */
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { PagedSectionList } from '../../kit/list/PagedSectionList';
import { usePages } from '../../kit/list/usePages';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { Ticker } from '../../kit/Ticker';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useTimeOnScreen, wholeSeconds } from '../../kit/time/useTimeOnScreen';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { useKeptRoom } from '../../kit/useKeptRoom';
import { useLoad } from '../../kit/loading/useLoad';
import { getAuntCallName } from '../../services/login/auntCallName';
import { me } from '../../services/login/session';
import { settings } from '../../config/settings';
import { hostHasPage } from '../../services/nativeAPI/hostPages';
import { umeng } from '../../services/nativeAPI/umeng';
import { type Navigation, type ScreenProps } from '../../services/navigation/navigation';
import { appTool } from '../../services/publicTool/appTool';
import { pageTool } from '../../services/publicTool/pageTool';
import { querySharer } from '../../services/staff';
import { tellFailure } from '../../services/feedback/tellFailure';
import { useSend } from '../../kit/sending/useSend';
import { createPosterId, queryTemplates } from '../api';
import { queryApplicants, queryMessages, queryReferrals } from './api';
import { findWorkerPage } from '../pageAddresses';
import type { AuntInviteRecord, AuntPossibleRecord } from './records';
import type { PosterTemplateType } from '../records';
import { SignUpHead, SignUpRow } from '../SignUpTable';
import { AuntInviteCell } from './AuntInviteCell';

/** Where a company finds workers: by posters, by its own workers' referrals, and by applications. */
export function ResumeSummary({ navigation }: ScreenProps<'ResumeSummary'>) {
  // 0 stands for the referrals and 1 for the applicants; further down the number is also tested as
  // a boolean.
  const [tab, setTab] = useState<0 | 1>(0);
  const [isPendingOnly, setPendingOnly] = useState(false);
  // Turns true on the first visit to the applicants and never back, so their filter stays the same
  // from then on.
  const [hasApplicants, setHasApplicants] = useState(false);
  const news = useLoad(queryMessages, [], { quiet: true, once: true });
  // Anything but a list counts as no messages, so the ticker can rely on an array.
  const messages = Array.isArray(news.value) ? news.value : [];
  // Has three values: undefined while there is no answer, then true or false. The room for the
  // ticker depends on telling "not yet" from "none".
  const isNews = news.value === undefined ? undefined : messages.length > 0;
  // The failure is passed separately, because without an answer isNews alone cannot tell a failed
  // request from one still under way.
  const hasTicker = useKeptRoom('signUps', isNews, news.state === 'failed');
  // Whoever signs up does so without this phone.
  const referrals = usePages({ inviteState: isPendingOnly ? 0 : undefined }, queryReferrals, {});
  // Until the tab is first opened the filter is false instead of an object, which holds the
  // request back.
  const applicants = usePages(hasApplicants && { onlyShowReview: 1 }, queryApplicants, {});

  const title = `找${me().auntCallName || '阿姨'}`;
  // Runs before the screen is painted, so the header does not first flash another title, and again
  // only when the title changes.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  useHeaderButton(navigation, '转介绍设置', viewStyle.font.color.c333, () => {
    pageTool.navigate(navigation, 'InviteSetting');
    umeng.onEventWithMap('introductionSettingsClick', {});
  });
  useTimeOnScreen('findHousekeeperHome', wholeSeconds);

  // From 0 to 1 the first time, the changed filter starts the load; back to 0 the referrals are
  // renewed; to 1 again the applicants are renewed.
  const show = (next: 0 | 1) => {
    // A press on the open tab must not reload its list.
    if (next === tab) return;
    setTab(next);
    // No renew on this path: the applicants held by this render still have the false filter, and
    // the state change brings the real one.
    if (next && !hasApplicants) setHasApplicants(true);
    else (next ? applicants : referrals).renew(true);
  };
  const openReferral = ({ id }: AuntInviteRecord) =>
    pageTool.navigate(navigation, 'AuntInviteDetail', { id });
  // An applicant who already has a résumé is opened for editing by id; anybody else gets a new
  // form with phone and name filled in.
  const openApplicant = ({ auntId, phone, name }: AuntPossibleRecord) =>
    pageTool.navigate(
      navigation,
      'AuntEdit',
      auntId ? { id: auntId, type: 'edit' } : { phone: phone ?? '', name: name ?? '' },
    );

  // One header serves both lists, so ticker and poster entries look the same on either tab.
  const header = <HomeHead {...{ navigation, messages, hasTicker }} />;
  const tabs = <TabSwitch tab={tab} onChange={show} />;
  // The different keys make React mount a new list on each change of tab, instead of carrying one
  // list's inner state, such as its scroll position, into the other.
  return tab ? (
    <PagedSectionList
      key="applicants"
      pages={applicants}
      header={header}
      bar={
        <View style={styles.bar}>
          {tabs}
          <SignUpHead />
        </View>
      }
      renderItem={(applicant) => (
        <SignUpRow signUp={signUpOf(applicant)} onPress={() => openApplicant(applicant)} />
      )}
      emptyText="到底了～"
    />
  ) : (
    <PagedSectionList
      key="referrals"
      pages={referrals}
      header={header}
      bar={
        <View style={styles.bar}>
          {tabs}
          <View style={styles.search}>
            <TouchableOpacity
              accessibilityRole="search"
              style={styles.field}
              onPress={() => pageTool.navigate(navigation, 'AuntInviteSearch', { type: 'Invite' })}
            >
              <Icon iconCode={glyphs.search} style={styles.magnifier} />
              <Text numberOfLines={1} style={viewStyle.text.hint}>
                输入介绍人手机号进行搜索
              </Text>
            </TouchableOpacity>
            <View style={styles.divider} />
            <TouchableOpacity
              accessibilityRole="button"
              onPress={() => setPendingOnly(!isPendingOnly)}
            >
              <Text style={isPendingOnly ? styles.all : styles.pending}>
                {isPendingOnly ? '全部状态' : '只看待审核'}
              </Text>
            </TouchableOpacity>
          </View>
        </View>
      }
      renderItem={(referral) => <AuntInviteCell item={referral} onClick={openReferral} />}
      emptyText="到底了～"
    />
  );
}

/**
 * The value is the purpose sent with the template query, while the position names the picture and
 * the counted event. The first entry asks for type 1 but shows aunt-icon-0.png and reports '0'.
 */
const entries: PosterTemplateType[] = [1, 2, 3, 4];
/**
 * Row, ticker and line height of the message all use this number; if they differed, a message
 * would sit off centre or be cut.
 */
const TICKER = 34;

interface HomeHeadProps {
  navigation: Navigation;
  messages: string[];
  /** Also while they are awaited. */
  hasTicker: boolean;
}

/** Who has signed up lately, and the ways to a poster. */
function HomeHead({ navigation, messages, hasTicker }: HomeHeadProps) {
  // The ticker gets what the row leaves free: the width less both edges and the 24 of the
  // loudspeaker. With an edge of 16, a width of 375 leaves 319. A change to the glyph's width has
  // to be made there too.
  const { width } = useWindowDimensions();
  const callName = getAuntCallName();
  // Works in two steps: send collects everything over the network, and next opens an editor with
  // the result. A failed request therefore leaves the user on this screen with no half-filled
  // editor.
  const { send: makePoster } = useSend({
    send: async (type: PosterTemplateType) => {
      // Comes first, as the address of the sign-up page is built from this id.
      const posterId = await createPosterId();
      const page = findWorkerPage(posterId);
      const templates = await queryTemplates(type, { pageNum: 0, pageSize: 10 });
      // A template without a picture becomes an empty array, which flatMap drops, so the editor
      // gets no gaps.
      const pictures = templates.flatMap(({ picUrl }) => picUrl ?? []);
      // Only the host's editor prints the sharer's name, phone and company, so the request is
      // spared otherwise.
      const employee = hostHasPage() ? await querySharer() : undefined;
      return { posterId, page, pictures, employee };
    },
    stays: true,
    next: ({ posterId, page, pictures, employee }) => {
      // The same test as in send, so the branch below it is the one for which the sharer was
      // asked. This app's own page needs just the pictures and the poster id.
      if (!hostHasPage()) {
        pageTool.navigate(navigation, 'AuntDayPhotoEditPoster', {
          photoUrlList: pictures,
          posterId,
        });
        return;
      }
      // Falls back to an empty text, since the name also goes into userPhone, where undefined
      // would be printed as a word.
      const name = employee?.name ?? '';
      // The promise is not returned from next, so its failure has to be told here; nothing further
      // up would see it.
      appTool
        .posterEdit({
          pageTitle: '海报编辑',
          needUserInfo: true,
          shopName: employee?.companyName ?? '',
          userName: name,
          userPhone: `${name}(${employee?.phone ?? ''})`,
          imageUrl: pictures,
          againCreateQrcodeUrl: page,
        })
        .catch(tellFailure);
    },
  });

  return (
    <View style={styles.head}>
      {hasTicker && (
        <View style={styles.ticker}>
          <Icon iconCode={glyphs.loudspeaker} style={styles.loudspeaker} />
          {messages.length > 0 && (
            <Ticker
              isVertical
              items={messages}
              width={width - 2 * space.edge - 24}
              height={TICKER}
              pause={5000}
              renderItem={(message) => (
                <Text numberOfLines={1} style={styles.message}>
                  {message}
                </Text>
              )}
            />
          )}
        </View>
      )}
      <View style={styles.entries}>
        {entries.map((type, index) => (
          <TouchableOpacity
            key={type}
            accessibilityRole="button"
            style={styles.entry}
            onPress={() => {
              // Not awaited, so the press is counted at once and whether or not a poster comes of
              // it.
              void makePoster(type);
              umeng.onEventWithMap('findHousekeeperClick', { type: String(index) });
            }}
          >
            <Image
              source={{ uri: `${settings.hosts.image}/quelocloud/img/aunt-icon-${index}.png` }}
              style={styles.picture}
            />
            <Text numberOfLines={1} style={viewStyle.text.note}>
              找{callName}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
    </View>
  );
}

/**
 * Holds no state of its own: the screen owns the tab and decides in its handler what a press
 * loads.
 */
function TabSwitch({ tab, onChange }: { tab: 0 | 1; onChange: (tab: 0 | 1) => void }) {
  const callName = getAuntCallName();
  return (
    <View style={styles.tabs}>
      {([0, 1] as const).map((index) => (
        <TouchableOpacity
          key={index}
          accessibilityRole="tab"
          accessibilityState={{ selected: index === tab }}
          style={styles.tab}
          onPress={() => onChange(index)}
        >
          <Text style={index === tab ? styles.activeTitle : styles.title}>
            {index ? '我找到的' : '转介绍的'}
            {callName}
          </Text>
          <View style={[styles.line, index === tab && styles.activeLine]} />
        </TouchableOpacity>
      ))}
    </View>
  );
}

/**
 * Renames an applicant's fields to those of the shared sign-up table: the job becomes the type,
 * and whoever entered the person becomes the referrer.
 */
const signUpOf = ({ addTime, itemName, phone, name, addUserName }: AuntPossibleRecord) => ({
  addTime,
  type: itemName,
  phone,
  name,
  referrer: addUserName,
});

const { text, space, grey, radius, font, background } = viewStyle;

/**
 * Each tab has the 20 by 3 line under its title, coloured only when active, so titles do not move
 * when the tab changes. The grey band above the bar is its top border.
 */
const styles = StyleSheet.create({
  head: { backgroundColor: background.white },
  ticker: {
    flexDirection: 'row',
    alignItems: 'center',
    height: TICKER,
    paddingHorizontal: space.edge,
    backgroundColor: background.hint,
  },
  loudspeaker: { width: 24, fontSize: 16, color: font.color.hint },
  message: { ...text.note, lineHeight: TICKER, color: font.color.hint },
  entries: { flexDirection: 'row', paddingVertical: space.edge },
  entry: { flex: 1, alignItems: 'center', rowGap: space.line },
  picture: { width: 48, height: 48, borderRadius: radius.chip },
  bar: {
    borderTopWidth: space.gap,
    borderTopColor: grey.page,
    backgroundColor: background.white,
  },
  tabs: { flexDirection: 'row', height: 44 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { ...text.body, color: font.color.c666 },
  activeTitle: { ...text.body, fontWeight: 'bold', color: font.color.main },
  line: { width: 20, height: 3, marginTop: 2, borderRadius: 1.5 },
  activeLine: { backgroundColor: font.color.main },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.edge,
    height: 48,
    paddingHorizontal: space.edge,
  },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.line,
    height: 32,
    paddingHorizontal: space.edge,
    borderRadius: 16,
    backgroundColor: grey.page,
  },
  magnifier: { fontSize: 14, color: font.color.c999 },
  divider: { width: StyleSheet.hairlineWidth, height: 16, backgroundColor: grey.frame },
  pending: { ...text.body, color: font.color.main },
  all: { ...text.body, color: font.color.c999 },
});
