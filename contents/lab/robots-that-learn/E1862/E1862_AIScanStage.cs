namespace Tovana.Contents.Exp.E1862.Scripts;

/// <summary>The robot shows what it has learned: it keeps what is ripe, until all crates are full.</summary>
public sealed class E1862_AIScanStage : FilingStage
{
    private const float SlideSeconds = 0.5f, JoySeconds = 2, RestSeconds = 1.5f;

    /// <summary>So far below their place the crates wait.</summary>
    private static readonly Vector3 s_below = new(0, -420, 0);

    /// <summary>So far from its place the robot has learned.</summary>
    private static readonly Vector3 s_school = new(390, 0, 0);

    /// <summary>Where the robot celebrates.</summary>
    private static readonly Vector2 s_middle = new(-250, -480);

    /// <summary>They come with the task.</summary>
    public IReadOnlyList<Node> crates = [];

    private ParticleSystem _stars = null!, _joy = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        (_stars, _joy) = (Node.Effect(Particles.Stars, order: 70), Node.Effect(Particles.Clear, order: 100));
        robot.Node.LocalPosition += s_school;
        foreach (var crate in crates)
            crate.IsSwitchedOn = false;
    }

    protected override async Task Begin()
    {
        BeginTask(E1862_SoundKey.kr_e1862_bi_25);
        SoundLoader.PlaySfxFromKey(E1862_SoundKey.Slide);
        robot.figure.Go(robot.Node.Position - s_school, Gait.Run, Visit, SlideSeconds).Forget();
        foreach (var crate in crates)
        {
            crate.IsSwitchedOn = true;
            crate.MoveLocalTo(crate.LocalPosition, SlideSeconds).From(crate.LocalPosition + s_below);
        }
        await Pause(SlideSeconds);
        await table.Deal(Visit);
    }

    /// <summary>Whatever lies there can be tested, ripe or not.</summary>
    protected override IEnumerable<Move> NextMoves() => table.Lying.Select(static fruit => new Move.Tap(fruit.Node));

    /// <summary>It smiles until the fruit is in its crate.</summary>
    protected override void Rejoice() => robot.Rest();

    /// <summary>The fruit flies over the edge of its crate.</summary>
    protected override async Task Keep(LessonCard card, DropPlace slots)
    {
        SoundLoader.PlaySfxFromKey(LearningRobot_SoundKey.Flight);
        await slots.Node.Get<SortBox>()!.TakeIn(card.Node);
        SoundLoader.PlaySfxFromKey(E1862_SoundKey.d0262_04_smalldown);
        _stars.PlayOnce(slots.Node.Position);
    }

    /// <summary>The next fruit comes when the robot has told what it was.</summary>
    protected override async Task Refuse(LessonCard card)
    {
        await base.Refuse(card);
        await SoundLoader.Quiet(Visit);
    }

    protected override async Task Finish()
    {
        await SoundLoader.Quiet(Visit);
        await Present(s_middle, E1862_SoundKey.kr_e1862_pam_16, SlideSeconds);
        robot.figure.State.Set(0, "dance", loop: true);
        await Say(E1862_SoundKey.kr_E0462_pam_10);
        SoundLoader.PlaySfxFromKey(E1862_SoundKey.mn509_01_clear);
        _joy.PlayOnce();
        await Pause(JoySeconds);
        await Say(E1862_SoundKey.kr_com_bi_05_02);
        await Pause(RestSeconds);
    }
}
