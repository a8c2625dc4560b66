using Tovana.Contents.Math.MO618;

namespace Tovana.Contents.Math.MO628;

/// <summary>Six toy trains with white wagons. Each wagon gets the paint with the answer to its sum, some of which take away.</summary>
public sealed class MO628Scene : MO618Scene
{
    private const float RailsY = -226, EngineSize = 0.95f;

    protected override IReadOnlyList<Round> Rounds => field ??=
    [
        new(Backdrops.Garden, [4], ("3 + 1 = 4", "cat-face"), ("5 - 1 = 4", "dog-face")),
        new(Backdrops.Meadow.In(Season.Spring), [2], ("1 + 1 = 2", "rabbit-face"), ("8 - 6 = 2", "cow-face"), ("3 - 1 = 2", "pig-face")),
        new(Backdrops.CropField.In(Season.Autumn), [5, 6], ("9 - 4 = 5", "fox"), ("2 + 3 = 5", "mouse-face")),
        new(Backdrops.SnowField, [7, 5], ("2 + 5 = 7", "polar-bear"), ("8 - 3 = 5", "penguin"), ("4 + 3 = 7", "koala")),
        new(Backdrops.ToyRoom, [6, 7, 8], ("6 + 2 = 8", "panda"), ("7 - 1 = 6", "frog"), ("9 - 1 = 8", "monkey-face")),
        new(Backdrops.Beach.At(Daytime.Evening), [3, 6, 9], ("2 + 7 = 9", "lion"), ("8 - 5 = 3", "tiger-face"), ("7 - 4 = 3", "hamster")),
    ];

    protected override Color Cover => Color.Rgb(0xF4A9A0);

    protected override void Build() => Build<MO628_Stage>(static (stage, round, places) =>
    {
        stage.Node.Picture(s_rails, new(0, RailsY - 20), order: 8);
        stage.targets = [.. round.Papers.Zip(places, (wagon, x) => Wagon(stage.Node, wagon.Sum, wagon.Thing, x))];
        var engine = Vehicles.Get("train");
        stage.engine = stage.Node.Figure(engine, new(places[^1] + ((s_size.X + (engine.Bounds.Width * EngineSize)) / 2), RailsY), EngineSize, order: 12);
    });

    private static readonly Vector2 s_size = new(384, 350);

    private static MO618_DrawPaper Wagon(Node stage, string sum, string passenger, float x)
    {
        var node = new Node(passenger, stage) { LocalPosition = new(x, RailsY + (s_size.Y / 2), 0) };
        node.Area(s_size);
        var white = node.Picture(Look(passenger, null), default, s_size.Y, order: 10);
        return node.Add<MO618_DrawPaper>().Draw(white, color => Look(passenger, color), s_size.Y, sum, new(0, -50));
    }

    /// <summary>A wagon with somebody at its window, and room for a sum.</summary>
    private static Picture Look(string passenger, Color? paint) => Picture.Draw($"wagon of {passenger} {paint}", s_size.X, s_size.Y, p =>
    {
        var (color, dark) = (paint ?? Color.Rgb(0xF4F2FA), Color.Rgb(0x4A4F68));
        p.Fill(Craft.Box(0, -122, 384, 16, 6), dark);
        p.Solid(Craft.Box(0, 8, 364, 250, 26), color, 14);
        p.Fill(Craft.Box(0, 138, 376, 30, 15), paint is null ? Color.Rgb(0xC9C5DC) : color.Darker(0.25f));
        var window = Craft.Box(0, 62, 176, 118, 22);
        p.Fill(Craft.Box(0, 62, 192, 134, 28), Color.White);
        p.Fill(window, Color.Rgb(0xBFE6F7));
        p.Within(window, p => p.Draw(Pictures.Get(passenger), Rect.Around(new(0, 50), new(118))));
        p.Fill(Craft.Box(0, -50, 344, 82, 20), Color.Rgb(0xFFFDF6));
        foreach (var x in new[] { -112, 112 })
        {
            p.Fill(Shape.Circle(new(x, -137), 38), dark);
            p.Fill(Shape.Circle(new(x, -137), 18), Color.Rgb(0xC7CCDA));
        }
    });

    private static readonly Picture s_rails = Picture.Draw("rails below a train", 2400, 52, static p =>
    {
        p.Fill(Craft.Box(0, -4, 2400, 44, 0), Color.Rgb(0xB9B1A6));
        for (var x = -1180; x < 1200; x += 60)
            p.Fill(Craft.Box(x, -6, 38, 16, 4), Color.Rgb(0x8A6648));
        p.Fill(Craft.Box(0, 16, 2400, 12, 0), Color.Rgb(0x6B7288));
    });
}
