/** What development builds ask for; nothing differs. */
export { Fragment, type JSX, jsx as jsxDEV } from './jsx-runtime';
