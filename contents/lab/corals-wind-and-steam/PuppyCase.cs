namespace Tovana.Contents.Exp;

/// <summary>The case of the puppy who isn't himself: who he is, who looks for clues, and where.</summary>
internal static class PuppyCase
{
    public static SkeletonData Puppy => Cast.Dodu;

    public static SkeletonData Detective => Cast.DetectiveZerodavi;

    public static Backdrop Garden => Backdrops.Garden;

    public static Backdrop Room => Backdrops.Bedroom;

    /// <summary>The puppy's face in this mood.</summary>
    public static Picture FaceOf(Mood mood) => Puppy.ToPicture(FacePart.Head, mood, 300);
}
