namespace Tovana.Stock;

/// <summary>What somebody in a film thinks of. It goes along with its head, and is always wholly in the picture: where there is no room above the head it is beside it.</summary>
internal sealed class ThoughtBubble : Component
{
    private const float Height = 210, AboveHead = 110, BesideHead = 90, Margin = 14, Tail = 0.5f;

    /// <summary>So much of a figure's width is its head, and no bubble lies there.</summary>
    private const float HeadWidth = 0.72f;

    private SkeletonRenderer _figure = null!;
    private Sprite _right = null!, _left = null!;
    private SpriteRenderer _bubble = null!;

    public static void Show(SkeletonRenderer figure, Picture? thing)
    {
        figure.Node.Find<ThoughtBubble>()?.Node.Destroy();
        if (thing is null)
            return;
        // Large figures are near, and their thoughts would fill the picture.
        var size = figure.Node.LocalScale.X;
        var place = new Node("thought", figure.Node) { LocalScale = new(MathF.Min(1, 1 / size)) };
        place.Add<ThoughtBubble>(bubble =>
        {
            (bubble._figure, bubble._right, bubble._left) = (figure, Make(thing, -Tail), Make(thing, Tail));
            bubble._bubble = new Node("bubble", place).Add<SpriteRenderer>(renderer =>
                (renderer.Sprite, renderer.SortingLayer) = (bubble._right, SortingLayers.Foreground));
            bubble._bubble.Node.ScaleTo(1, 0.3f).From(Vector3.Zero).Ease(Ease.OutBack);
        });
    }

    protected override void OnLateUpdate()
    {
        var (body, grown) = (_figure.Bounds, Node.Scale.X);
        var (camera, bubble) = (FilmSet.Current.Camera, _right.Size * grown);
        var view = Rect.Around(new Vector2(camera.Node.Position.X, camera.Node.Position.Y), new Vector2(camera.Aspect, 1) * 2 * camera.Size);
        var room = ((view.Size - bubble) / 2) - new Vector2(Margin);
        var (head, up) = (body.Center.X - view.Center.X, body.Top + (AboveHead * grown) - view.Center.Y);
        var aside = BesideHead * grown;
        if (up > room.Y)
            (up, aside) = (room.Y, MathF.Max(aside, MathF.Min(up - room.Y, ((body.Width * HeadWidth) + bubble.X) / 2)));
        var isLeft = head > 0 && head + aside > room.X;
        var x = head + (isLeft ? -aside : aside);
        // Whoever is still outside brings it along.
        if (MathF.Abs(head) < view.Width / 2)
            x = Math.Clamp(x, -room.X, room.X);
        _bubble.Sprite = isLeft ? _left : _right;
        Node.Position = new(view.Center + new Vector2(x, up), Node.Position.Z);
    }

    private static Sprite Make(Picture thing, float tail)
    {
        var bubble = thing.InBubble(tail);
        return new Sprite(bubble) { PixelsPerUnit = bubble.Size.Y / Height };
    }
}
