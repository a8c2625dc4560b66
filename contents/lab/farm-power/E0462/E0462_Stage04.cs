namespace Tovana.Contents.Exp.E0462;

/// <summary>The robot shows what it has learned: it keeps each hen, and no picture of a horse or a sheep.</summary>
public sealed class E0462_Stage04 : FilingStage
{
    private const float ComeSeconds = 2, BreathSeconds = 1;

    /// <summary>Where the robot celebrates.</summary>
    private static readonly Vector2 s_middle = new(0, -600);

    private static readonly string[] s_praise = [E0462_SoundKey.kr_E0462_pam_13, E0462_SoundKey.kr_E0462_pam_14, E0462_SoundKey.kr_E0462_pam_15];

    public SkeletonRenderer friend = null!;

    public E0462_Stage04() => flightSeconds = 1.5f;

    protected override Task Begin()
    {
        SoundLoader.PlayFromKey(E0462_SoundKey.kr_E0462_po_01);
        return table.Deal(Visit);
    }

    /// <summary>It shakes its head as long as it tells why something is no hen.</summary>
    protected override void React(LessonCard thing)
    {
        base.React(thing);
        if (!thing.kind.Equals(FarmKind.Hen))
            robot.figure.State.Set(0, "wrong", loop: true);
    }

    /// <summary>One hears first how it knows a hen.</summary>
    protected override async Task Keep(LessonCard card, DropPlace slots)
    {
        await SoundLoader.Quiet(Visit);
        await base.Keep(card, slots);
    }

    protected override Task Comment(LessonCard card, bool isKept) => isKept ? Say(Game.Random.Pick(s_praise)) : Task.CompletedTask;

    /// <summary>What is no hen stays until that is said.</summary>
    protected override async Task Refuse(LessonCard card)
    {
        await SoundLoader.Quiet(Visit);
        await Say(E0462_SoundKey.kr_E0462_pam_08);
        robot.Rest();
        await base.Refuse(card);
    }

    protected override async Task Finish()
    {
        await Present(s_middle, E0462_SoundKey.kr_E0462_pam_09, ComeSeconds);
        await Pause(BreathSeconds);
        await Say(E0462_SoundKey.kr_E0462_po_02);
        await Pause(BreathSeconds);
        robot.Celebrate(s_middle, [friend]);
        Node.Effect(Particles.Clear).PlayOnce();
        await Say(E0462_SoundKey.kr_E0462_pam_16);
        await Say(E0462_SoundKey.kr_E0462_pam_10);
        SoundLoader.StopBGM(0.5f);
    }
}
