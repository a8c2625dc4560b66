using System.Collections;

namespace Tovana.Modules.Common.Trovik;

/// <summary>A caption: a line of text that is seen for a while. Switched off it shows nothing.</summary>
public sealed class Subtitle : Component
{
    public TextGraphic subtitle = null!;

    /// <summary>The seconds for which a text is seen that says nothing else.</summary>
    public float defaultDuration = 1.5f;

    private IDisposable? _timer;

    /// <summary>Shows a text in place of the one before, whose end is told to nobody then.</summary>
    public void Play(string text, float? duration = null, Action? onComplete = null) => Show(text, duration ?? defaultDuration, onComplete);

    /// <summary>Ends when the text has had its time, also when another has taken its place.</summary>
    public async Task PlayAsync(string text, float? duration = null, Action? onComplete = null, CancellationToken token = default)
    {
        if (Show(text, duration ?? defaultDuration, onComplete))
            await Wait.Seconds(duration ?? defaultDuration, token);
    }

    /// <summary>The same as a step of a routine.</summary>
    public IEnumerator PlayInCoroutine(string text, float? duration = null, Action? onComplete = null)
    {
        yield return PlayAsync(text, duration, onComplete);
    }

    protected override void OnCreate() => Hide();

    protected override void OnDestroy() => _timer?.Dispose();

    private bool Show(string text, float duration, Action? onComplete)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(duration);
        ArgumentException.ThrowIfNullOrEmpty(text);
        if (!Enabled)
        {
            Game.Log.Warning("Subtitle is disabled.");
            return false;
        }
        _timer?.Dispose();
        (subtitle.Text, Node.IsSwitchedOn) = (text, true);
        _timer = DelayCallUtils.DelayCall(duration, () =>
        {
            // Whoever is told may show the next one at once.
            Hide();
            onComplete?.Invoke();
        });
        return true;
    }

    private void Hide() => (subtitle.Text, Node.IsSwitchedOn) = ("", false);
}
