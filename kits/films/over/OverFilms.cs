namespace Tovana.Modules.Common.BrovanBase;

/// <summary>What lies over a film, in the scene of its stage.</summary>
public static class OverFilms
{
    /// <summary>Lies over all behind a window or a sheet, so that one looks only there.</summary>
    public static Picture Dusk { get; } = Picture.Draw("dusk", Backdrop.Width, Backdrop.Height, static p =>
        p.Fill(Shape.Box(Rect.Around(default, new(Backdrop.Width, Backdrop.Height))), Color.Rgb(0x2A2550).WithAlpha(0.6f)));

    /// <summary>A layer before the films. Whatever is built in it can be seen and touched while they play.</summary>
    public static Node OverFilm(this Node stage, string name = "over the film") =>
        new Node(name, stage).Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Foreground, VideoScreen.Order + 10)).Node;
}
