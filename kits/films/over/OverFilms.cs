namespace Tovana.Modules.Common.BrovanBase;

/// <summary>What lies over a film, in the scene of its stage.</summary>
public static class OverFilms
{
    /// <summary>A layer before the films. Whatever is built in it can be seen and touched while they play.</summary>
    public static Node OverFilm(this Node stage, string name = "over the film") =>
        new Node(name, stage).Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Foreground, VideoScreen.Order + 10)).Node;
}
