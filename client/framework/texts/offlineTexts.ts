/** Texts that are needed before any text table exists, by language and text id. */
const OFFLINE_TEXTS: Record<string, Record<number, string>> = {
  en: {
    1097: 'Unable to connect with the server.\nCheck your internet connection and try again.',
    1214: 'Try again',
    1215: 'Error',
    1476: 'Choose language',
    1676: "Unfortunately Tesku doesn't work on this browser.\n\nPlease use one of these browsers instead:\n- Firefox 6 or higher (Windows, Mac OS X)\n- Chrome 14 or higher (Windows, Mac OS X)\n- Safari 6.1 or higher (Mac OS X)\n\nYou can also download the app to your iPad or iPhone or to an Android device.\n",
  },
  da: {
    1097: 'Kunne ikke få forbindelse til serveren.\nTjek din internetforbindelse og prøv igen.',
    1214: 'Prøv igen',
    1215: 'Fejl',
    1476: 'Vælg sprog',
    1676: 'Desværre virker Tesku ikke på denne browser.\n\nPrøv en af følgende browsere i stedet for: \n- Firefox 6 eller højere (Windows, Mac OS X)\n- Chrome 14 eller højere (Windows, Mac OS X)\n- Safari 6.1 eller højere (Mac OS X)\n\nDu kan også downloade appen til din iPad eller iPhone eller til en Android enhed. \n',
  },
  de: {
    1097: 'Wir können keine Verbindung herstellen.\nÜberprüfe deine Internetverbindung und versuche es noch einmal.',
    1214: 'Versuche es nochmal',
    1215: 'Fehler',
    1476: 'Wähle deine Sprache',
    1676: 'Leider funktioniert Tesku in deinem Browser nicht.\n\nBitte benutze einen der folgenden Browser: \n- Firefox 6 oder neueres Update (Windows, Mac OS X) \n- Chrome 14 oder neueres Update (Windows, Mac OS X) \n- Safari 6.1 oder neueres Update (Mac OS X) \n\nDu kannst Tesku auch als App auf deinem iPad, iPhone oder Android Gerät herunterladen. ',
  },
  no: {
    1097: 'Kan ikke koble til serveren. \nSjekk internett-tilkoblingen din, og prøv på nytt. ',
    1214: 'Prøv igjen',
    1215: 'Feil',
    1476: 'Velg språk',
    1676: 'Dessverre fungerer ikke Tesku på denne nettleseren. \n\nVennligst bruk en av disse nettleserne i stedet: \n- Firefox 6 eller høyere (Windows, Mac OS X)\n- Chrome 14 eller høyere (Windows, Mac OS X)\n- Safari 6.1 eller høyere (Mac OS X) \n\nDu kan også laste ned appen til din iPad eller din smarttelefon. ',
  },
  sv: {
    1097: 'Kan inte ansluta till servern.\nKontrollera din internetuppkoppling och försök igen.',
    1214: 'Försök igen',
    1215: 'Fel',
    1476: 'Välj språk',
    1676: 'Tyvärr fungerar inte Tesku på denna webbläsare.\n\nVar vänlig använd någon av följande webbläsare istället:\n- Firefox 6 eller nyare (Windows, Mac OS X)\n- Chrome 14 eller nyare (Windows, Mac OS X)\n- Safari 6.1 eller nyare (Mac OS X)\n\nDu kan också välja att istället ladda ner appen till iPad, iPhone eller till en Android-telefon/surfplatta.',
  },
  nl: {
    1097: 'Geen verbinding mogelijk met het netwerk. \nControleer je internetverbinding en probeer het opnieuw. ',
    1214: 'Probeer opnieuw',
    1215: 'Fout',
    1476: 'Kies taal',
    1676: 'Helaas werkt Tesku niet op deze browser. \n\nProbeer het eens op deze browsers:\n- Firefox 6 of nieuwer (Windows, Mac OS X)\n- Chrome 14 of nieuwer (Windows, Mac OS X)\n- Safari 6.1 of nieuwer (Mac OS X) \n\nJe kan ook de app downloaden op je iPad, iPhone of op een Android toestel. ',
  },
  fi: {
    1097: 'Serveriin ei saatu yhteyttä.\nTarkista, toimiiko nettiyhteytesi ja kokeile sitten uudelleen.',
    1214: 'Kokeile uudestaan',
    1215: 'Virhe',
    1476: 'Valitse kieli',
    1676: 'Valitettavasti Tesku ei toimi tällä selaimella.\n\nKäytä jotakin näistä selaimista:\n- Firefox 6 tai uudempi (Windows, Mac OS X)\n- Chrome 14 tai uudempi (Windows, Mac OS X)\n- Safari 6.1 tai uudempi (Mac OS X)\n\nVoit myös ladata sovelluksen iPadiin, iPhoneen tai Android-laitteeseen.',
  },
  pl: {
    1097: 'Nie można połączyć z serwerem.\nSprawdź połączenie internetowe i spróbuj ponownie.',
    1214: 'Spróbuj ponownie',
    1215: 'Błąd',
    1476: 'Wybierz język',
    1676: 'Niestety Tesku nie działa na tej przeglądarce.\n\nUżyj jednej z poniższych przeglądarek:\n- Firefox wersja 6 lub wyższa (Windows, Mac OS X)\n- Chrome wersja 14 lub wyższa (Windows, Mac OS X)\n- Safari wersja 6.1 lub wyższa (Mac OS X)\n\nMożesz także ściągnąć aplikację na swojego iPada lub iPhone’a, lub na urządzenie z systemem Android.',
  },
  ko: {
    1097: '서버에 접속할 수 없어요. \n인터넷 연결 상태를 다시 확인 후에 시도해 주세요.',
    1214: '다시 시도해 보세요',
    1215: '오류',
    1476: '언어 선택',
    1676: '안타깝게도 테스쿠는 이 브라우저에서 사용할 수 없어요. \n\n다음 브라우저 중 하나를 사용해 주세요.\n- 파이어폭스(Firefox) 6 이상(Windows, Mac OS X)\n- 크롬(Chrome) 14 이상(Windows, Mac OS X)\n- 인터넷 익스플로러(Internet Explorer 11) 이상(Windows)\n- 사파리 (Safari) 6.1 이후 (Mac OS X)\n\n아이패드(iPad)나 아이폰(iPhone) 또는 안드로이드 기기에서 테스쿠 앱을 다운로드할 수 있어요.',
  },
};

/** A start-up text in the device's language, else in English. */
export function getOfflineLumt(lumtId: number): string {
  // Browsers report a language tag that may carry a region, while the table is keyed by bare
  // two-letter codes: 'da-DK' and 'da' both become 'da'. The tag is read anew on every call, so
  // nothing has to be set up first, and neither the realm nor a language that the player chose has
  // a say here.
  const language = navigator.language.slice(0, 2);
  // The fallback works for each text, not for a whole language. With 'pt-BR' there is no entry for
  // 'pt', the `?.` turns that into undefined, and 1214 comes out as 'Try again'; a language that
  // lacked just one id would take only that text from English. An id that English lacks too gives
  // its number, so 9999 becomes 'lumt9999' and the caller always gets a string. A new text
  // therefore needs at least an English entry. Line breaks come back as plain '\n', not as markup.
  return OFFLINE_TEXTS[language]?.[lumtId] ?? OFFLINE_TEXTS['en']?.[lumtId] ?? `lumt${lumtId}`;
}
