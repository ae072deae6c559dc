import type { ComponentType } from 'react';
import type { Hold } from '../../kit/form/useFilling';
import type { Navigation } from '../../services/navigation/navigation';

export interface DetailProps<Section> {
  label: string;
  value: Section;
  change: (fields: Partial<Section>) => void;
  navigation: Navigation;
  /** Has a save wait for what the row still looks up. */
  hold: Hold;
}

/** A row that the form shows once the user has added it, or when the lead holds it. */
export interface DetailRow<Section> {
  label: string;
  isHeld: (value: Section) => boolean;
  /** What the added row starts with. */
  initial?: Partial<Section>;
  Row: ComponentType<DetailProps<Section>>;
}

export const isThere = (value: unknown) => value !== undefined && value !== null;

/** The rows that a lead already has something for. */
export const heldLabels = <Section>(rows: DetailRow<Section>[], value: Section): string[] =>
  rows.filter(({ isHeld }) => isHeld(value)).map(({ label }) => label);
