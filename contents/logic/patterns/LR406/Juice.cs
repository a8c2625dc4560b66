namespace Tovana.Contents.Logic.LR406;

/// <summary>Two juices are the same only if glass and colour are.</summary>
public sealed record Juice(GlassShape Glass, Color Color)
{
    private const float Width = 112, Height = 185;

    /// <summary>The empty glass for it.</summary>
    public MeasuringGlass AddGlass(Node parent, Vector2 at, int order) => MeasuringGlass.Add(parent, new(Width, Height) { Shape = Glass }, at, order);
}
