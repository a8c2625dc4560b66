using System.Globalization;

namespace Tovana.Common.Script.BaseFramework.Lecture.TestDebug;

/// <summary>A button that lets a lecture, and the videos in it, run faster while it is tested.</summary>
public sealed class DebugSpeedUp : Component
{
    public Button speedUpToggleButton = null!;
    public TextGraphic? speedUpToggleButtonText;
    public float speedRateOnActive = 10;

    private float _shown;

    protected override void OnStart() => speedUpToggleButton.Clicks.Subscribe(_ =>
    {
        // Nobody ends a pause with it.
        if (Game.Clock.TimeScale > 0)
            Game.Clock.TimeScale = Game.Clock.TimeScale == 1 ? speedRateOnActive : 1;
    }).AddTo(this);

    /// <summary>A pause begins and ends at its own speed, so the clock is asked.</summary>
    protected override void OnUpdate()
    {
        var speed = Game.Clock.TimeScale;
        // Videos have a time of their own, and the next one knows nothing of this.
        if (speed > 0 && (speed != 1 || speed != _shown))
            foreach (var video in Game.Scenes.FindAll<VideoPlayer>(Among.All))
                video.Rate = speed;
        if (speed == _shown)
            return;
        _shown = speed;
        if (speedUpToggleButtonText.Alive())
            speedUpToggleButtonText.Text = string.Create(CultureInfo.InvariantCulture, $"Speed x{speed}");
    }

    protected override void OnDestroy() => Game.Clock.TimeScale = 1;
}
