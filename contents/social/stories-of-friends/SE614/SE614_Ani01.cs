namespace Tovana.Contents.Social.SE614.Scripts.Animation;

/// <summary>A tower of blocks falls down, and two build it up again.</summary>
public sealed class SE614_Ani01 : SE614_Ani
{
    private const float Side = 92, FallSeconds = 0.7f, BuildSeconds = 0.35f;

    /// <summary>Where a block lies on the ground, seen from the tower, and how it is turned.</summary>
    private static readonly (Color Color, Vector2 Fallen, float Angle)[] s_blocks =
    [
        (Colors.Blue, new(10, 0), 0),
        (Colors.Yellow, new(-150, -26), 12),
        (Colors.Red, new(132, -30), -20),
        (Colors.Green, new(-60, -74), -8),
        (Colors.Purple, new(70, -86), 25),
    ];

    private readonly List<Node> _blocks = [];

    /// <summary>Where the lowest block stands.</summary>
    public Vector2 tower;

    public override async Task BeforeRecord(CancellationToken visit)
    {
        sad.State.PlayOnce("clear");
        await SoundLoader.Say(SE614_SoundKey.kr_se614_fch_01, visit);
        SoundLoader.PlaySfxFromKey(SE614_SoundKey.clatter);
        foreach (var (block, (_, fallen, angle)) in _blocks.Zip(s_blocks))
        {
            block.JumpTo(tower + fallen, 60, FallSeconds);
            block.TurnLocalTo(angle, FallSeconds);
        }
        sad.State.PlayOnce("surprise");
        await Tell(SE614_SoundKey.kr_se614_na_01, visit);
        sad.Feel(Mood.Sad);
        await Tell(SE614_SoundKey.kr_se614_ch_01, visit);
    }

    public override async Task AfterRecord(CancellationToken visit)
    {
        sad.Feel(Mood.Glad);
        await friend.Go(new(tower.X - 190, friend.Node.Position.Y, 0), Gait.Run, visit);
        foreach (var (i, block) in _blocks.Index())
        {
            (i % 2 == 0 ? sad : friend).State.PlayOnce("push");
            block.TurnLocalTo(0, BuildSeconds);
            await block.JumpTo(Place(i), 120, BuildSeconds).Finished(visit);
            SoundLoader.PlaySfxFromKey(SE614_SoundKey.click);
        }
        foreach (var one in new[] { sad, friend })
            one.State.PlayOnce("clear");
        await SoundLoader.Say(SE614_SoundKey.kr_se614_na_05, visit);
    }

    protected override void OnCreate()
    {
        foreach (var (i, (color, _, _)) in s_blocks.Index())
            _blocks.Add(Node.Picture(Draw(color), Place(i), Side, order: 14 + i).Node);
    }

    private static Picture Draw(Color color) => Picture.Draw($"building block {color}", 100, 100, p =>
    {
        p.Solid(Craft.Box(0, 0, 96, 96, 14), color, 10);
        p.Fill(Shape.Circle(24), color.Lighter(0.35f));
    });

    private Vector2 Place(int index) => tower + new Vector2(index % 2 == 0 ? 0 : 8, index * Side);
}
