using System.Runtime.InteropServices;

namespace Tovana.Engine;

/// <summary>Shows a line through any number of points.</summary>
public sealed class LineRenderer : RibbonRenderer
{
    /// <summary>How many points there are; new ones lie at the origin.</summary>
    public int Count
    {
        get => Points.Count;
        set
        {
            var before = Points.Count;
            var points = ChangePoints();
            CollectionsMarshal.SetCount(points, value);
            if (value > before)
                CollectionsMarshal.AsSpan(points)[before..].Clear();
        }
    }

    /// <summary>Whether the points count from the node and move with it, not from the world's origin.</summary>
    public bool FollowsNode { get; set; }

    internal override Matrix4x4 Place => FollowsNode ? Node.World : base.Place;

    public void SetPoint(int index, Vector3 point)
    {
        if (Points[index] != point)
            ChangePoints()[index] = point;
    }

    /// <summary>Takes the place of all points.</summary>
    public void SetPoints(params ReadOnlySpan<Vector3> points)
    {
        Count = points.Length;
        points.CopyTo(CollectionsMarshal.AsSpan(ChangePoints()));
    }
}
