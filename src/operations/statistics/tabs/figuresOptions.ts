/** How the tabs load: the last figures stay below the indicator, so that the page does not jump. */
export const figuresOptions = { loading: '', keepsValue: true };
