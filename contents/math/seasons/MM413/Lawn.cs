namespace Tovana.Contents.Math.MM413;

/// <summary>Where things are carried about in the garden, and which of them stand in front.</summary>
internal static class Lawn
{
    private const float Left = -560, Right = 700, Front = -290, Back = 95;

    /// <summary>Where something may be whose middle is so high above its foot.</summary>
    public static Rect Under(float middle = 0) => Rect.FromEdges(Left, Front + middle, Right, Back + middle);

    /// <summary>The order of what has its foot there: the nearer, the further in front.</summary>
    public static int OrderAt(float foot) => 20 - (int)(foot / 12);
}
