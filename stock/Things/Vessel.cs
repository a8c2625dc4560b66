namespace Tovana.Stock;

/// <summary>Something hollow, mostly with a lid. What lies in it is drawn between its back and its front; all three are of one size.</summary>
/// <param name="Back">What stands behind the things in it.</param>
/// <param name="Front">What stands before them.</param>
/// <param name="Lid">What covers it, as it lies when it is closed. Null for a basket, or a box that has lost it.</param>
/// <param name="Inside">Where things can lie, seen from its middle.</param>
public sealed record Vessel(Picture Back, Picture Front, Picture? Lid, Rect Inside)
{
    /// <summary>The inner side of a lid that folds up, as it stands when it is open. Null for one that comes off.</summary>
    public Picture? FoldedLid { get; init; }

    /// <summary>The height above the middle about which such a lid turns.</summary>
    public float Hinge { get; init; }
}
