namespace Tovana.Contents.Coding.C1165;

/// <summary>What the two boys of the play wear, behind the stage and in the photo.</summary>
internal static class Costumes
{
    public static void Put(SkeletonRenderer king, SkeletonRenderer magician)
    {
        king.Wear(Pictures.Get("crown"));
        magician.Wear(Pictures.Get("top hat"));
        magician.Hold(Pictures.Get("magic wand"), 130);
    }
}
