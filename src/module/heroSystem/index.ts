import './heroMessages';
