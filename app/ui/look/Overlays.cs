namespace Tovana.Common.Script.Manager.Look;

/// <summary>Canvases above every scene.</summary>
public static class Overlays
{
    /// <summary>Adds one on which things are as large as in the scene below; <see cref="UiOrder"/> has its order.</summary>
    public static Canvas Overlay(this Node parent, string name, int order)
    {
        var canvas = UiNodes.Canvas(name, CanvasMode.Overlay, order, parent);
        canvas.Node.Add<CanvasResolution>();
        return canvas;
    }
}
