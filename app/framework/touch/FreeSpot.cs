using Tovana.Common.Extensions;

namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>Finds where in a place without spots the hand lays the next piece, so that they don't all end on one heap.</summary>
internal static class FreeSpot
{
    /// <summary>An odd number, so that the middle is tried, too.</summary>
    private const int Steps = 15;

    /// <summary>Where a piece covers as little as possible of what lies there, and next to that, where it is nearest to the middle.</summary>
    public static Vector3 Find(DropPlace place, Node piece, Vector3 middle)
    {
        Rect[] taken = [.. place.Pieces.Where(static other => other.IsAlive).Select(static other => other.Node.ExGetSeenArea()).OfType<Rect>()];
        if (taken.Length == 0 && place.Covers(middle))
            return middle;
        var size = piece.ExGetSeenArea()?.Size ?? default;
        var area = place.Node.Get<Collider>()?.Bounds ?? place.Node.ExGetSeenArea() ?? default;
        return (from row in Enumerable.Range(0, Steps)
                from column in Enumerable.Range(0, Steps)
                let spot = new Vector3(area.X + (area.Width * (column + 0.5f) / Steps), area.Y + (area.Height * (row + 0.5f) / Steps), middle.Z)
                // A place that leans is smaller than the bounds around it.
                where place.Covers(spot)
                let covered = taken.Sum(other => other.Common(Rect.Around(spot.AsVector2(), size)) is var both ? both.Width * both.Height : 0)
                orderby covered, Vector3.Distance(spot, middle)
                select spot).FirstOrDefault(middle);
    }
}
