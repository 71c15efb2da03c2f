/** The channel values that the client tells apart by name. */
export enum ServerProviderTypeEnum {
  /** The test edition: it alone takes its servers from the client configuration. */
  PELLBROOK_TEST = 'pellbrook_test',
  CORVETH_ANDROID = 'corveth_android',
  CORVETH_IOS = 'corveth_ios',
  CORVETH_H5 = 'corveth_h5',
  TOLVANE_H5 = 'tolvane_h5',
}
