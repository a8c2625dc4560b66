namespace Tovana.Modules.Common.BrovanBase;

/// <summary>Puts a frame over the films in which the child sees itself, as in a video call. Without a camera it never opens.</summary>
public static class CameraFrame
{
    private const float Edge = 12, CornerRadius = 40, FullWidth = 1920, FromSide = 30;

    /// <summary>So much of the upper right corner, from each side, belongs to the button that leaves.</summary>
    private const float WayOut = 220;

    /// <param name="place">On a screen of 16 to 9, seen from the middle. On a narrower one the frame is smaller, and nowhere does it reach below the button that leaves.</param>
    public static CameraUI Add(Rect place)
    {
        var canvas = UiNodes.Canvas("Camera", order: VideoScreen.Order + 20);
        canvas.SortingLayer = SortingLayers.Foreground;
        var frame = canvas.Panel(Color.White, CornerRadius);
        Fit();
        canvas.Rect.Resized += Fit;
        var picture = new Node("Picture", frame.Node).Add<RawImage>().Fill(Edge, Edge, Edge, Edge);
        return canvas.Node.Add<CameraUI>(camera => camera.cameraImage = picture);

        void Fit()
        {
            var free = Free(place, canvas.Rect.Size);
            frame.Place(new(0.5f), free.Center, free.Size);
        }
    }

    private static Rect Free(Rect place, Vector2 screen)
    {
        var scale = MathF.Min(1, screen.X / FullWidth);
        var (size, half) = (place.Size * scale, screen / 2);
        var center = new Vector2(MathF.Min(place.Center.X, half.X - FromSide - (size.X / 2)), place.Center.Y);
        var under = center + (size / 2) - (half - new Vector2(WayOut));
        if (under is { X: > 0, Y: > 0 })
            center -= under.X < under.Y ? new Vector2(under.X, 0) : new Vector2(0, under.Y);
        return Rect.Around(center, size);
    }
}
