import './App/main';
