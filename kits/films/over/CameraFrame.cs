using Tovana.Modules.Common.Olmar;

namespace Tovana.Modules.Common.BrovanBase;

/// <summary>Puts a frame over the films in which the child sees itself, as in a video call. Without a camera it never opens.</summary>
public static class CameraFrame
{
    private const float Edge = 12, CornerRadius = 40;

    public static CameraUI Add(Rect place)
    {
        var canvas = UiNodes.Canvas("Camera", order: VideoScreen.Order + 20);
        canvas.SortingLayer = SortingLayers.Foreground;
        var frame = canvas.Panel(Color.White, CornerRadius).Place(new(0.5f), place.Center, place.Size);
        var picture = new Node("Picture", frame.Node).Add<RawImage>().Fill(Edge, Edge, Edge, Edge);
        return canvas.Node.Add<CameraUI>(camera => camera.cameraImage = picture);
    }
}
