import axios, { type AxiosResponse, type CancelToken, type CancelTokenSource } from 'axios';
import { mergeRecords } from '@/foundation/mergeRecords';
import { markAsRequestError } from '@/foundation/requestErrors';
import { getMappedLanguage } from '@/localization';
import { buildValue } from '@/platform/build';
import { appVersion, buildNumber } from '@/platform/device';
import { getAppInstallId } from '@/platform/localStorage';
import { unstored } from '@/platform/unstored';
import { watchSession } from '../currentSession';
import { refuseWebPage } from './answers';
import { refuseDotSegments } from './paths';

/** Every address below ends with a slash, but for the one of the operational messages. */
export const baseUrl = buildValue('API_BASE_URL');
export const operationalMessageUrl = buildValue('OPERATIONAL_MESSAGE_URL');
export const externalConfigUrl = buildValue('EXTCONFIG_BASE_URL');

export const IS_PRODUCTION_ENVIRONMENT = buildValue('ENV') === 'prod';
export const defaultTimeout = IS_PRODUCTION_ENVIRONMENT ? 30_000 : 40_000;

export const ApiHeaders = {
  correlationId: 'X-Correlation-Id',
  appInstallId: 'X-Tavik-Install-Id',
  clientId: 'X-Tavik-Client-Id',
  appVersion: 'X-Tavik-App-Version',
  acceptedLanguage: 'Accept-Language',
  authorization: 'Authorization',
  bankIdAuthorization: 'X-Nbid-Token',
} as const;

export const appClientIdHeaderValue = 'SelfServiceApp';
export const appVersionAndBuildNumber = `${appVersion} (${buildNumber})`;

export const AppType = { TavikGatewayApp: 'TavikGatewayApp' } as const;

export const MobileDevicePlatform = { iOS: 'ios', Android: 'android' } as const;
export type MobileDevicePlatform = (typeof MobileDevicePlatform)[keyof typeof MobileDevicePlatform];

export function mobileDevicePlatform(platform: string): MobileDevicePlatform {
  if (platform === 'android') return MobileDevicePlatform.Android;
  if (platform === 'ios') return MobileDevicePlatform.iOS;
  throw new Error(`Unknown platform ${platform}`);
}

export interface RequestOptions {
  /** Relative to the API base address, or absolute. */
  url: string;
  method?: string;
  headers?: Record<string, string>;
  data?: unknown;
  /** Milliseconds. */
  timeout?: number;
  cancelToken?: CancelToken;
  /** The answer is a text, which may come without the quotes of JSON. */
  takesText?: boolean;
}

export interface ApiRequestSpec {
  options: RequestOptions;
  /** Sends the access token; a request to the API's own absolute address carries it anyway. */
  secure?: boolean;
  returnNullOn404?: boolean;
  /** The answer should be a list: anything else but null counts as a failure. */
  isList?: boolean;
  /** Failures with these statuses are not logged. */
  expectedStatuses?: readonly number[];
  shouldLogError?: (error: unknown) => boolean;
  shouldLogNetworkError?: boolean;
}

declare module 'axios' {
  interface AxiosRequestConfig {
    /** Whether nobody has logged out since the request was made. */
    isSameSession?: () => boolean;
  }
}

export type ApiResponse<Data = unknown> = AxiosResponse<Data>;

export const apiClient = axios.create({
  baseURL: baseUrl,
  timeout: defaultTimeout,
  ...unstored,
  headers: {
    ...unstored.headers,
    [ApiHeaders.clientId]: appClientIdHeaderValue,
    [ApiHeaders.appVersion]: appVersionAndBuildNumber,
    [ApiHeaders.acceptedLanguage]: getMappedLanguage(),
  },
});

apiClient.interceptors.response.use((response) => {
  refuseWebPage(response.data);
  return response;
});
// Has to come before all other handlers of failures: they and the callers tell a failed request by this mark.
apiClient.interceptors.response.use(undefined, (error) => {
  markAsRequestError(error);
  return Promise.reject(error);
});

/** The handler decides the outcome of every failed request of the client while it is enabled. */
export function createErrorInterceptor(handler: (error: unknown) => unknown) {
  let installed: number | undefined;
  const controller = {
    enable() {
      installed ??= apiClient.interceptors.response.use(undefined, handler);
      return controller;
    },
    disable() {
      if (installed !== undefined) apiClient.interceptors.response.eject(installed);
      installed = undefined;
      return controller;
    },
  };
  return controller;
}

/** For reads: otherwise axios hands over what is no JSON as a text. A change counts whatever its answer holds. */
const jsonOnly = { responseType: 'json', transitional: { silentJSONParsing: false } } as const;

const needsJson = ({ method = 'GET', takesText }: RequestOptions) => method === 'GET' && !takesText;

export async function apiRequestPure({ options }: Pick<ApiRequestSpec, 'options'>): Promise<ApiResponse> {
  refuseDotSegments(options.url);
  const isSameSession = watchSession();
  // Without this, browsers would declare the missing body to be a form.
  const noContentType = options.data === undefined && { 'Content-Type': false };
  const headers = { [ApiHeaders.appInstallId]: await getAppInstallId(), ...noContentType };
  return apiClient.request(mergeRecords(options, { ...(needsJson(options) && jsonOnly), headers, isSameSession }));
}

export const createCancelSource = (): CancelTokenSource => axios.CancelToken.source();
export const isCancellation = (error: unknown): boolean => axios.isCancel(error);

const absoluteAddress = /^([a-z][a-z\d+.-]*:)?\/\//i;

function originOf(address: string): string | undefined {
  try {
    const { protocol, hostname, port } = new URL(address);
    return hostname && `${hostname}:${port || (protocol === 'http:' ? 80 : 443)}`;
  } catch {
    return undefined;
  }
}

export const isAbsoluteAddress = (url: string): boolean => absoluteAddress.test(url);

/** Whether an absolute address leads to the API's own host and port: the access token goes nowhere else. */
export function isOnApiHost(url: string): boolean {
  const origin = originOf(url);
  return !!origin && origin === originOf(baseUrl);
}

// No screen uses the one below.

/** Why the server refused an order. */
export const OrderError = {
  BadInput: 'badInput',
  ExistingTavikNumber: 'existingTavikNumber',
  FraudCheckFailed: 'fraudCheckFailed',
  RejectedCreditCheck: 'rejectedCreditCheck',
  ManualCreditCheck: 'manualCreditCheck',
  NameMismatch: 'nameMismatch',
  OwnerChangeRequired: 'ownerChangeRequired',
  NotEligibleForTrial: 'notEligibleForTrial',
} as const;
export type OrderError = (typeof OrderError)[keyof typeof OrderError];
