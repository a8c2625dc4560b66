namespace Tovana.Modules.Common.Trovik;

/// <summary>A rope that hangs between two things and swings after them: a chain of points, each pulled back to its neighbours.</summary>
public sealed class TrovikPhsyicsLine : DragObject
{
    private const float Nothing = 1e-3f;

    public LineRenderer lineRenderer = null!;

    /// <summary>The points with which it begins.</summary>
    public int segmentCount = 15;

    /// <summary>How often in a frame the points are pulled back: more makes it stiffer.</summary>
    public int constraintLoop = 15;

    /// <summary>The way from one point to the next, at rest.</summary>
    public float segmentLength = 10;

    public float ropeWidth = 10;
    public Vector2 gravity = new(0, -981);

    /// <summary>Whether it gets more links when its ends go apart, in place of longer ones.</summary>
    public bool flexibleSegments;

    /// <summary>Whether it lies on what is solid.</summary>
    public bool isCollidable;

    public Node head = null!, tail = null!;

    /// <summary>It is out of sight while its ends are nearer than that.</summary>
    public float minDistToShow;

    private readonly List<Segment> _segments = [];

    public IReadOnlyList<Segment> segments => _segments;

    /// <summary>The place of the middle point.</summary>
    public Vector3 centerSegPos => _segments.Count == 0 ? default : new(_segments[_segments.Count / 2].position, 0);

    private Vector2 Head => head.Position.AsVector2();

    private Vector2 Tail => tail.Position.AsVector2();

    private float Span => Vector3.Distance(head.Position, tail.Position);

    protected override void OnCreate()
    {
        base.OnCreate();
        for (var i = 0; i < segmentCount; i++)
            _segments.Add(new(Head - new Vector2(0, i * segmentLength)));
    }

    /// <summary>The child pulls at its ends; the rope itself can only be taken where the scene gives it an area.</summary>
    protected override void SetUpCollider() { }

    protected override void OnUpdate()
    {
        // While the game stands still, it does, too.
        if (Game.Clock.Step == 0 || _segments.Count == 0)
            return;
        if (flexibleSegments)
            Extend();
        else
            segmentLength = Vector2.Distance(Head, Tail) / segmentCount;
        Move();
        for (var i = 0; i < constraintLoop; i++)
            Constrain();
        if (isCollidable)
            Collide();
        Draw();
    }

    /// <summary>One link more or less in a frame.</summary>
    private void Extend()
    {
        var needed = Math.Max(2, (int)MathF.Ceiling(Span / segmentLength));
        if (_segments.Count < needed)
            _segments.Add(new(Tail + new Vector2(segmentLength, 0)));
        else if (_segments.Count > needed)
            _segments.RemoveAt(_segments.Count - 1);
    }

    private void Move()
    {
        _segments[^1].position = Tail;
        var fall = gravity * Game.Clock.FixedStep * Game.Clock.FixedStep;
        foreach (var segment in _segments)
        {
            segment.velocity = segment.position - segment.previousPos;
            segment.previousPos = segment.position;
            segment.position += fall + segment.velocity;
        }
    }

    private void Constrain()
    {
        if (_segments.Count < 2)
            return;
        (_segments[0].position, _segments[^1].position) = (Head, Tail);
        for (var i = 0; i < _segments.Count - 1; i++)
        {
            var (one, next) = (_segments[i], _segments[i + 1]);
            var way = next.position - one.position;
            var length = way.Length();
            var change = length < Nothing ? default : way / length * (segmentLength - length);
            // What is held at an end stays there, and its neighbour goes all the way.
            var share = i == 0 ? 0 : i == _segments.Count - 2 ? 1 : 0.5f;
            one.position -= change * share;
            next.position += change * (1 - share);
        }
    }

    private void Collide()
    {
        var radius = ropeWidth / 2;
        foreach (var segment in _segments)
            if (Game.Physics.Circle(segment.position, radius, onlySolid: true) is { } hit)
                segment.previousPos = segment.position = hit.Point + (hit.Normal * radius);
    }

    private void Draw()
    {
        lineRenderer.Enabled = Span >= minDistToShow;
        (lineRenderer.StartWidth, lineRenderer.EndWidth) = (ropeWidth, ropeWidth);
        lineRenderer.SetPoints([.. _segments.Select(static segment => new Vector3(segment.position, 0))]);
    }

    /// <summary>A point of the rope.</summary>
    public sealed class Segment(Vector2 place)
    {
        public Vector2 previousPos = place, position = place, velocity;
    }
}
