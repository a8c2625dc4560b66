namespace Tovana.Modules.Shapes;

/// <summary>The child traces an outline, either way round, to eight notes. Then the shape comes to life, and speaks.</summary>
public class OutlineStage : ULVITraceStageBase
{
    private const float WakeSeconds = 0.8f;
    private const string Wakes = "ls402_04_bubblesuccess", Clears = "mo617_xylophone_2";

    /// <summary>Who it becomes.</summary>
    public LivingShape shape = null!;

    /// <summary>The keys of what is said: first of all, as the task, by the shape, and at the end. Only the task and the shape have to speak.</summary>
    public string opening = "", task = "", greeting = "", ending = "";

    /// <summary>What is drawn stays, however often the child lets go.</summary>
    public OutlineStage() => (useCancel, playOnDrag) = (false, RisingNotes.Scale);

    /// <summary>Lays the line along the outline of the shape, from its first corner on, or from the top of what is round.</summary>
    public void TraceOutline() => traceInput = shape.TraceOutline();

    protected override bool RingsAtEnd => true;

    protected override string FollowLine => TraceInput_SoundKey.StayOnLine;

    protected override void OnCreate()
    {
        base.OnCreate();
        shape.Node.IsSwitchedOn = false;
    }

    /// <summary>The hand shows the line from the first word on.</summary>
    protected override async Task Tell()
    {
        await Say(opening);
        if (!traceInput.IsFinished)
            await Say(task);
    }

    protected override Task RepeatTask(CancellationToken token) => Remind(task, token);

    protected override async Task Result()
    {
        SoundLoader.PlaySfxFromKey(Wakes);
        traceInput.Node.ExFadeActive(false, WakeSeconds);
        shape.Node.ExFadeActive(true, WakeSeconds);
        shape.Node.Pulse(1.15f, WakeSeconds);
        Burst(shape.Node);
        shape.Figure.Feel(Mood.Glad);
        var greets = Say(greeting);
        await Pause(WakeSeconds);
        shape.StandUp();
        await greets;
        await Say(ending);
        shape.Figure.State.Set(0, "dance", loop: true);
        await RingOut(Clears);
    }
}
