namespace Tovana.Modules.Common.Trovik;

/// <summary>Lets something stand out for a while, or until it is cancelled.</summary>
/// <param name="subDirector">What it does meanwhile.</param>
public sealed class AttentionDirector(ScaleDirector? subDirector = null, float attentionDuration = 0.5f, float scaleDuration = 0.3f, float boldSize = 1.3f) : Director
{
    private CancellationTokenSource? _run;

    /// <summary>Whether a second call for the same thing changes nothing while the first goes on.</summary>
    public bool IgnoreOverlap { get; set; }

    /// <summary>What stands out, or stood out last.</summary>
    public Node? LinkedObject { get; private set; }

    public bool IsPlaying => _run is not null;

    public override async Task DirectAsync(Node thing, CancellationToken token = default)
    {
        if (IgnoreOverlap && IsPlaying && thing == LinkedObject)
            return;
        Cancel();
        LinkedObject = thing;
        using var run = _run = CancellationTokenSource.CreateLinkedTokenSource(thing.Lifetime.Token, token);
        try
        {
            await thing.ScaleTo(boldSize, scaleDuration).Finished(run.Token);
            await (subDirector?.DirectAsync(thing, run.Token) ?? Wait.Seconds(attentionDuration, run.Token));
        }
        catch (OperationCanceledException) when (thing.IsAlive)
        {
            // It only ends earlier.
        }
        if (_run == run)
            _run = null;
        if (thing != LinkedObject || !IsPlaying)
            await Show(thing.ScaleTo(1, scaleDuration), thing, default);
    }

    /// <summary>It shrinks back to its size.</summary>
    public void Cancel()
    {
        var run = _run;
        _run = null;
        run?.Cancel();
    }
}
