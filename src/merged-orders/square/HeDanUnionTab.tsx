import type { ComponentType } from 'react';
import type { SquareTabProps } from './squareTab';

export const HeDanUnionTab: ComponentType<SquareTabProps> = () => null;
