namespace Tovana.Contents.Exp.E0463;

/// <summary>The child touches a card, and the robot puts it where it belongs. It knows hens, horses and sheep now.</summary>
public sealed class E0463_Stage03 : FilingStage
{
    /// <summary>Where the robot celebrates.</summary>
    private static readonly Vector2 s_middle = new(0, -610);

    public SkeletonRenderer friend = null!;

    public E0463_Stage03() => flightSeconds = 1.5f;

    protected override Task Begin()
    {
        SoundLoader.PlayBgm(E0463_SoundKey.BGM001);
        BeginTask(E0463_SoundKey.kr_E0463_bi_01);
        return table.Deal(Visit);
    }

    protected override async Task Finish()
    {
        await Present(s_middle, E0463_SoundKey.kr_E0463_pam_10);
        robot.Celebrate(s_middle, [friend]);
        Node.Effect(Particles.Clear).PlayOnce();
        await Say(E0463_SoundKey.LikesSorting);
        SoundLoader.StopBGM(0);
    }
}
