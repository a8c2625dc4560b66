namespace Tovana.Contents.Logic.LM602;

/// <summary>A narrow house with room for one door, which stands on the middle of its lower edge.</summary>
public static class SmallHouse
{
    public const float Width = 334, Height = 530;

    private const float Wall = 306, Foot = -Height / 2, Eaves = 95, Top = 255;

    public static Picture Draw(HouseRoof roof, Color color) => Picture.Draw($"small house {roof} {color}", Width, Height, p =>
    {
        var (wall, deep) = (color.Lighter(0.62f), color.Darker(0.14f));
        if (roof == HouseRoof.Dome)
        {
            var dome = Shape.Draw(static o => o.Move(-Wall / 2, Foot).Line(-Wall / 2, 50).Curve(-Wall / 2, 240, Wall / 2, 240, Wall / 2, 50).Line(Wall / 2, Foot).Close());
            p.Solid(dome, wall, 12);
            p.Within(dome, p =>
            {
                for (var y = 170; y > 90; y -= 42)
                    p.Fill(Craft.Box(0, y, Wall, 7), deep.Lighter(0.4f));
            });
            p.Solid(Shape.Circle(new(0, 206), 24), color, 6);
            return;
        }
        var body = Craft.Box(0, (Foot + Eaves) / 2, Wall - 20, Eaves - Foot + 20, 6);
        p.Solid(body, wall, 12);
        switch (roof)
        {
            case HouseRoof.Pointed:
                p.Solid(Craft.Box(84, 185, 40, 100, 5), Color.Rgb(0xC9785A), 6);
                p.Solid(Shape.Rounded(18, new(-Width / 2, Eaves), new(Width / 2, Eaves), new(0, Top)), color, 12);
                p.Fill(Shape.Circle(new(0, 150), 25), Color.White);
                p.Fill(Shape.Circle(new(0, 150), 17), Color.Rgb(0xFFE08A));
                break;
            case HouseRoof.Striped:
                p.Within(body, p =>
                {
                    for (var x = -125; x <= 125; x += 50)
                        p.Fill(Craft.Box(x, 0, 25, Height), color.Lighter(0.2f));
                });
                p.Solid(Shape.Rounded(12, new(-Width / 2, Eaves), new(Width / 2, Eaves), new(Width / 2, Eaves + 22), new(0, Top - 20), new(-Width / 2, Eaves + 22)), color, 12);
                break;
            default:
                p.Solid(Craft.Box(0, Eaves + 22, Width - 4, 60, 6), deep, 8);
                for (var x = -120; x <= 120; x += 80)
                    p.Solid(Craft.Box(x, Eaves + 70, 48, 56, 5), deep, 8);
                break;
        }
    });
}
