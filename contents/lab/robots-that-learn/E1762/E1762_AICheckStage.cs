namespace Tovana.Contents.Exp.E1762;

/// <summary>The robot shows what it has learned: it keeps each whale shark, and lets the others swim away.</summary>
public sealed class E1762_AICheckStage : FilingStage
{
    private const float LastSeconds = 1;

    /// <summary>Where the robot celebrates.</summary>
    private static readonly Vector2 s_middle = new(0, -400);

    private static readonly string[]
        s_praise = [E1762_SoundKey.kr_E1762_pong_14, E1762_SoundKey.kr_E1762_ppi_29, E1762_SoundKey.kr_E1762_pong_15, E1762_SoundKey.kr_E1762_ppi_30, E1762_SoundKey.kr_E1762_pong_16],
        s_refusals = [E1762_SoundKey.kr_E1762_ppi_31, E1762_SoundKey.kr_E1762_ppi_32];

    /// <summary>They look on, and are glad.</summary>
    public IReadOnlyList<SkeletonRenderer> friends = [];

    protected override Task Begin()
    {
        BeginTask(E1762_SoundKey.kr_E1762_ppi_25);
        return table.Deal(Visit);
    }

    protected override Task Comment(LessonCard card, bool isKept) => Say(Game.Random.Pick(isKept ? s_praise : s_refusals));

    protected override async Task Finish()
    {
        Node.Effect(Particles.Clear, order: 100).PlayOnce();
        var shown = Present(s_middle, E1762_SoundKey.kr_E1762_ppi_33);
        robot.Celebrate(s_middle, friends);
        await shown;
        await Pause(LastSeconds);
    }
}
