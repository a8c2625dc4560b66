using Tovana.Contents.Math.MN658.Scripts;

namespace Tovana.Contents.Math.MN658;

/// <summary>Three ways to a thousand, ten jumps each: over stones by ones, over ice by tens, over clouds by hundreds.</summary>
public sealed class MN658Scene : Lecture
{
    private const int Goal = 1000, Jumps = 10;

    private static readonly (Backdrop Place, SkeletonData Hero, int Step, Func<int, Picture> Tile, Color Button)[] s_rounds =
    [
        (Backdrops.Sea, Cast.Vezo, 1, static _ => Stone(), Colors.Orange),
        (Backdrops.IceFloes, Animals.Get("penguin"), 10, static _ => IceBlock(), Colors.Blue),
        (Backdrops.Sky.At(Daytime.Evening), Guests.Get("robot"), 100, static _ => Things.Cloud(360, 190), Colors.Purple),
    ];

    public override IEnumerable<int> Numbers => s_rounds.SelectMany(static round => Enumerable.Range(1, Jumps).Select(i => Goal - ((Jumps - i) * round.Step))).Distinct();

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF7B7D0));
        foreach (var round in s_rounds)
            scene.Stage<MN658_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node).Follow();
                stage.islands = IslandRow.Add(stage.Node, Goal - (Jumps * round.Step), Goal, new RowLook(round.Tile), new(-560, -80), round.Step);
                stage.hero = IslandHero.Add(stage.Node, round.Hero, height: 210);
                stage.button = PushButton.Add(stage.Node, round.Button);
                stage.button.Node.Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(0, -1), new(0, 160)));
                stage.successParticle = stage.Node.Effect(Particles.Stars, order: 70);
                stage.stageClearParticle = stage.Node.Effect(Particles.Confetti, order: 70);
            });
    }

    /// <summary>A flat stone in the water.</summary>
    internal static Picture Stone() => Picture.Draw("stone in the sea", 340, 230, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -78), new(336, 62))), Color.White.WithAlpha(0.5f));
        p.Fill(Shape.Soft(new(-142, 20), new(-90, 74), new(96, 74), new(146, 16), new(122, -84), new(-124, -84)), Color.Rgb(0x8A93A6));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 42), new(266, 76))), Color.Rgb(0xC3CAD6));
    });

    private static Picture IceBlock() => Picture.Draw("block of ice", 400, 270, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -100), new(396, 66))), Color.White.WithAlpha(0.5f));
        p.Fill(Shape.Rounded(24, new(-176, 50), new(176, 50), new(160, -112), new(-160, -112)), Color.Rgb(0x78BDEB));
        p.Fill(Shape.Rounded(20, new(-140, 10), new(-84, 10), new(-112, -84), new(-150, -84)), Color.White.WithAlpha(0.4f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 50), new(364, 84))), Color.Rgb(0xF4FCFF));
    });
}
