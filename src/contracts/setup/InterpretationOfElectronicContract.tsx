export { PlaceholderScreen as InterpretationOfElectronicContract } from '../../kit/PlaceholderScreen';
