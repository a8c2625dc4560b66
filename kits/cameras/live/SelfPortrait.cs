using Tovana.Common.Script.Manager.Look;

namespace Tovana.Modules.LiveCameraManager;

/// <summary>What every place needs in which the child sees itself and takes a picture: a mirror, a shutter and a flash.</summary>
public static class SelfPortrait
{
    /// <summary>Before whoever is seen there without a camera.</summary>
    private const int ImageOrder = 2, DotOrder = 500;

    private const float DotSize = 90, DotsApart = 90, DotsAt = -0.38f;

    /// <summary>A mirror behind a window of this shape. What hangs on its node, and is masked inside, is seen in it, too.</summary>
    public static LiveCameraManager Mirror(this Node parent, Picture window, Vector2 at, int order)
    {
        var glass = new Node("mirror", parent) { LocalPosition = new(at, 0) };
        glass.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order));
        glass.Add<SpriteMask>(mask => mask.Sprite = new Sprite(window));
        var image = new Node("camera", glass).Add<SpriteRenderer>(static image => (image.SortingLayer, image.SortingOrder, image.Masking) = (SortingLayers.Object, ImageOrder, Masking.Inside));
        var dots = new Node("it begins to look", glass, active: false) { LocalPosition = new(0, window.Size.Y * DotsAt, 0) };
        foreach (var place in Arrange.Row(3, DotsApart))
            dots.Picture(s_dot, place, DotSize, DotOrder);
        dots.Add<LoadingDots>();
        return glass.Add<LiveCameraManager>(mirror => (mirror.displayImage, mirror.size, mirror.loadingIndicator) = (image, window.Size, dots));
    }

    /// <summary>A red button with a camera on it.</summary>
    public static Node Shutter(this Node parent, Vector2 at, float size, int order)
    {
        var button = parent.Picture(s_shutter, at, size, order).Node;
        button.Area(new(size));
        return button;
    }

    /// <summary>The light of a flash over everything; it is pale until somebody lets it shine.</summary>
    public static SpriteRenderer Flash(this Node parent, int order)
    {
        var flash = parent.Picture(s_light, default, Backdrop.Height, order);
        flash.Color = Color.White.WithAlpha(0);
        return flash;
    }

    private static readonly Picture s_dot = Picture.Draw("dot of a camera that begins to look", 90, 90, static p =>
    {
        var dot = Shape.Circle(24);
        p.Lift(dot);
        p.Fill(dot, Color.White);
    });

    private static readonly Picture s_shutter = Picture.Draw("shutter", 190, 190, static p =>
    {
        p.Solid(Shape.Circle(89), Colors.Red, 10);
        p.Draw(Pictures.Get("camera"), Rect.Around(new(0, 6), new(114)));
    });

    private static readonly Picture s_light = Picture.Draw("flash", Backdrop.Width, Backdrop.Height, static p => p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), Color.White));
}
