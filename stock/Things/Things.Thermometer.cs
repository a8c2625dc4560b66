namespace Tovana.Stock;

/// <content>What a <c>Thermometer</c> is made of.</content>
public static partial class Things
{
    /// <summary>How large a thermometer is, and how wide the tube for its column.</summary>
    public const float ThermometerWidth = 150, ThermometerHeight = 460, ThermometerTube = 30;

    /// <summary>Where the column begins, seen from the middle, and how high it can rise from there.</summary>
    public const float ThermometerZero = -122, ThermometerReach = 290;

    /// <summary>A thermometer on a board, with an empty tube.</summary>
    /// <param name="marks">Into how many parts its scale is divided.</param>
    public static Picture ThermometerBoard(int marks, Color? color = null) => Make(ThermometerWidth, ThermometerHeight, p =>
    {
        var board = color ?? Colors.Wood;
        p.Solid(Craft.Box(0, 0, ThermometerWidth - 6, ThermometerHeight - 6, 40), board, 11);
        p.Fill(Craft.Box(0, 4, ThermometerWidth - 34, ThermometerHeight - 42, 28), Color.Rgb(0xFFFDF8));
        for (var i = 0; i <= marks; i++)
            p.Fill(Craft.Box(i % 2 == 0 ? 38 : 33, ThermometerZero + (i * ThermometerReach / marks), i % 2 == 0 ? 28 : 18, 5, 2), Colors.Ink.WithAlpha(0.55f));
        p.Fill(Craft.Box(0, ThermometerZero + (ThermometerReach / 2) + 4, ThermometerTube + 14, ThermometerReach + 56, 24), Color.Rgb(0xD5DEEA));
        p.Fill(Shape.Circle(new(0, ThermometerZero - 38), 44), Color.Rgb(0xD5DEEA));
    }, $"{marks} {color}");

    /// <summary>What rises in the tube of a thermometer: white, to be coloured.</summary>
    public static Picture ThermometerColumn() => Make(ThermometerTube, 40, static p => p.Fill(Craft.Box(0, 0, ThermometerTube, 40), Color.White), "");

    /// <summary>The bulb below the tube of a thermometer: white, to be coloured.</summary>
    public static Picture ThermometerBulb() => Make(74, 74, static p => p.Fill(Shape.Circle(36), Color.White), "");
}
