namespace Tovana.Contents.Exp.E0463;

/// <summary>The child touches a card, and the robot puts it where it belongs. It knows hens, horses and sheep now.</summary>
public sealed class E0463_Stage03 : FilingStage
{
    private const float BreathSeconds = 1, PartySeconds = 4;

    /// <summary>Where the robot celebrates.</summary>
    private static readonly Vector2 s_middle = new(0, -610);

    public SkeletonRenderer friend = null!;

    public E0463_Stage03() => flightSeconds = 1.5f;

    protected override Task Begin()
    {
        BeginTask(E0463_SoundKey.kr_E0463_bi_01);
        return table.Deal(Visit);
    }

    /// <summary>One hears first where a card belongs.</summary>
    protected override async Task Keep(LessonCard card, DropPlace slots)
    {
        await SoundLoader.Quiet(Visit);
        await base.Keep(card, slots);
    }

    /// <summary>There is more to sort: it is glad when all is done.</summary>
    protected override void Rejoice() => robot.Rest();

    protected override async Task Finish()
    {
        await Pause(BreathSeconds);
        await Present(s_middle, E0463_SoundKey.kr_E0463_pam_10);
        await Pause(BreathSeconds);
        robot.Come(s_middle, "dance");
        await Say(E0463_SoundKey.LikesSorting);
        await Pause(BreathSeconds);
        robot.Celebrate(s_middle, [friend]);
        Node.Effect(Particles.Clear).PlayOnce();
        await Pause(PartySeconds);
        SoundLoader.StopBGM(0);
    }
}
