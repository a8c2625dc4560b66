namespace Tovana.Contents.Coding.C0963;

/// <summary>A car: one hears its engine, and on the turntable it shows itself from all sides.</summary>
public sealed class C0963PawnController : MakePathBasePawnController
{
    private const float TurnSeconds = 4;

    /// <summary>Once around, to either side.</summary>
    private static readonly float[] s_turns = [360, -360];

    private static readonly Picture s_headlights = Picture.Draw("headlights", 200, 160, static p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Rounded(12, new(-90, side * 34), new(90, (side * 34) + 34), new(90, (side * 34) - 34)), Color.Rgb(0xFFF3B0, 0.55f));
    });

    /// <summary>On which it stands in the end.</summary>
    public Node turntable = null!;

    private Noise _engine = null!;
    private Node _headlights = null!;

    public override async Task Go(Walk walk, CancellationToken token)
    {
        _engine.Begin(C0963_SoundKey.PawnWalk1St);
        await base.Go(walk, token);
        _engine.Fade(token).Forget();
    }

    public override void Hesitate()
    {
        SoundLoader.PlaySfxFromKey(C0963_SoundKey.PawnStop);
        Node.ShakePlace(new(14, 0));
    }

    public override void Cheer()
    {
        base.Cheer();
        _headlights.IsSwitchedOn = true;
        var turn = s_turns.ExPick();
        foreach (var one in new[] { Node, turntable })
            one.SpinBy(turn, TurnSeconds).Ease(Ease.InOutSine);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _engine = Node.Add<Noise>();
        _headlights = Node.Picture(s_headlights, new(120, 0), 90, order: 29).Node;
        _headlights.IsSwitchedOn = false;
    }
}
