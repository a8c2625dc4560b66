namespace Tovana.Contents.Math.Polygons;

public static partial class Polygons_SoundKey
{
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
