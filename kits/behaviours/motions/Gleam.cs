namespace Tovana.Modules.Pabbo;

/// <summary>White light on a picture or a figure, in its own shape.</summary>
internal sealed class Gleam : Renderer
{
    private static readonly PictureFilter s_white = PictureFilter.Silhouette(Color.White);

    private Renderer _thing = null!;

    /// <summary>The part of the picture that it lies on; without one, all of it.</summary>
    public Shape? Part { get; set; }

    public override Rect LocalBounds => _thing.LocalBounds;

    /// <summary>Nothing is seen of it until it has an alpha. It lies on the first thing that is seen of the node and all below it.</summary>
    public static Gleam On(Node thing)
    {
        var look = thing.FindAll<Renderer>().First(static look => look is SpriteRenderer or SkeletonRenderer);
        return new Node("gleam", look.Node).Add<Gleam>(gleam => (gleam._thing, gleam.SortingLayer, gleam.SortingOrder, gleam.Color) =
            (look, look.SortingLayer, look.SortingOrder + 1, Color.White.WithAlpha(0)));
    }

    protected override void Draw(Painter painter)
    {
        if (Color.A <= 0)
            return;
        painter.Tint = Color;
        if (Part is { } part)
            painter.Within(part, Shine);
        else
            Shine(painter);
    }

    private void Shine(Painter painter) => painter.Filtered(s_white, painter =>
    {
        if (_thing is SkeletonRenderer figure)
            figure.Skeleton.Draw(painter, Color, figure.Size);
        else if (_thing is SpriteRenderer { Sprite: { } sprite } picture)
            painter.Draw(sprite, picture.LocalBounds, picture.Mode, picture.FlipX, picture.FlipY);
    });
}
