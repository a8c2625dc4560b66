namespace Tovana.Contents.Coding.C1263;

/// <summary>The robot car drives as the child has told it. Whoever waits at the end of the road gets in.</summary>
public sealed class C1263_Stage : TileDriveStage
{
    private const float ArriveSeconds = 0.7f, WalkSeconds = 0.6f, HopSeconds = 0.5f, Inside = 0.3f, Nearer = 0.3f;

    private static readonly (string Movement, string Sound)[] s_cheers = [("clap", C1263_SoundKey.Clap), ("cheer", C1263_SoundKey.Hooray)];

    /// <summary>The key of what is said when everybody is on the way.</summary>
    public string praise = "";

    /// <summary>Who comes from below and praises.</summary>
    public ProgrammingGuide guideCharacter = null!;

    internal Rider rider = null!;

    private ParticleSystem _particleClear = null!, _particleArrive = null!;

    public C1263_Stage() => (moving, stumble, appears, keepsRight, falseStep) = (C1263_SoundKey.c1263_elecar3, C1263_SoundKey.CarStops, Coding_SoundKey.PawnAppear, true, 0);

    private SkeletonRenderer GoalObject => goal.Get<SkeletonRenderer>()!;

    /// <summary>The script stays in sight until everybody is on the way.</summary>
    protected override void HidePanel() { }

    protected override void OnCreate()
    {
        base.OnCreate();
        (_particleClear, _particleArrive) = (Node.Effect(Particles.Clear, order: 80), Node.Effect(Particles.Twinkle, order: 80));
        if (rider.Sits)
            GoalObject.State.Set(0, "sit", loop: true);
    }

    protected override async Task Arrive()
    {
        SoundLoader.PlaySfxFromKey(C1263_SoundKey.c1263_robot);
        _particleArrive.PlayOnce(pawn.Node.Position);
        await Pause(1);
        SoundLoader.PlaySfxFromKey(C1263_SoundKey.mm608_robotsuccess_3);
        pawn.Node.Pulse(1.1f, ArriveSeconds);
        await Pause(ArriveSeconds);
        if (rider.Sits)
        {
            var bench = goal.Position;
            await GoalObject.Go(Vector3.Lerp(bench, new(pawn.Node.Position.X, bench.Y, bench.Z), Nearer), Gait.Walk, Visit, WalkSeconds);
        }
        GoalObject.State.Set(0, "talk", loop: true);
        await Say(rider.Thanks);
        GoalObject.State.Set(0, "jump", loop: true);
        goal.ScaleTo(Inside, HopSeconds);
        await goal.JumpTo(pawn.Node.Position, Cell / 2, HopSeconds).Finished(Visit);
        goal.IsSwitchedOn = false;
        SoundLoader.PlaySfxFromKey(C1263_SoundKey.GoalParticle);
        _particleClear.PlayOnce(pawn.Node.Position);
        base.HidePanel();
        await Pause(PanelSlideSeconds);
        (guideCharacter.animClear, guideCharacter.soundClear) = Game.Random.Pick(s_cheers);
        await guideCharacter.Praise(praise, stays: false, Visit);
    }
}
