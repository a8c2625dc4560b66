namespace Tovana.Engine;

/// <summary>An edge around the figure that carries it, as it stands at this moment.</summary>
public sealed record Edge(string Name, Color Color, float Width = 10) : Attachment(Name, null)
{
    private readonly PictureFilter _filter = PictureFilter.Edge(Color, Width);

    internal override void Draw(Painter painter, Skeleton skeleton, int bone)
    {
        var tint = painter.Tint;
        painter.Faded(tint.A, painter => painter.Filtered(_filter, painter => skeleton.DrawParts(painter, Color.White)));
        painter.Tint = tint;
    }
}
