namespace Tovana.Modules.Common.BrovanBase;

/// <summary>What lies over a film, in the scene of its stage.</summary>
public static class OverFilms
{
    /// <summary>Lies over all behind a window or a sheet, so that one looks only there.</summary>
    public static Picture Dusk { get; } = Shade("dusk", 0.6f);

    /// <summary>The same where the picture behind may show whoever looks out of the window.</summary>
    public static Picture Night { get; } = Shade("night", 0.88f);

    /// <summary>A layer before the films. Whatever is built in it can be seen and touched while they play.</summary>
    public static Node OverFilm(this Node stage, string name = "over the film") =>
        new Node(name, stage).Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Foreground, VideoScreen.Order + 10)).Node;

    private static Picture Shade(string name, float depth) => Picture.Draw(name, Backdrop.Width, Backdrop.Height, p =>
        p.Fill(Shape.Box(Rect.Around(default, new(Backdrop.Width, Backdrop.Height))), Color.Rgb(0x2A2550).WithAlpha(depth)));
}
