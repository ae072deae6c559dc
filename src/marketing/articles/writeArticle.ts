/*
 * Sends the user to an editor for a new or an existing article: the host's own page where
 * hostHasPage() says so, otherwise the app's ArticleEdit screen. Either way a callback follows,
 * which opens the new article or tells the caller that an old one has changed.
 */
import { hostHasPage, type NativePages } from '../../services/nativeAPI/hostPages';
import { native_action } from '../../services/nativeAPI/native_action';
import { whenShown, type Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { noteChange } from '../../services/request/changes';
import type { Id } from '../../services/request/sent';
import { tellFailure } from '../../services/feedback/tellFailure';

/** Switches of the host's editor. */
const NEW = [1, 1, 1, 1, 0, 1];
const OLD = [1, 1, 1, 1, 1, 1];

/**
 * Milliseconds between the editor's callback and the call of whenShown that leads to the new
 * article.
 */
const READING = 1000;

function openHostEditor(
  article: Parameters<NativePages['AddArticle']>[0],
  onSaved: (id?: Id) => void,
) {
  // The catch stands last, so an error thrown by onSaved reaches tellFailure too.
  native_action
    .openPage('AddArticle', article)
    .then((result) => {
      // Without a result nothing counts as saved: no change is noted and onSaved isn't called.
      if (!result) return;
      // The host has stored it.
      noteChange();
      // The id may be absent; writeArticle then opens nothing.
      onSaved(result.data?.id);
    })
    .catch(tellFailure);
}

/** Has the user write an article, and shows it then. */
export function writeArticle(navigation: Navigation): void {
  if (hostHasPage()) {
    openHostEditor({ action: NEW }, (id) => {
      if (id) pageTool.navigate(navigation, 'ArticleDetail', { id });
    });
    return;
  }
  pageTool.navigate(navigation, 'ArticleEdit', {
    callback: (id, titleType) =>
      setTimeout(
        () =>
          whenShown(navigation, () =>
            pageTool.navigate(navigation, 'ArticleDetail', { id, titleType }),
          ),
        READING,
      ),
  });
}

/** Has the user change an article of his own. */
export function editArticle(navigation: Navigation, id: Id, onSaved: () => void): void {
  if (hostHasPage()) openHostEditor({ id, action: OLD }, onSaved);
  else pageTool.navigate(navigation, 'ArticleEdit', { id, callback: onSaved });
}
