/** What differs between deployments. */
export const settings = {
  environment: 'production',
  /** The cloud service, without a trailing slash. */
  cloudIpAddress: 'https://cloud.dalu.example:8443',
  firmwareIpAddress: 'https://firmware.dalu.example',
  /** The router rule service's execution endpoint. */
  bundleIpAddress: 'https://rules.dalu.example/rule-service/rest/rules/execution',
  /** The web sites that both apps link to, without a trailing slash: our own, and those of the appliances' brands. */
  sites: {
    maker: 'https://www.morvex.example',
    community: 'https://community.morvex.example',
    videro: 'https://www.videro.example',
    doruvovu: 'https://www.doruvovu.example',
    rodaze: 'https://www.rodaze.example',
  },
  ifDevDeviceEnvironment: null,
  /** The widget that starts on a page that names none. */
  startWidget: 'devicelist',
} as const;
