namespace Tovana.Contents.Coding.C0462;

/// <summary>The harvest machine. It drives along the row, and changes what it has on its arm.</summary>
public sealed class C0462PawnController : Component
{
    private const float HitSeconds = 0.9f, ChangeSeconds = 0.25f;
    private const string Tool = "bucket";

    public SkeletonRenderer machine = null!;

    public Attachment cutter = null!;

    private Attachment? _digger;
    private Node? _sound;

    public EActiveArm ActiveArm { get; private set; }

    public async Task MoveTo(float x, float seconds, CancellationToken run)
    {
        _sound = SoundLoader.PlaySfxLoopFromKey(C0462_SoundKey.C0462PawnMove);
        machine.State.Set(0, "move", loop: true);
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

    /// <summary>Puts a tool on, unless it is on already.</summary>
    public async Task ReadyArm(EActiveArm arm, CancellationToken run)
    {
        if (arm == ActiveArm)
            return;
        SoundLoader.PlayFromKey(C0462_SoundKey.C0462PawnEnterArm);
        Show(arm);
        await Wait.Seconds(ChangeSeconds, run);
    }

    /// <summary>Works until the tool touches the plant.</summary>
    public async Task Execute(CancellationToken run)
    {
        machine.State.PlayOnce("work");
        await Wait.Seconds(HitSeconds, run);
        SoundLoader.PlayFromKey(ActiveArm == EActiveArm.Digger ? C0462_SoundKey.C0462ExecuteDigging : C0462_SoundKey.C0462ExecuteCutting);
    }

    public void TakeOff() => Show(EActiveArm.None);

    protected override void OnCreate()
    {
        _digger = machine.Skeleton.FindSlot(Tool)!.Attachment;
        TakeOff();
    }

    private void Show(EActiveArm arm)
    {
        ActiveArm = arm;
        machine.Skeleton.FindSlot(Tool)!.Attachment = arm switch
        {
            EActiveArm.Digger => _digger,
            EActiveArm.Cutter => cutter,
            _ => null,
        };
    }
}
