namespace Tovana.Contents.Coding.C0462;

/// <summary>The harvest machine. It drives along the row, and changes what it has on its arm.</summary>
public sealed class C0462PawnController : Component
{
    private const float HitSeconds = 0.9f, ChangeSeconds = 0.25f, WorkSeconds = 2, FailSeconds = 1.4f;
    private const string Tool = "bucket";

    public SkeletonRenderer machine = null!;

    /// <summary>Sits in the machine, and is glad or sorry about what it does.</summary>
    public Passenger driver = null!;

    public Attachment cutter = null!;

    private Attachment? _digger;
    private Node? _sound;

    public EActiveArm ActiveArm { get; private set; }

    private Slot Slot => machine.Skeleton.FindSlot(Tool)!;

    public async Task MoveTo(float x, float seconds, CancellationToken run)
    {
        _sound = SoundLoader.PlaySfxLoopFromKey(C0462_SoundKey.C0462PawnMove);
        machine.State.Set(0, x < Node.LocalPosition.X ? "back" : "move", loop: true);
        try
        {
            await Node.MoveLocalXTo(x, seconds).Ease(Ease.InOutQuad).Finished(run);
        }
        finally
        {
            _sound?.Destroy();
        }
        machine.State.Set(0, "idle", loop: true);
    }

    /// <summary>How long it is busy with a plant. A tool that isn't on yet comes out first.</summary>
    public float GetProgressDuration(bool success) => (ActiveArm == EActiveArm.None ? ChangeSeconds : 0) + (success ? WorkSeconds : FailSeconds);

    /// <summary>Puts a tool on, unless it is on already.</summary>
    public async Task ReadyArm(EActiveArm arm, CancellationToken run)
    {
        if (arm == ActiveArm)
            return;
        SoundLoader.PlayFromKey(C0462_SoundKey.C0462PawnEnterArm);
        ActiveArm = arm;
        Grow(arm, 0.2f, 1);
        await Wait.Seconds(ChangeSeconds, run);
    }

    /// <summary>Works until the tool touches the plant.</summary>
    public async Task Execute(CancellationToken run)
    {
        machine.State.PlayOnce("work");
        await Wait.Seconds(HitSeconds, run);
        SoundLoader.PlayFromKey(ActiveArm == EActiveArm.Digger ? C0462_SoundKey.C0462ExecuteDigging : C0462_SoundKey.C0462ExecuteCutting);
    }

    public async Task TakeOff(CancellationToken run)
    {
        if (ActiveArm == EActiveArm.None)
            return;
        SoundLoader.PlayFromKey(C0462_SoundKey.C0462PawnExitArm);
        var away = Grow(ActiveArm, 1, 0.2f);
        ActiveArm = EActiveArm.None;
        await away.Finished(run);
        Slot.Attachment = null;
    }

    protected override void OnCreate()
    {
        _digger = Slot.Attachment;
        Slot.Attachment = null;
    }

    /// <summary>A tool comes out of the arm, or goes into it.</summary>
    private Tween Grow(EActiveArm arm, float from, float to)
    {
        var tool = (arm == EActiveArm.Digger ? _digger : cutter)!;
        var (x, y) = (tool.Place.ScaleX, tool.Place.ScaleY);
        return Tween.Between(from, to, ChangeSeconds, size => Slot.Attachment = tool with { Place = tool.Place with { ScaleX = x * size, ScaleY = y * size } }).On(Node);
    }
}
