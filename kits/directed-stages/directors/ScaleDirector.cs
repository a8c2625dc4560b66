namespace Tovana.Modules.Common.Trovik;

/// <summary>Lets something swell and shrink back.</summary>
/// <param name="durationOnce">Seconds for one way.</param>
/// <param name="pump">How many times; below 0 until it is cancelled.</param>
public sealed class ScaleDirector(float boldSize = 1.1f, float durationOnce = 0.5f, int pump = 2) : Director
{
    private Tween? _last;

    /// <summary>Called when it begins.</summary>
    public Action<Node>? OnStart { get; init; }

    public override Task DirectAsync(Node thing, CancellationToken token = default)
    {
        OnStart?.Invoke(thing);
        _last = thing.Pulse(boldSize, 2 * durationOnce).Repeat(pump);
        return Show(_last, thing, token);
    }

    /// <summary>Ends what it shows now.</summary>
    public void Cancel() => _last?.Kill();
}
