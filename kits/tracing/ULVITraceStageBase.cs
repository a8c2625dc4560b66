namespace Tovana.Modules.Ulvi.Contents;

/// <summary>
/// A stage with a line to trace: something comes, the task is said while the hand shows the way, the child traces it, and something comes of that.
/// Where the child lets go, the line goes back to the last point that was passed.
/// </summary>
public abstract class ULVITraceStageBase : ULVILectureContents
{
    private const float AppearSeconds = 0.4f, FinishSeconds = 0.25f, SlowestCancel = 0.1f, PreviewSeconds = 0.8f;

    public TraceInput traceInput = null!;

    /// <summary>The keys of sounds that come one after the other while the line grows.</summary>
    public IReadOnlyList<string> playOnDrag = [];

    /// <summary>Whether a line that the child gives up goes back.</summary>
    public bool useCancel = true;

    /// <summary>How fast it does.</summary>
    public float cancelSpeed = 10;

    private float? _goal;
    private bool _isTraced;

    protected ULVITraceStageBase() => noReactionGuideInterval = Hesitation.Short;

    /// <summary>Whoever lets go after so much of the line has done it.</summary>
    protected virtual float RatioOfFinishAll => 1;

    /// <summary>Lets sparkles run along the whole line.</summary>
    protected async Task Shine(float seconds = 1)
    {
        if (traceInput.TracePainter.handSparkles is not { } sparkles)
            return;
        sparkles.Play();
        await Tween.Between(0, 1, seconds, progress => sparkles.Node.Position = traceInput.GeometryContainer.At(progress)).On(sparkles).Finished(Visit);
        sparkles.Stop();
    }

    /// <summary>The key of what is said to whoever puts the finger anywhere else.</summary>
    protected virtual string BeginHere => traceInput.FromHere;

    /// <summary>The key of what is said to whoever has gone on where there is no line, has only touched the handle, or sees the line go back.</summary>
    protected virtual string FollowLine => TraceInput_SoundKey.FollowLine;

    protected override void OnCreate()
    {
        traceInput.Node.IsSwitchedOn = false;
        traceInput.OnGeometryStart += () => _goal = null;
        traceInput.OnGeometryCancel += GiveUp;
        traceInput.AsksToGoOn(this, OnNoReactionGuideStart);
        traceInput.OnAllGeometryFinish += () => _isTraced = true;
        traceInput.OnDownWrongArea += CallChild;
        traceInput.OnOnlyTouched += () => SoundLoader.PlayFromKeyIfNonePlaying(FollowLine);
        traceInput.OnLeftLine += () =>
        {
            if (traceInput.Progress <= RatioOfFinishAll)
                SoundLoader.PlayFromKeyIfNonePlaying(FollowLine);
        };
        foreach (var (i, key) in playOnDrag.Index())
            traceInput.OnReach((float)i / playOnDrag.Count, () => SoundLoader.PlayFromKey(key));
    }

    protected override void OnUpdate()
    {
        if (_goal is not { } goal || _isTraced)
            return;
        var step = Game.Clock.Step * MathF.Max((traceInput.Progress - goal) * cancelSpeed, SlowestCancel);
        var rest = MathF.Max(goal, traceInput.Progress - step);
        traceInput.Progress = rest;
        if (rest > goal)
            return;
        // All that was drawn since then is gone, and the hand shows it from here.
        _goal = null;
        Interact?.Stray();
    }

    protected override async Task Prepare()
    {
        await Begin();
        traceInput.Node.IsSwitchedOn = true;
        traceInput.Node.ExSetAlpha(0);
        traceInput.Node.ExFadeTo(1, AppearSeconds);
        await Pause(AppearSeconds);
        // Whoever has understood needn't listen to the end.
        Tell().Forget();
    }

    protected override async Task Play()
    {
        NoReactionGuide?.ShowNow(ShowNextMove);
        await Wait.Until(() => _isTraced, Visit);
        Hit();
    }

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (noReactionGuideAttachMindSet)
            await RepeatTask(token);
        await Preview(token);
        await Hint(token);
    }

    private void GiveUp()
    {
        if (_isTraced)
            return;
        if (traceInput.Progress > RatioOfFinishAll)
            Tween.Between(traceInput.Progress, 1, FinishSeconds, progress => traceInput.Progress = progress).On(this).OnComplete(() => _isTraced = true);
        else if (useCancel && traceInput.Progress > traceInput.LastPoint && !traceInput.IsAtPoint)
        {
            _goal = traceInput.LastPoint;
            SoundLoader.PlayFromKeyIfNonePlaying(FollowLine);
        }
    }

    /// <summary>The child looks for the place to begin.</summary>
    private void CallChild()
    {
        // Said first, so that no encouragement comes in its place.
        traceInput.Call(BeginHere);
        shareData?.MindSet?.Fail();
    }

    /// <summary>Fills half of what is missing, and empties it again, also when the child reacts.</summary>
    private async Task Preview(CancellationToken token)
    {
        var start = traceInput.Progress;
        var preview = Tween.Between(start, (start + 1) / 2, PreviewSeconds, traceInput.TracePainter.Fill).BackAndForth(2).On(this);
        try
        {
            await preview.Finished(token);
        }
        finally
        {
            preview.Kill();
            traceInput.TracePainter.Fill(traceInput.Progress);
        }
    }
}
