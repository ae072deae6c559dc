import type { Digit } from '../../services/request/sent';
import {
  awaitedPage,
  firstState,
  isOfRefresh,
  takeAnswer,
  takeSource,
  type ListSource,
  type ListState,
} from './listState';

export interface SectionLocation {
  sectionIndex: number;
  itemIndex: number;
  animated?: boolean;
  viewOffset?: number;
  viewPosition?: number;
}

/** What a `DefaultSectionListView` offers its owner. */
export interface DefaultSectionListViewHandle<Section> {
  readonly state: ListState<Section>;
  onRefresh(): void;
  onEndReached(): void;
  /** Answers `loadData`; nothing in place of the sections is a failure, and of the page the one that was asked. */
  setData(sections: readonly Section[] | null | undefined, page?: Digit | null): void;
  reloadSectionData(section: Section, index: number): void;
  scrollToLocation(target: SectionLocation): void;
}

const noSections: ListSource<never> = { data: [], pageNum: 0 };

export interface SectionsOwner<Section> {
  loadData?: (page: number) => void;
  useExternalSource?: boolean;
  dataSource?: ListSource<Section>;
}

/** The sections of a paged list and the rules by which pages are asked and taken. */
export class PagedSections<Section> implements DefaultSectionListViewHandle<Section> {
  state: ListState<Section>;
  private source: ListSource<Section>;
  private afterDraw: SectionLocation | undefined;

  constructor(
    private owner: SectionsOwner<Section>,
    private readonly redraw: () => void,
  ) {
    this.source = owner.dataSource ?? noSections;
    this.state = { ...firstState(this.source.data), refreshing: !!owner.loadData };
  }

  onRefresh = () => {
    console.log('列表下拉刷新');
    const { loadData } = this.owner;
    if (!loadData) return;
    this.set({ refreshing: true });
    loadData(0);
  };

  onEndReached = () => {
    const { loadMoring, refreshing, pageNum } = this.state;
    const { loadData } = this.owner;
    if (loadMoring || refreshing || !loadData) return;
    console.log('上拉加载');
    this.set({ loadMoring: true });
    loadData(pageNum + 1);
  };

  setData: DefaultSectionListViewHandle<Section>['setData'] = (sections, answered) => {
    console.log('列表设置数据', sections, answered);
    const page = Number(answered ?? awaitedPage(this.state));
    const { refreshing, pageNum } = this.state;
    // A page that a refresh has overtaken, or that is held already, has no place here.
    if (refreshing && !isOfRefresh(this.state, page)) return this.set({ loadMoring: false });
    if (!refreshing && page !== 0 && page !== pageNum + 1) return;
    this.set(takeAnswer(this.state, sections ?? null, page, refreshing || page === 0));
  };

  reloadSectionData = (section: Section, index: number) => {
    const sections = [...this.state.dataSource];
    sections[Math.min(index, sections.length)] = section;
    this.set({ dataSource: sections });
  };

  scrollToLocation = (target: SectionLocation) => {
    this.afterDraw = target;
    this.redraw();
  };

  takeSource(source: ListSource<Section> = noSections) {
    const next = takeSource(this.state, source, this.source);
    this.source = source;
    if (next !== this.state) this.set(next);
  }

  /** Takes the owner's latest wishes; returns where to scroll now that the sections are drawn. */
  drawn(owner: SectionsOwner<Section>): SectionLocation | undefined {
    this.owner = owner;
    const target = this.afterDraw;
    this.afterDraw = undefined;
    return target;
  }

  private set(change: Partial<ListState<Section>>) {
    this.state = { ...this.state, ...change };
    this.redraw();
  }
}
