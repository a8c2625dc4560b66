namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>A landscape that is wider than the screen, and the ground on which things stand in it.</summary>
public sealed class PlavoOpenWorldMap : Component
{
    /// <summary>All that a camera may show, to the sides.</summary>
    public float Width { get; set; } = 3600;

    /// <summary>From the nearest to the farthest place on which something can stand.</summary>
    public Rect Ground { get; set; }

    /// <summary>What rises behind the ground; one can stand on it, too.</summary>
    public List<Hill> Hills { get; } = [];

    public bool IsOnGround(Vector3 place) => GetClosestPoint(place) == place;

    /// <summary>The place on the ground nearest to this one.</summary>
    public Vector3 GetClosestPoint(Vector3 place)
    {
        var x = Math.Clamp(place.X, Ground.Left, Ground.Right);
        return new(x, Math.Clamp(place.Y, Ground.Bottom, Ground.Top + Hills.Select(hill => hill.HeightAt(x)).DefaultIfEmpty().Max()), place.Z);
    }
}
