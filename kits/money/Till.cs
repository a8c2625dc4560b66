namespace Tovana.Modules.Money;

/// <summary>What stands on a shop's counter.</summary>
public static class Till
{
    /// <summary>A till with a large screen. Its drawer slides out below it.</summary>
    public static Picture Body { get; } = Picture.Draw("till", 620, 250, static p =>
    {
        var metal = Color.Rgb(0xF26D6D);
        p.Solid(Shape.Rounded(34, new(-296, -118), new(-262, 118), new(262, 118), new(296, -118)), metal, 16);
        p.Solid(Craft.Box(0, 28, 330, 140, 24), metal.Darker(0.28f), 0);
        p.Fill(Craft.Box(0, 28, 304, 114, 16), Color.Rgb(0x2F4A4A));
        p.Glint(Rect.Around(new(0, 74), new(270, 9)), 0.18f);
        for (var key = 0; key < 12; key++)
        {
            var (side, row, column) = (key < 6 ? -1 : 1, key % 3, key % 6 / 3);
            p.Solid(Craft.Box((side * 214) + ((column - 0.5f) * 46), 72 - (row * 42), 36, 30, 9), key == 11 ? Colors.Green : Colors.Cream, 5);
        }
        p.Fill(Craft.Box(0, -82, 520, 10, 5), metal.Darker(0.2f));
    });

    /// <summary>A price tag of paper on a string.</summary>
    public static Picture Tag { get; } = Picture.Draw("price tag", 320, 190, static p =>
    {
        var paper = Shape.Rounded(22, new(-150, 0), new(-92, 80), new(150, 80), new(150, -80), new(-92, -80));
        p.Lift(paper);
        p.Solid(paper, Color.Rgb(0xFFE27A), 9);
        p.Fill(Shape.Circle(new(-108, 0), 15), Color.Rgb(0xC98F3C));
        p.Fill(Shape.Circle(new(-108, 0), 9), Colors.Cream);
    });
}
