namespace Tovana.Contents.Math.MS603.Scripts;

public static partial class MS603_SoundKey
{
    /// <summary>The numbers with which angles are counted.</summary>
    public static IReadOnlyList<string> Count { get; } = [narr_18, narr_19, narr_20, narr_21, narr_22];
}
