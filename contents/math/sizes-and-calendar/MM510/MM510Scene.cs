namespace Tovana.Contents.Math.MM510;

/// <summary>Four places full of animals. Two friends look for two kinds of them, and each one found goes into a graph.</summary>
public sealed class MM510Scene : ChartScene
{
    private const float ChartAt = 490, ChartY = 25, Feet = -515, FriendSize = 0.62f, AnimalHeight = 125, HeightWithWings = 175, FlightHeight = 60;

    private static readonly Vector2[] s_air =
        [new(-610, 10), new(-410, 185), new(-220, 0), new(-20, 170), new(180, 10), new(-610, 210), new(-410, -20), new(-215, 205), new(-20, -30), new(185, 205)];

    private static readonly Vector2[] s_ground = [new(-620, -215), new(-130, -330), new(-420, -190), new(80, -200), new(-160, -175), new(60, -350), new(250, -300), new(-290, -290)];

    private static readonly Round[] s_rounds =
    [
        new(Backdrops.Meadow.In(Season.Spring), "fly", (Cast.Bimo, Cast.Vezo), new("butterfly", 3), new("ladybug", 2, IsOnGround: true), new("bee", 2),
            MM510_Lines.Meadow),
        new(Backdrops.UnderWater, "swim", (Cast.Zerodavi, Cast.Komi), new("blue fish", 2), new("fish", 4), new("purple fish", 2), MM510_Lines.Sea),
        new(Backdrops.Garden, "idle", (Cast.Dozo, Cast.Ziri), new("chick", 4, IsOnGround: true), new("frog", 2, IsOnGround: true), new("mouse", 2, IsOnGround: true), MM510_Lines.Garden),
        new(Backdrops.Park.In(Season.Summer).At(Daytime.Evening), "fly", (Cast.Vezez, Cast.Rudov), new("dragonfly", 3), new("blue butterfly", 5), new("bee", 2), MM510_Lines.Park),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Colors.Orange);
        foreach (var round in s_rounds)
            scene.Stage<MM510Stage>(stage =>
            {
                round.Place.AddTo(stage.Node);
                var (air, ground) = (new Queue<Vector2>(Game.Current.Random.Shuffle(s_air)), new Queue<Vector2>(Game.Current.Random.Shuffle(s_ground)));
                var animals = new[] { round.Left, round.Right, round.Others }
                    .Select(herd => Enumerable.Range(0, herd.Count).Select(_ => Add(stage.Node, herd, (herd.IsOnGround ? ground : air).Dequeue(), round.Moves)).ToArray()).ToArray();
                stage.others = animals[2];
                stage.Chart(new(ChartAt, ChartY), new(Cell: 84, HasPictures: true),
                    new Kind(round.Left.Icon, round.Colors.Left, animals[0]), new Kind(round.Right.Icon, round.Colors.Right, animals[1]));
                stage.chart.Node.Get<SpriteRenderer>()!.OnPosts();
                stage.guides = [Friend(stage.Node, round.Friends.Left, -610, ChartAt - 110), Friend(stage.Node, round.Friends.Right, -390, ChartAt + 110)];
                (stage.intro, stage.task, stage.wrong, stage.analysis) = round.Lines;
            });
    }

    private static VisualTargetObject Add(Node stage, Herd herd, Vector2 at, string moves)
    {
        var data = Animals.Get(herd.Animal);
        var size = AnimalHeight / data.Bounds.Height;
        var figure = stage.Figure(data, at, size, order: 10 - (int)(at.Y / 100));
        figure.State.Set(0, herd.IsOnGround ? "idle" : moves, loop: true);
        // Whoever flies raises the wings above the body.
        var height = herd.IsOnGround ? AnimalHeight : HeightWithWings;
        var lift = !herd.IsOnGround && moves == "fly" ? FlightHeight : 0;
        figure.Node.Area(new(MathF.Max(130, data.Bounds.Width * size), height + 20), new(0, lift + (height / 2)));
        return figure.Node.Add<VisualTargetObject>();
    }

    private static VisualGuideObject Friend(Node stage, SkeletonData friend, float at, float besideChart)
    {
        var guide = VisualGuideObject.Add<VisualGuideObject>(stage, friend, new(at, Feet), FriendSize);
        guide.besideChart = new(besideChart, Feet);
        return guide;
    }

    private sealed record Herd(string Animal, int Count, bool IsOnGround = false)
    {
        public Picture Icon => Animals.Get(Animal).Icon();
    }

    private sealed record Round(Backdrop Place, string Moves, (SkeletonData Left, SkeletonData Right) Friends, Herd Left, Herd Right, Herd Others, (string Intro, string Task, string Wrong, string Analysis) Lines)
    {
        /// <summary>What is blue itself has blue boxes.</summary>
        public (Color Left, Color Right) Colors => Left.Animal.StartsWith("blue", StringComparison.Ordinal) ? (Stock.Colors.Blue, Stock.Colors.Orange) : (Stock.Colors.Orange, Stock.Colors.Blue);
    }
}
