namespace Tovana.Contents.Coding.C0864;

/// <summary>Bimo buries his ball. A police dog comes, and digs it out.</summary>
public sealed class C0864_Intro : StageBase
{
    private const float SinkSeconds = 0.6f, WalkSeconds = 3, BarkSeconds = 0.5f, LookSeconds = 1, Deep = 90;
    private const int Digs = 2, Pats = 2;

    public SkeletonRenderer bimo = null!, pawn = null!;
    public Node ball = null!, heap = null!;
    public Vector3 besideHeap;

    /// <summary>Flies when the dog digs.</summary>
    public ParticleSystem dirt = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        heap.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        bimo.State.Set(0, "dig", loop: true);
        ball.MoveBy(new(0, -Deep), SinkSeconds).After(SinkSeconds).OnComplete(() =>
        {
            ball.IsSwitchedOn = false;
            SoundLoader.PlaySfxFromKey(C0864_SoundKey.c0262_01_waterpop_02);
        });
        await Say(C0864_SoundKey.kr_c0864_bi_01);
        SoundLoader.PlaySfxFromKey(C0864_SoundKey.HideGround);
        heap.IsSwitchedOn = true;
        heap.ScaleTo(1, SinkSeconds).From(Vector3.Zero);
        await Task.WhenAll(Say(C0864_SoundKey.kr_c0864_bi_02), Pat());
        bimo.State.Set(0, "idle", loop: true);
        await Pause(LookSeconds);
        await pawn.Go(besideHeap, Gait.Walk, Visit, WalkSeconds);
        // She digs where the heap is, and looks at it.
        pawn.Skeleton.ScaleX = -1;
        SoundLoader.PlaySfxFromKey(C0864_SoundKey.DogBark);
        pawn.State.PlayOnce("bark");
        await Pause(BarkSeconds);
        dirt.Play();
        heap.ScaleTo(0.4f, SinkSeconds);
        SoundLoader.PlaySfxFromKey(C0864_SoundKey.DogDig);
        for (var i = 0; i < Digs; i++)
            await Pause(pawn.State.PlayOnce("dig").Duration);
        dirt.Stop();
        ball.IsSwitchedOn = true;
        ball.JumpTo(ball.Position + new Vector3(0, Deep, 0), Deep, SinkSeconds);
        await Pause(LookSeconds);
        pawn.State.Set(0, "sit", loop: true);
        await Pause(LookSeconds);
        bimo.State.Set(0, "talk", loop: true);
        await Say(C0864_SoundKey.kr_c0864_bi_03);
        CompleteStage();
    }

    /// <summary>The heap is patted firm once it is there.</summary>
    private async Task Pat()
    {
        await Pause(SinkSeconds);
        for (var i = 0; i < Pats; i++)
        {
            await Pause(SinkSeconds);
            SoundLoader.PlaySfxFromKey(C0864_SoundKey.c0262_01_waterpop_02);
            heap.Pulse();
        }
    }
}
