/** What the eSIM activation screen shows. */
export enum EsimActivationState {
  BeforeActivation = 0,
  EsimNotSupported = 1,
  Loading = 2,
  Activating = 3,
  Activated = 4,
  EsimError = 5,
  SanityError = 6,
  ActivationFailed = 7,
  ActivatingOtherEsim = 8,
  EsimLocked = 9,
  EsimNotFound = 10,
  NoWifi = 11,
}

/** What Android tells of a failed download. */
export interface EsimErrorUserInfo {
  errorCode?: number;
  operationCode?: number;
  detailedCode?: number;
  smdxSubjectCode?: string;
  smdxReasonCode?: string;
}

export const FAKE_ERROR_USER_INFOS = {
  StorageError: { detailedCode: 83896084, errorCode: 10004, operationCode: 5 },
  DownloadRetryLimit: {
    detailedCode: 176705636,
    operationCode: 10,
    smdxSubjectCode: '8.8.5',
    smdxReasonCode: '6.4',
  },
  PhoneDefective: { detailedCode: 50341654, errorCode: 10006 },
  PhoneBlocked: {
    detailedCode: 176230456,
    errorCode: 8458296,
    operationCode: 10,
    smdxSubjectCode: '8.1.1',
    smdxReasonCode: '3.8',
  },
  MatchingIdRefused: {
    detailedCode: 176316472,
    operationCode: 10,
    errorCode: 8544312,
    smdxSubjectCode: '8.2.6',
    smdxReasonCode: '3.8',
  },
} satisfies Record<string, EsimErrorUserInfo>;
export type FakeEsimError = keyof typeof FAKE_ERROR_USER_INFOS;

/** Set in the developer menu, and forgotten when the app ends. The code that reads these ignores them in production. */
export let MOCK_ESIM_SUPPORT = false;
export let MOCK_RESPONSE_WHEN_ORDERING_ESIM_REPLACEMENT = false;
export let MOCK_ACTIVATION_STATE: EsimActivationState | null = null;
export let MOCK_ACTIVATION_ERROR_TYPE: FakeEsimError | null = null;
export let MOCK_ACTIVATION_ERROR_USER_INFO: EsimErrorUserInfo | null = null;

export function mockEsimSupport(isOn: boolean): void {
  MOCK_ESIM_SUPPORT = isOn;
}

export function mockReplacementEsimResponse(isOn: boolean): void {
  MOCK_RESPONSE_WHEN_ORDERING_ESIM_REPLACEMENT = isOn;
}

export function mockActivationState(state: EsimActivationState): void {
  MOCK_ACTIVATION_STATE = state;
}

export function clearMockActivationState(): void {
  MOCK_ACTIVATION_STATE = null;
}

export function mockActivationError(type: FakeEsimError): void {
  clearMockActivationState();
  MOCK_ACTIVATION_ERROR_TYPE = type;
  MOCK_ACTIVATION_ERROR_USER_INFO = FAKE_ERROR_USER_INFOS[type];
}

export function clearMockActivationError(): void {
  MOCK_ACTIVATION_ERROR_TYPE = null;
  MOCK_ACTIVATION_ERROR_USER_INFO = null;
}
