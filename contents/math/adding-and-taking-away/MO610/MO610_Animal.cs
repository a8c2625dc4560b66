namespace Tovana.Contents.Math.MO610;

/// <summary>An animal whose dots are counted.</summary>
public sealed class MO610_Animal : Component
{
    public SkeletonRenderer figure = null!;

    public int Dots { get; private set; }

    /// <summary>One more dot.</summary>
    public void AddDot()
    {
        Dots++;
        figure.Skeleton.SetSkin($"pattern0{Dots}");
        Node.Pulse(1.08f, 0.3f);
    }
}
