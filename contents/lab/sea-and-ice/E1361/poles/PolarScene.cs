namespace Tovana.Contents.Exp.E1361;

/// <summary>Puts somebody there who can be touched.</summary>
internal static class PolarScene
{
    private const int Order = 10;

    public static Node Animal(this E1361_PoleInfo stage, SkeletonData who, Vector2 at, float size)
    {
        var figure = stage.Node.Figure(who, at, size, Order);
        var bounds = who.Bounds;
        figure.Node.Area(Vector2.Max(bounds.Size * size, new(130)), bounds.Center * size);
        return figure.Node;
    }
}
