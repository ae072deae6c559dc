import { StyleSheet } from 'react-native';

/*
 * What a screen is drawn from, named by role. A number of a screen's own stands
 * only where its design gives one.
 */

const dark = '#333333';
const soft = '#666666';
const faint = '#999999';

/** Texts: size, line height, weight and colour. */
export const text = StyleSheet.create({
  /** Header and dialog title. */
  page: { fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: dark },
  /** Title of a card or section, name in a list row. */
  title: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: dark },
  /** Value of a form row, plain list row. */
  row: { fontSize: 16, lineHeight: 24, color: dark },
  /** What stands before a value in a form row. */
  label: { fontSize: 16, lineHeight: 24, color: soft },
  /** Contents of cards, records and dialogs. */
  body: { fontSize: 14, lineHeight: 20, color: dark },
  /** Second lines, dates, captions. */
  note: { fontSize: 12, lineHeight: 18, color: soft },
  /** Like a note, but nobody needs it for work: it is too pale for that. */
  hint: { fontSize: 12, lineHeight: 18, color: faint },
  /** Tags and boxes of a list row. */
  tag: { fontSize: 11, lineHeight: 18, color: soft },
  /** Counts. */
  figure: { fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: dark },
  /** The one sum of a page. */
  sum: { fontSize: 24, lineHeight: 32, fontWeight: 'bold', color: dark },
});

export const space = {
  /** Page edge, inside of cards, between picture and text, between buttons of a row. */
  edge: 12,
  /** Grey band below the header and between white blocks of the page's width. */
  block: 12,
  /** Between cards. */
  card: 8,
  /** Between a title and its contents, and between the parts of a record. */
  gap: 8,
  /** Between the lines of one part. */
  line: 4,
  /** Above the button of a form, inside dialogs. */
  wide: 24,
};

/** Buttons, search fields and avatars are round: half their height. */
export const radius = {
  /** Tags and job boxes. */
  tag: 2,
  /** Chips, inputs, photos. */
  chip: 4,
  /** Cards, dialogs, toasts. */
  card: 8,
  /** Upper corners of sheets that come from below. */
  sheet: 12,
};

export const grey = {
  /** The page, chips at rest, search fields. */
  page: '#F5F5F5',
  line: '#E0E0E0',
  /** Around photos, boxes and counters. */
  frame: '#DCDCDC',
  /** Disabled buttons, switches that are off. */
  off: '#E8E8EA',
  /** Placeholders, arrows, unticked marks. */
  hint: '#CCCCCC',
};

export const height = {
  /** Header, search bar, head of a card with a button in it. */
  bar: 44,
  formRow: 55,
  /** List row with one line of text. */
  listRow: 50,
  /** List row with two. */
  listRow2: 68,
  chip: 36,
  rowButton: 32,
  footButton: 40,
  formButton: 44,
};
