namespace Tovana.Stock;

/// <summary>One face of a solid, as it lies while the solid is closed.</summary>
public sealed class SolidFace
{
    /// <summary>The edge it turns about, and how far, until it lies flat with the face on which it hangs.</summary>
    private Vector3 _hinge, _axis;
    private float _angle;

    internal SolidFace(Vector3[] corners, bool isRound)
    {
        (Corners, IsRound) = (corners, isRound);
        Normal = Vector3.Normalize(Vector3.Cross(corners[1] - corners[0], corners[2] - corners[0]));
        // The middle of a solid is inside it, so outside is away from there; seen from outside, the corners run against the clock.
        if (Vector3.Dot(Normal, corners[0]) < 0)
        {
            Array.Reverse(corners);
            Normal = -Normal;
        }
        Middle = corners.Aggregate(static (sum, corner) => sum + corner) / corners.Length;
    }

    /// <summary>Where it looks.</summary>
    public Vector3 Normal { get; }

    public Vector3 Middle { get; }

    /// <summary>How many sides it has; a circle has 36.</summary>
    public int Sides => Corners.Length;

    internal Vector3[] Corners { get; }

    /// <summary>One of the narrow strips that make up a round side.</summary>
    internal bool IsRound { get; }

    /// <summary>The face on which it hangs; the first one hangs on none.</summary>
    internal SolidFace? On { get; private set; }

    /// <summary>The neighbour behind each edge; an edge begins at the corner of the same number.</summary>
    internal SolidFace[] Neighbours { get; private set; } = [];

    internal void Meet(IReadOnlyList<SolidFace> all) =>
        Neighbours = [.. Corners.Select((corner, i) => all.Single(face => face != this && face.Has(corner) && face.Has(Corners[(i + 1) % Corners.Length])))];

    internal void Hang(SolidFace on)
    {
        var edge = Array.IndexOf(Neighbours, on);
        (On, _hinge) = (on, Corners[edge]);
        _axis = Vector3.Normalize(Corners[(edge + 1) % Corners.Length] - _hinge);
        _angle = MathF.Atan2(Vector3.Dot(Vector3.Cross(Normal, on.Normal), _axis), Vector3.Dot(Normal, on.Normal));
    }

    /// <summary>How it has turned on its hinge, seen from the face on which it hangs.</summary>
    internal Matrix4x4 Fold(float open) => On is null
        ? Matrix4x4.Identity
        : Matrix4x4.CreateTranslation(-_hinge) * Matrix4x4.CreateFromAxisAngle(_axis, _angle * open) * Matrix4x4.CreateTranslation(_hinge);

    private bool Has(Vector3 corner) => Corners.Any(own => Vector3.DistanceSquared(own, corner) < 0.01f);
}
