using System.Runtime.InteropServices;

namespace Tovana.Engine;

/// <summary>Shows the way that its node has come. What it has left in the world stays there, also when the node gets another parent.</summary>
public sealed class TrailRenderer : Renderer, IDisposable
{
    private const float Step = 4;

    private readonly Ribbon _ribbon = new();
    private readonly List<Vector3> _points = [];
    private readonly List<double> _births = [];
    private Vector3? _last;

    /// <summary>How long each piece of the way shows, in seconds.</summary>
    public float Time { get; set; } = 1;

    /// <summary>Off, it leaves no more marks; those that are there fade.</summary>
    public bool IsEmitting { get; set; } = true;

    /// <summary>The width at the node.</summary>
    public float StartWidth { get; set; } = 20;

    /// <summary>The width where it ends.</summary>
    public float EndWidth { get; set; }

    /// <summary>How many points it has; 0 once it has faded.</summary>
    public int Count => _points.Count;

    public override Rect LocalBounds => _ribbon.Bounds;

    internal override Matrix4x4 Place => Matrix4x4.CreateTranslation(0, 0, Node.Position.Z);

    /// <summary>Wipes out all marks and begins a new way where the node is.</summary>
    public void Clear()
    {
        _points.Clear();
        _births.Clear();
        _last = null;
        Lay();
    }

    public void Dispose() => _ribbon.Dispose();

    protected override void OnStart() => Mark();

    protected override void OnLateUpdate()
    {
        var gone = 0;
        while (gone < Count && _births[gone] <= Game.Clock.Time - Time)
            gone++;
        _points.RemoveRange(0, gone);
        _births.RemoveRange(0, gone);
        if (Mark() || gone > 0)
            Lay();
    }

    protected internal override void Draw(Painter painter)
    {
        painter.Tint = Color;
        _ribbon.Draw(painter);
    }

    /// <summary>Leaves a mark when the node has come far enough since the last one.</summary>
    private bool Mark()
    {
        var place = Node.Position;
        if (!IsEmitting || (_last is { } last && Vector3.Distance(last, place) < Step))
            return false;
        _last = place;
        _points.Add(place);
        _births.Add(Game.Clock.Time);
        return true;
    }

    private void Lay() => _ribbon.Lay(CollectionsMarshal.AsSpan(_points), EndWidth, StartWidth);
}
