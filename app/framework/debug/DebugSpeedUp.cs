/*
 * Switches the game between normal speed and a test rate with one button. Each click flips a flag,
 * and UpdateSpeed then writes the matching rate to the clock, to the videos it finds at that
 * moment and to the label. Destroying the component sets the rate back to 1, so that it doesn't
 * outlast the button.
 */
using System.Globalization;

namespace Tovana.Common.Script.BaseFramework.Lecture.TestDebug;

/// <summary>A button that lets a lecture, and the videos in it, run faster while it is tested.</summary>
public sealed class DebugSpeedUp : Component
{
    public Button speedUpToggleButton = null!;
    public TextGraphic? speedUpToggleButtonText;
    public float speedRateOnActive = 10;

    private bool _speedUpActive;

    protected override void OnStart()
    {
        UpdateSpeedLabel(Game.Clock.TimeScale);
        speedUpToggleButton.Clicks.Subscribe(_ =>
        {
            _speedUpActive = !_speedUpActive;
            UpdateSpeed(_speedUpActive ? speedRateOnActive : 1);
        }).AddTo(this);
    }

    protected override void OnDestroy() => UpdateSpeed(1);

    private void UpdateSpeed(float speedRate)
    {
        Game.Clock.TimeScale = speedRate;
        foreach (var video in Game.Scenes.FindAll<VideoPlayer>(Among.All))
            video.Rate = speedRate;
        UpdateSpeedLabel(speedRate);
    }

    private void UpdateSpeedLabel(float speedRate)
    {
        // The label is optional, and OnDestroy comes through here too, when the text may already
        // be gone.
        if (speedUpToggleButtonText.Alive())
            speedUpToggleButtonText.Text = string.Create(CultureInfo.InvariantCulture, $"Speed x{speedRate}");
    }
}
