namespace Tovana.Stock;

/// <summary>A tree to plant, as large as it stands among friends. Its crown tells where something can hang in it.</summary>
/// <param name="Picture">The whole tree; its foot is a little above the lower edge.</param>
/// <param name="Crown">All that is twigs and leaves, seen from the tree's foot.</param>
/// <param name="Leaves">The colour of its leaves or blossoms; that of its bark where it has none.</param>
public sealed record Tree(Picture Picture, Shape Crown, Color Leaves)
{
    /// <summary>How far below its foot the picture goes.</summary>
    internal const float Underside = 6;

    /// <summary>Where the middle of the picture is, seen from the tree's foot.</summary>
    public Vector2 Middle => new(0, (Picture.Size.Y / 2) - Underside);
}
