namespace Tovana.Contents.Exp;

/// <summary>The high rock on which papa bear's family lives, where snow lies early.</summary>
internal static class BearRock
{
    /// <summary>Of the rock, from the ground to the snow on it. It begins at its left edge, and goes on beyond the screen.</summary>
    public const float Height = 640, Width = 1000;

    private const float HouseHeight = 250, FromEdge = 330, Sunk = 30;

    public static Backdrop Place { get; } = Backdrops.SnowField;

    private static float Ground => Place.Where(Stock.Place.Ground).Bottom;

    /// <summary>Where its house and the rock itself stand when the rock begins there.</summary>
    public static (Vector2 House, Vector2 Rock) At(float edge) =>
        (new(edge + FromEdge, Ground + Height + (HouseHeight / 2) - Sunk - 40), new(edge + (Width / 2), Ground + (Height / 2) - Sunk));

    public static void AddTo(Node stage, float edge)
    {
        var (house, rock) = At(edge);
        stage.Picture(Pictures.Get("house"), house, HouseHeight);
        stage.Picture(Cliff, rock, order: 1);
    }

    public static void AddTo(Storyboard story, float edge)
    {
        var (house, rock) = At(edge);
        story.Add(Pictures.Get("house"), house, HouseHeight);
        story.Add(Cliff, rock, Height, order: 1);
    }

    private static Picture Cliff { get; } = Picture.Draw("cliff", Width, Height, static p =>
    {
        const float Left = -Width / 2, Foot = -Height / 2;
        var (stone, snow) = (Color.Rgb(0x8E93AB), Color.Rgb(0xF7FBFF));
        var rock = Shape.Polygon(new(Left + 40, Foot), new(Left + 16, Foot + 150), new(Left + 50, Foot + 260), new(Left + 22, Foot + 390), new(Left + 48, Foot + 500), new(Left + 20, -Foot - 30), new(520, -Foot - 20), new(520, Foot));
        p.Fill(rock, stone);
        p.Within(rock, p =>
        {
            for (var i = 0; i < 15; i++)
            {
                var (x, y, width) = (Left + 110 + (i % 5 * 205) + (i / 5 % 2 * 80), Foot + 90 + (i / 5 * 190) + (i % 2 * 36), 150 + (i * 37 % 60));
                p.Fill(Craft.Box(x + 6, y - 8, width, 92, 30), stone.Darker(0.16f));
                p.Fill(Craft.Box(x, y, width, 92, 30), stone.Lighter(0.14f));
                if (i % 3 == 0)
                    p.Fill(Craft.Box(x, y + 46, width * 0.8f, 18, 9), snow.WithAlpha(0.9f));
            }
            p.Fill(Shape.Box(new(Left, Foot, 62, Height)), stone.Darker(0.25f).WithAlpha(0.45f));
        });
        p.Fill(Shape.Soft(new(Left + 4, -Foot - 42), new(Left + 30, -Foot - 6), new(-200, -Foot - 10), new(200, -Foot - 4), new(520, -Foot - 8), new(520, -Foot - 54), new(340, -Foot - 44), new(220, -Foot - 76), new(90, -Foot - 46), new(-60, -Foot - 72), new(-220, -Foot - 44), new(-360, -Foot - 70)), snow);
    });
}
