namespace Tovana.Contents.Coding.C1265;

/// <summary>A job that the child can try.</summary>
/// <param name="Thing">What belongs to it.</param>
/// <param name="Line">The key of what is said of it.</param>
/// <param name="Hat">What one wears on the head there, if anything.</param>
public sealed record Job(Picture Thing, string Line, Color Color, Picture? Hat = null);

/// <summary>All jobs, in the order of their games.</summary>
internal static class Jobs
{
    public static IReadOnlyList<Job> All { get; } =
    [
        new(Pictures.Get("guide dog"), C1265_SoundKey.kr_c1265_na3_11, Colors.Orange),
        new(Pictures.Get("camera"), C1265_SoundKey.kr_c1265_na3_12, Colors.Blue),
        new(Pictures.Get("tractor"), C1265_SoundKey.kr_c1265_na3_13, Colors.Green, Hats.Straw),
        new(Pictures.Get("croissant"), C1265_SoundKey.kr_c1265_na3_14, Colors.Yellow, Hats.Cook),
        new(Pictures.Get("t-shirt"), C1265_SoundKey.kr_c1265_na3_15, Colors.Pink),
        new(Pictures.Get("ballet shoes"), C1265_SoundKey.kr_c1265_na3_16, Colors.Purple),
    ];
}
