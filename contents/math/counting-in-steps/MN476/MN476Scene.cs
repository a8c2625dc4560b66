namespace Tovana.Contents.Math.MN476;

/// <summary>A cart that takes fruit by the five, from ten apples to fifty bananas.</summary>
public sealed class MN476Scene : CartScene
{
    private const string Coconut = "coconut";

    private static readonly (int Answer, string Fruit, Backdrop Where, SkeletonData Driver, Color Color, float Height, float Loaded, string Closing, string[] Opening)[] s_rounds =
    [
        (2, "red-apple", Backdrops.Orchard.In(Season.Autumn), Guests.Get("bear"), Colors.Red, 100, 0.8f, MN476_SoundKey.narr_17, [MN476_SoundKey.narr_2, MN476_SoundKey.narr_13, MN476_SoundKey.narr_15]),
        (3, "strawberry", Backdrops.Garden.In(Season.Spring), Guests.Get("rabbit"), Colors.Pink, 92, 0.72f, MN476_SoundKey.narr_20, [MN476_SoundKey.narr_2, MN476_SoundKey.narr_18]),
        (4, Coconut, Backdrops.Beach, Guests.Get("monkey"), Colors.Blue, 76, 0.7f, MN476_SoundKey.narr_23, [MN476_SoundKey.narr_2, MN476_SoundKey.narr_21]),
        (6, "lemon", Backdrops.Park.At(Daytime.Evening), Guests.Get("koala"), Colors.Yellow, 74, 0.56f, MN476_SoundKey.narr_26, [MN476_SoundKey.narr_2, MN476_SoundKey.narr_24]),
        (10, "banana", Backdrops.DinosaurLand, Animals.Get("dinosaur"), Colors.Green, 62, 0.66f, MN476_SoundKey.narr_29, [MN476_SoundKey.narr_2, MN476_SoundKey.narr_27]),
    ];

    protected override int Size => 5;

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xF9D9A0));
        foreach (var round in s_rounds)
            scene.Stage<CartStage>(stage =>
            {
                Fill(stage, round.Answer, new(595, -240), round.Color, round.Closing, round.Opening);
                round.Where.AddTo(stage.Node);
                stage.loadedSize = round.Loaded;
                var rows = round.Answer > 4 ? 2 : 1;
                var waiting = Arrange.Rows(round.Answer, rows, new(round.Height * 3.55f, round.Height * 2.9f));
                var rack = Rack(round.Answer / rows * round.Height * 3.55f, rows, round.Height);
                stage.Node.Picture(rack, new(0, RackTop - (rack.Size.Y / 2)), order: 5);
                var middle = RackTop - 40 - (rows * round.Height * 1.45f);
                Load(stage, round.Driver, round.Fruit == Coconut ? s_coconut : Pictures.Get(round.Fruit), round.Color, round.Height, [.. waiting.Select(at => at + new Vector2(0, middle))], Cart);
            });
        scene.CountsOpening();
    }

    private const float RackTop = 370;

    /// <summary>As it falls from the tree: open halves look like stones, as small as they are here.</summary>
    private static readonly Picture s_coconut = Picture.Draw("whole coconut", 100, 100, static p =>
    {
        var (nut, shell) = (Shape.Circle(46), Color.Rgb(0x9A6238));
        p.Solid(nut, shell, 8);
        p.Within(nut, p =>
        {
            foreach (var x in new[] { -34, -12, 10, 32 })
                p.Stroke(Shape.Draw(o => o.Move(x - 12, -50).Curve(x - 6, 0, x + 12, 50)), shell.Darker(0.12f), 4);
        });
        foreach (var at in new Vector2[] { new(8, 26), new(25, 17), new(11, 9) })
            p.Fill(Shape.Circle(at, 6), shell.Darker(0.45f));
    });

    /// <summary>Boards between two posts that stand on the ground.</summary>
    private static Picture Rack(float width, int rows, float height) => Picture.Draw($"rack {width} {rows}", width + 60, 620, p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Box(Rect.Around(new(side * ((width / 2) + 10), 0), new(26, 620)), 10), Color.Rgb(0x9C6238));
        for (var row = 1; row <= rows; row++)
        {
            var y = 310 - 40 - (row * height * 2.9f) + (height * 0.22f);
            p.Fill(Shape.Box(Rect.Around(new(0, y - 8), new(width + 50, 26)), 8), Color.Rgb(0x8A5530));
            p.Fill(Shape.Box(Rect.Around(new(0, y), new(width + 50, 20)), 8), Color.Rgb(0xC98B55));
        }
    });

    private static Picture Cart(Vector2 size) => Picture.Draw($"fruit cart {size}", size.X + 120, size.Y + 20, p =>
    {
        p.Stroke(Shape.Draw(o => o.Move(-size.X / 2, 0).Line((-size.X / 2) - 50, 30)), Color.Rgb(0x8A5530), 16);
        p.Fill(Shape.Box(Rect.Around(default, size), 24), Color.Rgb(0x9C6238));
        p.Fill(Shape.Box(Rect.Around(new(0, 6), size - new Vector2(0, 12)), 24), Color.Rgb(0xD99A63));
        p.Fill(Shape.Box(Rect.Around(new(0, 4), size - new Vector2(34)), 16), Color.Rgb(0xFBE7CB));
    });
}
