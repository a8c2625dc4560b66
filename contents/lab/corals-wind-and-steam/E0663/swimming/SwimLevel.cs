using static Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Contents.Exp.E0663;

/// <summary>A way through the sea, with one or two corals to mend.</summary>
/// <param name="Task">The key of what is asked for.</param>
/// <param name="Clear">The key of what is said at the end.</param>
internal sealed record SwimLevel(bool IsEvening, string Friend, string Task, string Clear, params IReadOnlyList<ScriptStep> Steps)
{
    private const float CoralSize = 0.68f, FriendSize = 0.62f, EdgeWidth = 16, RockSize = 0.8f;

    /// <summary>All that are broken look like the one on the block; a pale fan would be taken for a shell.</summary>
    private const int Broken = 0;
    private const int CoralOrder = 12;

    /// <summary>The other way, where there are two.</summary>
    private IReadOnlyList<ScriptStep> AroundRock { get; init; } = [];

    public static IReadOnlyList<SwimLevel> All =>
    [
        new(false, "green fish", E0663_SoundKey.Narration10, E0663_SoundKey.Swim1, Right, Right, Up, SwimAct.Mend),
        new(false, "turtle", E0663_SoundKey.Narration11, E0663_SoundKey.Swim2, Up, Up, Right, Right, SwimAct.Mend) { AroundRock = [Right, Right, Up, Up, SwimAct.Mend] },
        new(true, "squid", E0663_SoundKey.Narration12, E0663_SoundKey.Swim3, Right, SwimAct.Mend, Right, Down, Right, SwimAct.Mend),
        new(true, "pink fish", E0663_SoundKey.Narration13, E0663_SoundKey.Swim4, Left, Left, Up, SwimAct.Mend, Left, Left, SwimAct.Mend),
    ];

    public void Lay(E0663SwimGame stage, bool isFirst)
    {
        stage.Node.Picture(Reef.Floor(IsEvening), default, order: -1);
        stage.Node.Add<NextMark>();
        stage.otherAnswer = AroundRock;
        stage.AddTiles(static _ => s_tile, Steps);
        if (AroundRock.Count > 0)
        {
            var middle = stage.tileMap.Node.Position.AsVector2();
            stage.Keep(Rect.Around(middle, new(stage.Cell)));
            stage.Node.Picture(Pictures.Get("rock"), middle, stage.Cell * RockSize, CoralOrder);
        }
        stage.AddPawn(Cast.Bimo).Dive();
        stage.AddGoal(Animals.Get(Friend));
        stage.goal.Get<SkeletonRenderer>()!.Size *= FriendSize;
        stage.corals = stage.Spots.Select(tile => (tile, Add(stage.tiles[tile].Node))).ToDictionary();
        stage.Around((Corals.Get(4), 190), (Corals.Get(1), 200), (Corals.Get(2), 170), (Corals.Get(5), 180));
        stage.Strew((Pictures.Get("spiral-shell"), 70), (Reef.Starfish, 76), (Corals.Get(3), 90));
        stage.bubbles = stage.Node.Effect(Particles.Bubbles);
        stage.AddSlots(Steps.Count, [.. TileWalkStage.Arrows(Right, Up, Left, Down), new(SwimAct.Mend, Corals.Get(Broken), Colors.Red)]);
        stage.AddHint();
        (stage.task, stage.clear, stage.showsHand, stage.showsArrows) = (Task, Clear, isFirst, isFirst);

        (Node Pale, SpriteRenderer Edge, Node Living) Add(Node tile)
        {
            var (pale, edge) = (Coral(tile, Corals.Pale(Broken)), Corals.Pale(Broken).Outline(Colors.Yellow, EdgeWidth));
            var light = pale.Picture(edge, default, edge.Size.Y * stage.Cell * CoralSize / Corals.Size, CoralOrder - 1);
            light.ExSetAlpha(0);
            return (pale, light, Coral(tile, Corals.Get(Broken)));
        }

        Node Coral(Node tile, Picture look) => tile.Picture(look, new(stage.Cell * 0.16f, stage.Cell * 0.12f), stage.Cell * CoralSize, CoralOrder).Node;
    }

    private static readonly Picture s_tile = Picture.Draw("sand under water", 140, 140, static p =>
    {
        var sand = Craft.Box(0, 0, 132, 132, 36);
        p.Fill(sand, Color.Rgb(0xD9A868));
        p.Stroke(Craft.Box(0, 0, 120, 120, 30), Color.White.WithAlpha(0.55f), 6);
        foreach (var (x, y) in new[] { (-30, 24), (26, -30), (34, 30), (-24, -28) })
            p.Fill(Shape.Circle(new(x, y), 5), Color.Rgb(0xB98547));
    });
}
