import './cursor';
import './simple';
import './main';
import './target';
import './act';
import './item';
import './mercy';
import './text';
