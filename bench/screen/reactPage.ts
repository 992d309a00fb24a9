import { createElement, useEffect, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { io } from 'socket.io-client';

/** The least of a first page as one would build it with the usual libraries: texts, a line to the server, two buttons. */
function Landing() {
  const [texts, setTexts] = useState<Record<string, string>>();
  useEffect(() => {
    void fetch('/session', { method: 'POST', body: '{}' })
      .then(() => fetch('/lumt?id=0'))
      .then((reply) => reply.text())
      .then((text) => {
        io({ transports: ['websocket'], reconnection: false });
        setTexts(text.startsWith('1') ? (JSON.parse(text.slice(1)) as Record<string, string>) : { 1002: 'Log in' });
      });
  }, []);
  return texts ? createElement('button', null, texts[1002]) : null;
}

createRoot(document.body).render(createElement(Landing));
