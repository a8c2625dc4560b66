namespace Tovana.Contents.Coding.C1261;

/// <summary>The child lets the robot tell dogs from cats for as long as it likes; after three it may end the lecture.</summary>
public sealed class C1261_Stage5 : TestStage
{
    private const int Enough = 3;
    private const float ComeSeconds = 0.5f;

    public SkeletonRenderer vezez = null!;

    /// <summary>Where Vezez comes to.</summary>
    public Vector2 vezezShowPos;

    private int _heard;

    protected override IEnumerable<Move> NextMoves() => Tests < Enough ? base.NextMoves() : [new Move.Confirm()];

    protected override Task Begin()
    {
        BeginTask(C1261_SoundKey.kr_c1261_pc_17);
        return Task.CompletedTask;
    }

    protected override async Task Answer(LessonCard thing)
    {
        var kind = (PetKind)thing.kind;
        thing.Node.Get<SkeletonRenderer>()!.Call(kind, kind == PetKind.Cat ? _heard++ : 0);
        await Pause(0.6f);
    }

    protected override async Task WhileTesting()
    {
        await Wait.While(() => Tests < Enough, Visit);
        await this.UntilDone(C1261_SoundKey.Tick, Visit, StopScan);
        await vezez.Go(new(vezezShowPos, 0), Gait.Run, Visit, ComeSeconds);
        vezez.State.Set(0, "smile", loop: true);
        await Say(C1261_SoundKey.kr_c1261_pc_18);
        SoundLoader.PlaySfxFromKey(C1261_SoundKey.kr_com_pc_02_4);
        vezez.State.Set(0, "clap", loop: true);
        robot.figure.State.Set(0, "dance", loop: true);
        CompleteStage();
    }
}
