/**
 * Supplies the Italian wording for lost connections, remote access, cloud pauses, firmware updates
 * and reloading the device list. It is a flat table of constant strings: nothing is computed, and
 * a caller picks a text by its key, so renaming a key breaks its readers while rewording a value
 * does not. Several values carry bold or line-break tags and have to be rendered as HTML, since
 * plain text output would show the tags themselves. Some texts quote others:
 * SelectingForgetDisable_Label_string names the button labelled by ForgetDisableBtn_Label_string,
 * so both must keep the same words, "Dimentica e disabilita", for the explanation to match the
 * button.
 */
export const network = {
  NoNetwork_Title: 'Nessuna connessione di rete',
  DaluNeedNetwork: 'Dalu ha bisogno del Wi-Fi o della rete dati per raggiungere i tuoi dispositivi.',
  Setup_DiscoveryFailedMessage: 'La connessione al dispositivo Dalu non è riuscita. Riprova.',

  // Remote access is off
  NoRemoteConnectionHeading: "L'accesso remoto è disabilitato",
  NoRemoteConnectionParagraph1: 'I tuoi dispositivi Dalu funzionano, ma da qui non puoi controllarli.',
  NoRemoteConnectionParagraph2:
    'Per abilitarlo, connettiti al Wi-Fi di casa e tocca <b>Altro</b>, poi <b>Accesso remoto</b>.',

  // Remote access settings
  RemoteAccessQuickly_ForNotEnabledScreen_string:
    "Con l'accesso remoto controlli i dispositivi Dalu di casa ovunque ti trovi, in modo rapido, semplice e sicuro. Basta una connessione a Internet (rete dati o Wi-Fi).",
  ForSecurityPurpose_ForNotEnabledScreen_string:
    "Per motivi di sicurezza, puoi configurare<br>l'accesso remoto solo dalla tua<br>rete Wi-Fi domestica.",
  otherPhoneLabelString: "Per usare l'accesso remoto su un altro telefono, abilitalo anche lì.",
  EnableRemoteAccessBtn_Label_string: "Abilita l'accesso remoto",
  ForgetDisableBtn_Label_string: 'Dimentica e disabilita',
  SelectingForgetDisable_Label_string:
    "L'opzione Dimentica e disabilita rimuove questo telefono dai dispositivi Dalu di casa tua. Puoi abilitare di nuovo l'accesso remoto in qualsiasi momento.",
  MobileDeviceCanControl_Label_string: 'Questo telefono può controllare i dispositivi Dalu di una sola casa.',
  NetworkNotFound: 'Rete non trovata',
  DevicesConnected: 'Dispositivi connessi',
  RemoteAccessConnectedTo: 'Connesso a',

  // The cloud service is away
  CloudMaintenance_NotAvailable: 'Dalu fa una breve pausa',
  CloudMaintenance_Content:
    'Le tue regole continuano a funzionare e puoi ancora controllare i dispositivi Dalu dal Wi-Fi di casa.',
  CloudMaintenance_Sorry: 'Ci scusiamo per il disagio. Riprova tra poco.',
  CloudMaintenance_MoreInfo: 'Ulteriori informazioni',

  // Firmware updates
  NewFirmwareAvailableContent:
    'Un firmware aggiornato tiene in forma i tuoi dispositivi Dalu.<br><br>Vuoi aggiornarlo?',
  FirmwareUpdateInProgress: 'Aggiornamento del firmware in corso',
  FirmwareUpdateData:
    "Può richiedere fino a 10 minuti. I dispositivi Dalu si spegneranno per un momento, poi la spia lampeggerà in blu. Quando smette di lampeggiare, l'aggiornamento è terminato.<br /><br />I dispositivi eseguono l'aggiornamento da soli, quindi puoi chiudere l'app.",
  UpdateFirmware: 'Aggiorna il firmware',
  UpdateFirmwareRequired: 'È necessario aggiornare il firmware',

  // Reloading the device list
  ReloadDeviceContent:
    'Se ricarichi dal Wi-Fi di casa, i dispositivi inattivi, mostrati in grigio, vengono rimossi. Se ricarichi da una rete mobile, vengono mantenuti.',
  ReloadDevice: 'Ricaricare i dispositivi?',
};
