namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>A landscape that is wider than the screen, and the ground on which things stand in it.</summary>
public sealed class PlavoOpenWorldMap : Component
{
    /// <summary>All that a camera may show, to the sides.</summary>
    public float Width { get; set; } = 3600;

    /// <summary>From the nearest to the farthest place on which something can stand.</summary>
    public Rect Ground { get; set; }

    public bool IsOnGround(Vector3 place) => GetClosestPoint(place) == place;

    /// <summary>The place on the ground nearest to this one.</summary>
    public Vector3 GetClosestPoint(Vector3 place) =>
        new(Math.Clamp(place.X, Ground.Left, Ground.Right), Math.Clamp(place.Y, Ground.Bottom, Ground.Top), place.Z);
}
