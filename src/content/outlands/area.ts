import { loadLine } from '#engine/core';
import './listeners';

loadLine('OUTLANDS AREA');
