namespace Tovana.Contents.Math.MN446;

/// <summary>Four trees with ten fruits each.</summary>
public sealed class MN446Scene : Lecture
{
    private const int Fruits = 10;

    private static readonly (string Fruit, Season Season, Daytime Time, uint Crown, uint Box)[] s_trees =
    [
        ("red-apple", Season.Autumn, Daytime.Day, 0x7DBB4E, 0xE3AE72),
        ("tangerine", Season.Summer, Daytime.Day, 0x4FA65C, 0x8FC7F2),
        ("lemon", Season.Spring, Daytime.Day, 0x6FBF6A, 0xB79BE8),
        ("pear", Season.Summer, Daytime.Evening, 0x5A9A62, 0xF4A6B8),
    ];

    /// <summary>In the crown, above the box and beside it.</summary>
    private static readonly Vector2[] s_branches =
    [
        new(-420, 120), new(-270, 260), new(-110, 150), new(40, 290), new(120, 110), new(260, 240), new(400, 120), new(-260, 60), new(-30, 40), new(270, 60),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xC9E89A));
        foreach (var round in s_trees)
            scene.Stage<MN446_Stage>(stage =>
            {
                Backdrops.Meadow.In(round.Season).At(round.Time).AddTo(stage.Node);
                stage.tree = stage.Node.Picture(Tree(Color.Rgb(round.Crown)), new(0, 30), 940, order: 5).Node;
                stage.fruits = [.. s_branches.Select((at, i) => Fruit(stage.Node, round.Fruit, at, i))];
                stage.woodPecker = stage.Node.Figure(Animals.Get("bird"), new(-135, -190), height: 150, order: 25);
                stage.woodPecker.Node.Name = "woodpecker";
                Box(stage, Color.Rgb(round.Box));
                stage.particleDone = stage.Node.Effect(Particles.Stars);
            });
    }

    private static void Box(MN446_Stage stage, Color color)
    {
        var crate = Crate(color);
        var box = stage.Node.Picture(crate, new(200, -350), order: 20).Node;
        // Fruit that is let go a little above it falls in.
        box.Area(new(940, 560), new(0, 110));
        var places = Arrange.Rows(Fruits, 2, new(118, 108));
        stage.box = box.Add<DropPlace>(place => (place.Room, place.TakesAlong, place.Spot) = (Fruits, true, i => places[i]));
        var card = Things.Card("", Color.White, 150, 150);
        stage.numImage = box.Picture(card, new(420, 0), order: 21).Node.Words("0", new(0, 3), 100, Color.Rgb(0xE8503A), order: 22);
    }

    private static LoosePiece Fruit(Node stage, string name, Vector2 at, int i)
    {
        var fruit = stage.Picture(Pictures.Get(name), at, 112, order: 30 + i).Node;
        fruit.Name = $"{name} {i + 1}";
        // That holds also above the box, and near the branch on which it hangs.
        return fruit.Add<LoosePiece>(static piece => piece.Touching = 110);
    }

    private static Picture Crate(Color color) => Picture.Draw($"crate {color}", 660, 260, p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, -6), new(650, 248)), 30), color.Darker(0.25f));
        p.Fill(Shape.Box(Rect.Around(new(0, 4), new(650, 240)), 30), color);
        foreach (var at in Arrange.Rows(Fruits, 2, new(118, 108)))
            p.Fill(Shape.Circle(at, 50), color.Darker(0.2f));
    });

    private static Picture Tree(Color crown) => Picture.Draw($"fruit tree {crown}", 1200, 940, p =>
    {
        p.Fill(Shape.Draw(static o => o.Move(-70, -470).Curve(-40, -300, -50, -150, -60, 60).Line(70, 60).Curve(50, -150, 50, -300, 90, -470).Close()), Color.Rgb(0x9A6A44));
        // Here the woodpecker sits.
        p.Stroke(Shape.Draw(static o => o.Move(-40, -240).Curve(-100, -222, -150, -222, -196, -214)), Color.Rgb(0x8A5F3C), 18);
        foreach (var (x, y, r) in new[] { (-360f, 90f, 190f), (360f, 90f, 190f), (-190f, 230f, 210f), (200f, 230f, 210f), (0f, 120f, 240f), (0f, 290f, 175f) })
            p.Fill(Shape.Circle(new(x, y - 10), r), crown.Darker(0.08f));
        foreach (var (x, y, r) in new[] { (-360f, 100f, 165f), (360f, 100f, 165f), (-190f, 245f, 180f), (200f, 245f, 180f), (0f, 130f, 215f), (0f, 300f, 150f) })
            p.Fill(Shape.Circle(new(x, y), r), crown);
    });
}
