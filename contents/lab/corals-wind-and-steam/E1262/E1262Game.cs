namespace Tovana.Contents.Exp.E1262;

/// <summary>The child traces what moves the boat: it becomes real, and the boat sets off.</summary>
public abstract class E1262Game : ULVITraceStageBase
{
    private const float AppearSeconds = 0.5f;

    public Node boat = null!;

    /// <summary>What comes of the line.</summary>
    public Node finished = null!;

    /// <summary>Who says what to do.</summary>
    public SkeletonRenderer captain = null!;

    /// <summary>The keys of what is said before, while the hand shows the line, and as the boat sets off.</summary>
    public string intro = "", task = "", praise = "";

    /// <summary>What was traced stays, however often the child lets go. A tone is heard at each tenth from the first to the eighth.</summary>
    protected E1262Game() => (playOnDrag, useCancel) = (["", .. E1262_SoundKey.DragEffect, ""], false);

    protected override string BeginHere => E1262_SoundKey.FromTheDot;

    protected override string FollowLine => E1262_SoundKey.FromTheDot;

    protected override void OnCreate()
    {
        base.OnCreate();
        finished.IsSwitchedOn = false;
    }

    protected override async Task Begin()
    {
        captain.State.PlayOnce("curious");
        await Say(intro);
    }

    protected override Task Tell() => Say(task);

    protected override async Task Result()
    {
        SoundLoader.PlaySfxFromKey(E1262_SoundKey.GameTouch);
        traceInput.Node.IsSwitchedOn = false;
        finished.IsSwitchedOn = true;
        finished.ExSetAlpha(0);
        finished.ExFadeTo(1, AppearSeconds);
        await Pause(AppearSeconds);
        await SetOff();
    }

    /// <summary>The boat is moved.</summary>
    protected abstract Task SetOff();
}
