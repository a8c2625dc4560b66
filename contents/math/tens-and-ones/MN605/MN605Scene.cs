using Tovana.Contents.Math.MN605.Scripts;

namespace Tovana.Contents.Math.MN605;

/// <summary>Four places where friends look for their blocks.</summary>
public sealed class MN605Scene : Lecture
{
    private const float StartX = -430, GoalX = 265, BlockSize = 37, FriendX = GoalX + 205;

    private static readonly (Backdrop Place, uint Line, int[] Numbers, int[] Goals, SkeletonData[] Friends)[] s_rounds =
    [
        (Backdrops.Meadow, 0xFF8A3C, [12, 15, 11], [11, 12, 15], [Cast.Bimo, Cast.Vezez, Cast.Vezo]),
        (Backdrops.ConstructionSite, 0x8E6BE0, [16, 20, 13], [20, 13, 16], [Guests.Get("dog"), Guests.Get("pig"), Guests.Get("tiger")]),
        (Backdrops.Classroom, 0xE8503A, [14, 24, 19, 21], [21, 14, 24, 19], [Guests.Get("girl"), Guests.Get("boy"), Guests.Get("cat"), Guests.Get("robot")]),
        (Backdrops.Castle, 0x3D8BE0, [23, 17, 28, 22], [22, 28, 17, 23], [Guests.Get("princess"), Guests.Get("lion"), Guests.Get("fairy"), Guests.Get("frog")]),
    ];

    public override IEnumerable<int> Numbers => s_rounds.SelectMany(static round => round.Numbers);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xC4E3F7));
        foreach (var round in s_rounds)
            scene.Stage<MN605_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node);
                stage.line = stage.Node.Add<LiveLine>(line => (line.Color, line.Width, line.SortingOrder, line.Ends) = (Color.Rgb(round.Line), 18, 9, EdgeOf));
                var apart = round.Numbers.Length > 3 ? 235 : 300;
                float RowY(int row) => ((((round.Numbers.Length - 1) / 2f) - row) * apart) - 45;
                // Elsewhere in each play, and never side by side.
                var rows = Game.Current.Random.Shuffle(Enumerable.Range(0, round.Numbers.Length));
                stage.pairs = [.. round.Numbers.Select((number, i) => Pair(stage.Node, number, round.Friends[i], round.Place, RowY(rows[i]), RowY(rows[Array.IndexOf(round.Goals, number)]), MathF.Min(210, apart - 55)))];
                stage.correctParticle = stage.Node.Effect(Particles.Stars, order: 60);
                stage.clearParticle = stage.Node.Effect(Particles.Clear, order: 70);
            });
    }

    /// <summary>Lines run between the trays and the signs, and behind none of them.</summary>
    private static Vector3 EdgeOf(Node thing)
    {
        var half = thing.Position.X < 0 ? s_tray.Size.X / 2 : -s_sign.Size.X / 2;
        return thing.Position + new Vector3(half, 0, 0);
    }

    private static MN605_Pair Pair(Node stage, int number, SkeletonData friend, Backdrop place, float startY, float goalY, float friendHeight)
    {
        var start = stage.Picture(s_tray, new(StartX, startY), order: 10).OnPosts().Node;
        start.Name = $"blocks {number}";
        start.Area(s_tray.Size);
        // Rods lie above the ones: together they fill the middle of the tray.
        start.Blocks(number, new(0, number % 10 == 0 ? -75 : number > 19 ? -34 : -14), BlockSize, order: 12);
        var goal = stage.Picture(s_sign, new(GoalX, goalY), order: 10).OnPosts().Node;
        goal.Name = $"number {number}";
        // A line to the friend is a line to its sign.
        goal.Area(new(s_sign.Size.X + 220, s_sign.Size.Y), new(105, 0));
        goal.Words($"{number}", new(0, 3), 120, Colors.Ink, order: 12);
        var feet = goalY - 85;
        stage.Picture(s_ledge, new(FriendX, feet), order: 7);
        var figure = stage.Figure(friend, new(FriendX, feet), height: friendHeight, order: 8);
        figure.DressFor(place);
        return new(number, start, goal, figure);
    }

    private static readonly Picture s_tray = Tile("tray", 420, 205, Color.Rgb(0xD9A066)), s_sign = Tile("sign", 220, 190, Color.Rgb(0x5BB8A0));

    /// <summary>Where a friend stands, beside the sign.</summary>
    private static readonly Picture s_ledge = Picture.Draw("ledge of a friend", 250, 44, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, -6), new(240, 26)), 13), Color.Rgb(0x5BB8A0).Darker(0.25f));
        p.Fill(Shape.Box(Rect.Around(new(0, 2), new(240, 24)), 12), Color.Rgb(0x5BB8A0));
    });

    private static Picture Tile(string name, float width, float height, Color edge) => Picture.Draw($"{name} of equals", width, height, p =>
    {
        var area = Rect.Around(new(0, 4), new(width - 8, height - 14));
        p.Fill(Shape.Box(area, 34).Move(0, -8), edge.Darker(0.25f));
        p.Fill(Shape.Box(area, 34), edge);
        p.Fill(Shape.Box(area.Grow(-12), 24), Color.Rgb(0xFFFDF4));
    });
}
