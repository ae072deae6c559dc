import type { ComponentType } from 'react';
import type { ScreenProps } from './navigation';

/** Label of an API that several screens share; it names no screen. */
export const ROUTE_CURRENT_PAGE = 'CurrentPage';

/** Path record of an API key, and the record form of the request client's address. */
export interface URLInfo {
  route: string;
  desc: string;
  url: string;
}

export interface URLConfigEntry<Key extends string = string> {
  name: Key;
  config: URLInfo;
}

const HIDDEN_HEADER = { header: () => null };

/**
 * One stack screen. `component` is a getter over an ordinary import, so that
 * the screen's module is evaluated on its first visit and not at start.
 */
export interface RouterStackScreenItem {
  readonly name: string;
  readonly component: ComponentType<any>;
  readonly options: { title: string } | typeof HIDDEN_HEADER;
  readonly initialParams?: Record<string, unknown>;
}

/** A row of a screen table. Without a title the screen draws its own header. */
export const screen = <N extends RouteName>(
  name: N,
  component: () => ComponentType<ScreenProps<NoInfer<N>>>,
  title?: string,
): RouterStackScreenItem => ({
  name,
  get component() {
    return component();
  },
  options: title === undefined ? HIDDEN_HEADER : { title },
});

/**
 * Route name to the parameters its screen reads. Every feature's `routes.ts`
 * adds its routes by declaration merging, so that any screen can open any
 * other by its typed name without importing its feature.
 */
export interface RouteParams {
  Home: undefined;
  androidPreLoadInitPage: undefined;
}

export type RouteName = keyof RouteParams;

export type ParamsOf<N extends RouteName> = RouteParams[N];

/** The parameters of a route as the last argument of a call: left out where the screen needs none. */
export type ParamsArgument<N extends RouteName> = undefined extends RouteParams[N]
  ? [params?: RouteParams[N]]
  : [params: RouteParams[N]];
