import type { ComponentType } from 'react';
import type { SquareTabProps } from './squareTab';

export const HeDanMineTab: ComponentType<SquareTabProps> = () => null;
