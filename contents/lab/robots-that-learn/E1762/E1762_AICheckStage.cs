using Tovana.Contents.Exp.E1762.Scripts;
using Tovana.Modules.RobotLessons;

namespace Tovana.Contents.Exp.E1762;

/// <summary>The robot shows what it has learned: it keeps each whale shark, and lets the others swim away.</summary>
public sealed class E1762_AICheckStage : TestStage
{
    private const float GatherSeconds = 1, ComeSeconds = 0.5f;

    /// <summary>Where the robot celebrates.</summary>
    private static readonly Vector3 s_middle = new(0, -400, 0);

    private static readonly string[]
        s_praise = [E1762_SoundKey.kr_E1762_pong_14, E1762_SoundKey.kr_E1762_ppi_29, E1762_SoundKey.kr_E1762_pong_15, E1762_SoundKey.kr_E1762_ppi_30, E1762_SoundKey.kr_E1762_pong_16],
        s_refusals = [E1762_SoundKey.kr_E1762_ppi_31, E1762_SoundKey.kr_E1762_ppi_32];

    /// <summary>Where the whale sharks go.</summary>
    public DropPlace box = null!;
    public CardTable table = null!;

    /// <summary>They look on, and are glad.</summary>
    public IReadOnlyList<SkeletonRenderer> friends = [];

    protected override bool IsOver => box.Pieces.Count == things.Count(static thing => thing.kind is Sighting.WhaleShark);

    protected override IEnumerable<Move> NextMoves() =>
        table.Lying.Where(static card => card.kind is Sighting.WhaleShark).Select(static card => new Move.Tap(card.Node));

    protected override Task Begin() => Task.WhenAll(table.Deal(Visit), Say(E1762_SoundKey.kr_E1762_ppi_25));

    protected override async Task Answer(LessonCard thing)
    {
        table.Take(thing);
        // What lies in the box isn't scanned again.
        thing.Node.Get<ClickableObject>()!.Enabled = false;
        var isRight = thing.kind is Sighting.WhaleShark;
        await Task.WhenAll(isRight ? Keep(thing, box) : Refuse(thing), Say(Game.Random.Pick(isRight ? s_praise : s_refusals)));
        if (!IsOver)
            await table.Deal(Visit);
    }

    /// <summary>The others go, and the robot comes to the middle, below all that it has found.</summary>
    protected override async Task Finish()
    {
        foreach (var other in table.Lying)
            other.Node.ExFadeActive(false, 0.4f);
        SoundLoader.PlaySfxFromKey(E1762_SoundKey.mn509_01_clear);
        foreach (var one in friends.Append(robot.figure))
            one.State.Set(0, "dance", loop: true);
        robot.figure.Node.MoveTo(s_middle, ComeSeconds);
        var line = Say(E1762_SoundKey.kr_E1762_ppi_33);
        foreach (var piece in box.Pieces)
        {
            piece.Node.Pulse();
            await Pause(GatherSeconds / 2);
        }
        await line;
        await Pause(GatherSeconds);
    }
}
