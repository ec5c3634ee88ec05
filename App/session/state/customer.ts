import { createAction, createReducer } from '@reduxjs/toolkit';
import { type Address, type Customer as CustomerRecord, emptyAddress } from '@/foundation/records';
import { InvoiceType } from '@/foundation/vocabulary';
import {
  CUSTOMER,
  CUSTOMER_CHANGE_CONTACT_NUMBER,
  CUSTOMER_CHANGE_EMAIL,
  CUSTOMER_CHANGE_LEGAL_ADDRESS,
} from '../requests/actionTypes';
import type { RequestFailure, RequestSuccess } from '../requests/dispatcher';

/** The part of the customer record that the store keeps. */
export interface Customer extends Omit<CustomerRecord, 'customerNumber' | 'name' | 'dateOfBirth'> {
  customerNumber?: string;
  isLoading: boolean;
  /** After a failed load a `CustomerRetrievalStatus`, otherwise empty or absent. */
  error?: string;
}

export const changeLegalAddress = createAction(
  CUSTOMER_CHANGE_LEGAL_ADDRESS,
  (legalAddress: Address, updateInvoiceAddress = false) => ({ payload: { legalAddress, updateInvoiceAddress } }),
);
export const changeContactNumber = createAction<string, typeof CUSTOMER_CHANGE_CONTACT_NUMBER>(
  CUSTOMER_CHANGE_CONTACT_NUMBER,
);
export const changeCustomerEmail = createAction<string, typeof CUSTOMER_CHANGE_EMAIL>(CUSTOMER_CHANGE_EMAIL);

const initialState: Customer = {
  email: '',
  invoiceAddress: emptyAddress,
  invoiceEmail: '',
  invoiceType: InvoiceType.NotSelected,
  isBusinessCustomer: false,
  legalAddress: emptyAddress,
  isLoading: false,
  customerPhoneNumber: '',
};

export const customer = createReducer(initialState, (builder) =>
  builder
    .addCase(CUSTOMER.requestType, (state) => {
      state.error = '';
      state.isLoading = true;
    })
    .addCase(CUSTOMER.successType, (_state, { payload }: RequestSuccess<CustomerRecord>) => ({
      email: payload.email,
      invoiceAddress: payload.invoiceAddress,
      invoiceEmail: payload.invoiceEmail,
      invoiceType: payload.invoiceType,
      isBusinessCustomer: payload.isBusinessCustomer,
      legalAddress: payload.legalAddress,
      customerPhoneNumber: payload.customerPhoneNumber,
      customerNumber: payload.customerNumber,
      error: '',
      isLoading: false,
    }))
    .addCase(CUSTOMER.errorType, (state, { error }: RequestFailure) => {
      state.error = error;
      state.isLoading = false;
    })
    .addCase(changeLegalAddress, (state, { payload }) => {
      state.legalAddress = payload.legalAddress;
      if (payload.updateInvoiceAddress) state.invoiceAddress = payload.legalAddress;
    })
    .addCase(changeContactNumber, (state, { payload }) => {
      state.customerPhoneNumber = payload;
    })
    .addCase(changeCustomerEmail, (state, { payload }) => {
      state.email = payload;
    }),
);
