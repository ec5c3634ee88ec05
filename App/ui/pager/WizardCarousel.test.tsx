import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { localizedStrings } from '@/localization';
import { WizardCarousel, type WizardCarouselProps } from './WizardCarousel';

const frame = { x: 0, y: 0, width: 375, height: 667 };
const metrics = { frame, insets: { top: 0, right: 0, bottom: 0, left: 0 } };
const items = ['One', 'Two', 'Three'].map((title) => ({ title, text: `About ${title}` }));
const titles = () => screen.queryAllByRole('header').map((header) => header.props.children);
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

async function open(props: Omit<WizardCarouselProps, 'items' | 'itemWidth'>) {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true);
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <WizardCarousel items={items} itemWidth={375} {...props} />
    </SafeAreaProvider>,
  );
  await act(async () => {});
}

describe('with a screen reader', () => {
  it('reads one step at a time, and ends after the last one', async () => {
    const onContinue = jest.fn();
    await open({ nextText: 'Next', finishedText: 'Finish', skipText: 'Skip', onContinue });
    expect(titles()).toEqual(['One']);
    await press('Next');
    expect(titles()).toEqual(['Two']);
    await press(localizedStrings.Navigation.back_button_label);
    expect(titles()).toEqual(['One']);
    await press('Next');
    await press('Next');
    expect(titles()).toEqual(['Three']);
    expect(screen.queryByText('Skip')).toBeNull();
    expect(onContinue).not.toHaveBeenCalled();
    await press('Finish');
    expect(onContinue).toHaveBeenCalledTimes(1);
  });

  it('shows all steps at once when there is no next button', async () => {
    await open({ fullScreen: false });
    expect(titles()).toEqual(['One', 'Two', 'Three']);
  });
});
