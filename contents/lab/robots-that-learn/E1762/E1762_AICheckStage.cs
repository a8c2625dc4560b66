namespace Tovana.Contents.Exp.E1762;

/// <summary>The robot shows what it has learned: it keeps each whale shark, and lets the others swim away.</summary>
public sealed class E1762_AICheckStage : FilingStage
{
    private const float SeenSeconds = 0.5f, BreathSeconds = 0.3f, LastSeconds = 4;

    /// <summary>Where the robot celebrates.</summary>
    private static readonly Vector2 s_middle = new(0, -400);

    private static readonly string[]
        s_praise = [E1762_SoundKey.kr_E1762_pong_14, E1762_SoundKey.kr_E1762_ppi_29, E1762_SoundKey.kr_E1762_pong_15, E1762_SoundKey.kr_E1762_ppi_30, E1762_SoundKey.kr_E1762_pong_16],
        s_refusals = [E1762_SoundKey.kr_E1762_ppi_31, E1762_SoundKey.kr_E1762_ppi_32];

    /// <summary>They look on, and are glad.</summary>
    public IReadOnlyList<SkeletonRenderer> friends = [];

    private Task _praise = Task.CompletedTask;

    protected override Task Begin()
    {
        BeginTask(E1762_SoundKey.kr_E1762_ppi_25);
        return table.Deal(Visit);
    }

    /// <summary>The robot is praised while the card flies.</summary>
    protected override async Task Keep(LessonCard card, DropPlace slots)
    {
        await Pause(SeenSeconds);
        _praise = Say(Game.Random.Pick(s_praise));
        await base.Keep(card, slots);
    }

    protected override async Task Comment(LessonCard card, bool isKept)
    {
        if (isKept)
        {
            await _praise;
            return;
        }
        await Pause(SeenSeconds);
        await Say(Game.Random.Pick(s_refusals));
    }

    protected override async Task Finish()
    {
        await Present(s_middle, E1762_SoundKey.kr_E1762_ppi_33);
        await Pause(BreathSeconds);
        Node.Effect(Particles.Clear, order: 100).PlayOnce();
        robot.Celebrate(s_middle, friends);
        await Pause(LastSeconds);
    }
}
