namespace Tovana.Contents.Math.Measuring;

/// <summary>Writes measures as they stand on signs and displays.</summary>
public static class Measures
{
    /// <summary>120 is "1 m 20 cm".</summary>
    public static string Length(int centimetres) => Of(centimetres, 100, "m", "cm");

    /// <summary>1200 is "1 L 200 ml".</summary>
    public static string Volume(int millilitres) => Of(millilitres, 1000, "L", "ml");

    /// <summary>750 is "750 g"; from a thousand grams on there are only whole kilograms.</summary>
    public static string Weight(int grams) => grams < 1000 ? $"{grams} g" : $"{grams / 1000} kg";

    private static string Of(int amount, int size, string large, string small) => (amount / size, amount % size) switch
    {
        (0, var rest) => $"{rest} {small}",
        (var whole, 0) => $"{whole} {large}",
        var (whole, rest) => $"{whole} {large} {rest} {small}",
    };
}
