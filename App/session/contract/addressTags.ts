export const addressTags = {
  "subscriptions": {
    "": "Subscription",
    "*": {
      "zurezerada": "Zurezerada",
      "addtologgedinuser": "AddSubscription",
      "verify": "AddSubscription",
      "billshock": "Billshock",
      "zirra": "Zirra",
      "change": "ChangeSubscription",
      "ovrin": "Ovrin",
      "emoji": "Emoji",
      "freevoice": "FreeVoice",
      "datagift": "Gifting",
      "subscriptionownercandonatedatatosubscription": "Gifting",
      "validgiftdonor": "Gifting",
      "validgiftrecipient": "Gifting",
      "message": "Message",
      "payasyougo": "PayAsYouGo",
      "dataroamingpackages": "RoamingPackage",
      "roamingpackages": "RoamingPackage",
      "services": "Service",
      "esims": "Sim",
      "porting": "Sim",
      "simcards": "Sim",
      "capabilities": "SubscriptionCapabilities",
      "offerings": "SubscriptionCapabilities",
      "subscription-services": "SubscriptionService",
      "user": "SubscriptionUser",
      "topups": "Topup",
      "usage": "Usage"
    },
    "add": "AddSubscription",
    "verify": "AddSubscription",
    "owner": "SubscriptionOwner"
  },
  "v2": {
    "subscriptions": {
      "": "NewSubscription",
      "*": {
        "ovrin": "Ovrin",
        "porting": "Porting",
        "simcards": "Sim",
        "dataquota": "Subscription",
        "subscription-services": "SubscriptionService",
        "user": "SubscriptionUser"
      }
    },
    "simcards": "Sim",
    "subscriptionlist": "SubscriptionList",
    "invoices": "Invoice",
    "consents": "Consent",
    "bankid": "BankId"
  },
  "v3": {
    "subscriptions": "NewSubscription",
    "consents": "Consent"
  },
  "subscriptionofferings": "NewSubscription",
  "shop": "NewSubscription",
  "availableportingdates": "NewSubscription",
  "warnabout2gsunset": "NewSubscription",
  "v4": "NewSubscription",
  "settings": "Settings",
  "family": "Family",
  "appstate": "AppState",
  "kyc": "Kyc",
  "customer": {
    "": "Customer",
    "valueaddedservices": "ValueAddedServices"
  },
  "user": "User",
  "config": "Config",
  "vessa": {
    "customers": {
      "*": {
        "": "BusinessCustomer",
        "consents": "BusinessConsent",
        "costcenters": "BusinessCostCenter",
        "costsreport": "BusinessCosts",
        "esim-activation-email": "BusinessESim",
        "esim-qrcode": "BusinessESim",
        "invoices": "BusinessInvoice",
        "allowed-sim-batch-size": "BusinessOrderSimCards",
        "order-sim-cards": "BusinessOrderSimCards",
        "secondary-sim-prices": "BusinessOrderSimCards",
        "secondary-sim-prices-for-subscriptions": "BusinessOrderSimCards",
        "reports": "BusinessReports",
        "esim-subscriptions": "BusinessSubscription",
        "lite-subscriptions": "BusinessSubscription",
        "subscription": "BusinessSubscription",
        "subscriptionlist": "BusinessSubscription",
        "subscriptions": {
          "": "BusinessSubscription",
          "mbb": "NewBusinessSubscription"
        },
        "subscriptionsdetails": "BusinessSubscription",
        "offerings": "NewBusinessSubscription",
        "availablenumbers": "NewBusinessSubscription",
        "hasaccess": "BusinessUser",
        "users": "BusinessUser",
        "userinvitations": "BusinessUserInvitation"
      },
      "invoices": "BusinessInvoice"
    },
    "customerlevelservice": "BusinessCustomerLevelService",
    "subscriptions": {
      "*": {
        "esim-qrcode": "BusinessESim",
        "transfer": "BusinessSubscription",
        "validtransfers": "BusinessSubscription"
      }
    },
    "service": "BusinessService",
    "*": "NewBusinessSubscription",
    "availableportingdates": "NewBusinessSubscription",
    "customer": "BusinessUser",
    "has-business-roles": "BusinessUser",
    "userroles": "BusinessUser",
    "userroles-hierarchy": "BusinessUser",
    "userinvitations": "BusinessUserInvitation",
    "ehf": "Ehf"
  },
  "costs": "Costs",
  "invoices": "Invoice",
  "network": "Network",
  "voltestatus": "Network",
  "notifications": "Notification",
  "consents": "Consent",
  "bankid": "BankId",
  "logistics": "Logistics"
} as const;
