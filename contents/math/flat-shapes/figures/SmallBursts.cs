namespace Tovana.Contents.Math.FlatShapes;

/// <summary>Bursts at one of several parts or seats, so small that each of them can be seen beside the others.</summary>
internal static class SmallBursts
{
    private const float Size = 0.7f;
    private const int Order = 100;

    public static void BurstSmall(this Node stage, Node at)
    {
        var burst = stage.Effect(Particles.Burst, order: Order);
        burst.Node.LocalScale = new(Size);
        burst.PlayOnce(at.Position);
    }
}
