namespace Tovana.Contents.Exp.E0162;

/// <summary>How papa bear looks when he walks in his sleep.</summary>
internal static class SleepWalk
{
    public static void CloseEyes(SkeletonRenderer papa) => papa.Feel(Mood.Proud, Mood.Calm);
}
