namespace Tovana.Stock.Tests;

/// <summary>The eight colors whose names children learn, as one boy in twelve sees them: without green cones, or without red ones.</summary>
public sealed class ColorTests
{
    /// <summary>Two that are said to be different have to be so much apart (CIE76); red and green were 4 apart before they were told from each other.</summary>
    private const double Clear = 11;

    private static readonly string[] s_names = ["red", "orange", "yellow", "green", "blue", "purple", "pink", "brown"];

    /// <summary>What is left of the light (Viénot 1999): red and green are seen as one, mixed of both, and a trace of it comes with blue.</summary>
    [Theory]
    [InlineData("without green cones", 0.29275, 0.70725, -0.02234)]
    [InlineData("without red cones", 0.11238, 0.88762, 0.00401)]
    public void AnyTwoOfTheEightColorsDifferClearly(string sight, double red, double green, double blue)
    {
        var seen = Colors.Eight.Select(color =>
        {
            var (r, g, b) = (Light(color.R), Light(color.G), Light(color.B));
            var both = (red * r) + (green * g);
            return ToLab(both, both, (blue * r) - (blue * g) + b);
        }).ToArray();
        var alike =
            from i in Enumerable.Range(0, seen.Length)
            from j in Enumerable.Range(i + 1, seen.Length - i - 1)
            let apart = Math.Sqrt(Math.Pow(seen[i].L - seen[j].L, 2) + Math.Pow(seen[i].A - seen[j].A, 2) + Math.Pow(seen[i].B - seen[j].B, 2))
            where apart < Clear
            select $"{s_names[i]} and {s_names[j]} are only {apart:0.0} apart {sight}";
        Assert.Empty(alike);
    }

    private static double Light(float part) => part <= 0.04045 ? part / 12.92 : Math.Pow((part + 0.055) / 1.055, 2.4);

    private static (double L, double A, double B) ToLab(double red, double green, double blue)
    {
        var x = Curve(((0.4124 * red) + (0.3576 * green) + (0.1805 * blue)) / 0.9505);
        var y = Curve((0.2126 * red) + (0.7152 * green) + (0.0722 * blue));
        var z = Curve(((0.0193 * red) + (0.1192 * green) + (0.9505 * blue)) / 1.089);
        return ((116 * y) - 16, 500 * (x - y), 200 * (y - z));
    }

    private static double Curve(double part) => part > 0.008856 ? Math.Cbrt(part) : (7.787 * part) + (16 / 116.0);
}
