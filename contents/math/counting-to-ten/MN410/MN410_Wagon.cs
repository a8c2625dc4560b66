namespace Tovana.Contents.Math.MN410;

/// <summary>A wagon with its number, and the friend who wears the same. One of them is empty.</summary>
public sealed class MN410_Wagon : Component
{
    public int number;
    public SkeletonRenderer? friend;

    /// <summary>What shows the number; "?" while nobody sits here.</summary>
    public TextRenderer sign = null!;

    public void Smile()
    {
        friend?.State.PlayOnce("touch");
        Node.Pulse(1.08f);
    }
}
