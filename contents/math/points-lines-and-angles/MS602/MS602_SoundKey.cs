namespace Tovana.Contents.Math.MS602.Scripts;

public static partial class MS602_SoundKey
{
    /// <summary>What is said when a line of this kind has been drawn or found.</summary>
    public static string NameOf(LineKind kind) => kind switch
    {
        LineKind.Segment => kr_ms602_na3_13,
        LineKind.Ray => kr_ms602_na3_14,
        _ => kr_ms602_na3_15,
    };

    /// <summary>Why this wasn't the line that was asked for.</summary>
    public static string ReasonOf(LineKind kind) => kind switch
    {
        LineKind.Segment => IsSegment,
        LineKind.Ray => IsRay,
        _ => IsStraight,
    };
}
