namespace Tovana.Contents.Math.Polygons;

public static partial class Polygons_SoundKey
{
    /// <summary>Says how many sides a shape has.</summary>
    public static string Has(int sides) => $"Has{sides}";

    /// <summary>Says how many sides are looked for.</summary>
    public static string Wants(int sides) => $"Wants{sides}";

    /// <summary>Names a shape with so many sides.</summary>
    public static string Name(int sides) => sides switch
    {
        3 => kr_ms410_na4_09,
        4 => kr_ms410_na4_10,
        5 => kr_ms410_na4_11,
        6 => kr_ms410_na4_12,
        _ => kr_ms410_na4_13,
    };
}
