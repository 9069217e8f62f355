/** Every bundle of the game, made from the folders in `bundles/`. */
declare module 'virtual:bundles' {
  const bundles: import('engine').BundleTable;
  export default bundles;
}
