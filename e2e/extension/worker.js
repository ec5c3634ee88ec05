// The journey says what to press.
