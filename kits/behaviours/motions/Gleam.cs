namespace Tovana.Modules.Pabbo;

/// <summary>White light on a picture, in its own shape.</summary>
internal sealed class Gleam : Renderer
{
    private static readonly PictureFilter s_white = PictureFilter.Silhouette(Color.White);

    private SpriteRenderer _thing = null!;

    /// <summary>The part of the picture that it lies on; without one, all of it.</summary>
    public Shape? Part { get; set; }

    public override Rect LocalBounds => _thing.LocalBounds;

    /// <summary>Nothing is seen of it until it has an alpha.</summary>
    public static Gleam On(Node thing)
    {
        var look = thing.Get<SpriteRenderer>()!;
        return new Node("gleam", thing).Add<Gleam>(gleam => (gleam._thing, gleam.SortingLayer, gleam.SortingOrder, gleam.Color) =
            (look, look.SortingLayer, look.SortingOrder + 1, Color.White.WithAlpha(0)));
    }

    protected override void Draw(Painter painter)
    {
        if (Color.A <= 0 || _thing.Sprite is null)
            return;
        painter.Tint = Color;
        if (Part is { } part)
            painter.Within(part, Shine);
        else
            Shine(painter);
    }

    private void Shine(Painter painter) =>
        painter.Filtered(s_white, painter => painter.Draw(_thing.Sprite!, _thing.LocalBounds, _thing.Mode, _thing.FlipX, _thing.FlipY));
}
