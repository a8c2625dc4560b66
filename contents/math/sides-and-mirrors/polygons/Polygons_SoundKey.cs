namespace Tovana.Contents.Math.Polygons;

public static partial class Polygons_SoundKey
{
    /// <summary>Tells how many sides the shapes have that are looked for.</summary>
    public static string LooksFor(IEnumerable<int> sides) => sides.Distinct().ToArray() is [var one] ? Wants.Of(one) : Wants3or4;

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
