using System.Runtime.InteropServices;

namespace Tovana.Engine;

/// <summary>Shows a line through any number of points.</summary>
public sealed class LineRenderer : Renderer, IDisposable
{
    private readonly Ribbon _ribbon = new();
    [Setting] private List<Vector3> _points = [];
    private bool _isLaid;

    /// <summary>The points, as places in the world unless the line follows its node.</summary>
    public IReadOnlyList<Vector3> Points => _points;

    /// <summary>How many points there are; new ones lie at the origin.</summary>
    public int Count
    {
        get => _points.Count;
        set
        {
            var before = _points.Count;
            CollectionsMarshal.SetCount(_points, value);
            if (value > before)
                CollectionsMarshal.AsSpan(_points)[before..].Clear();
            _isLaid = false;
        }
    }

    public float StartWidth { get; set => Change(ref field, value); } = 10;
    public float EndWidth { get; set => Change(ref field, value); } = 10;

    /// <summary>Whether the points count from the node and move with it.</summary>
    public bool FollowsNode { get; set; }

    public override Rect LocalBounds => Laid.Bounds;

    internal override Matrix4x4 Place => FollowsNode ? base.Place : Matrix4x4.CreateTranslation(0, 0, Node.Position.Z);

    private Ribbon Laid
    {
        get
        {
            if (!_isLaid)
                _ribbon.Lay(CollectionsMarshal.AsSpan(_points), StartWidth, EndWidth);
            _isLaid = true;
            return _ribbon;
        }
    }

    public void SetPoint(int index, Vector3 point)
    {
        _isLaid &= _points[index] == point;
        _points[index] = point;
    }

    /// <summary>Takes the place of all points.</summary>
    public void SetPoints(params ReadOnlySpan<Vector3> points)
    {
        Count = points.Length;
        points.CopyTo(CollectionsMarshal.AsSpan(_points));
    }

    public void Dispose() => _ribbon.Dispose();

    protected internal override void Draw(Painter painter)
    {
        painter.Tint = Color;
        Laid.Draw(painter);
    }

    private void Change(ref float field, float value) => (field, _isLaid) = (value, _isLaid && field == value);
}
