namespace Tovana.Engine;

/// <summary>Moves the bodies that roll by themselves: balls in a box, stars in a jar. All weigh the same.</summary>
internal sealed class FreeBodies(List<Collider> colliders)
{
    /// <summary>The most speed that something gives to what it pushes.</summary>
    private const float MostPush = 1500;

    /// <summary>What hardly moves any more lies still, and needs no new picture.</summary>
    private const float LeastSpeed = 3;

    private readonly List<Body> _bodies = [];
    private readonly List<Ball> _balls = [];

    public void Set(Body body, bool isRunning)
    {
        if (isRunning)
            _bodies.Add(body);
        else
            _bodies.Remove(body);
    }

    public void Run(float seconds)
    {
        _balls.Clear();
        foreach (var body in _bodies)
            if (body.IsFree && body.Node.Find<Collider>(Among.Active) is { IsTrigger: false } shape)
                _balls.Add(new Ball(body, shape, MathF.Min(shape.Bounds.Width, shape.Bounds.Height) / 2));
        foreach (var (body, _, radius) in _balls)
        {
            body.Velocity *= MathF.Pow(1 - Math.Clamp(body.Damping, 0, 1), seconds);
            if (body.Damping > 0 && body.Velocity.Length() < LeastSpeed)
                body.Velocity = Vector2.Zero;
            if (body.Velocity == Vector2.Zero)
                continue;
            // Never so far at once that a wall could lie between.
            var way = body.Velocity * seconds;
            Move(body, way.Length() > radius ? Vector2.Normalize(way) * radius : way);
        }
        for (var i = 0; i < _balls.Count; i++)
        {
            for (var j = i + 1; j < _balls.Count; j++)
                Part(_balls[i], _balls[j]);
            foreach (var other in colliders)
                if (!other.IsTrigger && other.Body is not { IsFree: true })
                    KeepOut(_balls[i], other, seconds);
        }
    }

    private static void Part(Ball one, Ball other)
    {
        var way = other.Center - one.Center;
        var depth = one.Radius + other.Radius - way.Length();
        if (depth <= 0)
            return;
        var normal = way == Vector2.Zero ? Vector2.UnitX : Vector2.Normalize(way);
        Move(one.Body, normal * (-depth / 2));
        Move(other.Body, normal * (depth / 2));
        var approach = Vector2.Dot(one.Body.Velocity - other.Body.Velocity, normal);
        if (approach <= 0)
            return;
        var push = normal * (approach * (1 + ((one.Body.Bounce + other.Body.Bounce) / 2)) / 2);
        one.Body.Velocity -= push;
        other.Body.Velocity += push;
    }

    private static void KeepOut(Ball ball, Collider wall, float seconds)
    {
        var center = ball.Center;
        if (!wall.Bounds.Grow(ball.Radius).Contains(center))
            return;
        var (point, normal) = wall.Placed.Border(center);
        var distance = Vector2.Distance(center, point);
        var depth = ball.Radius + (wall.Contains(center) ? distance : -distance);
        if (depth <= 0)
            return;
        var body = ball.Body;
        Move(body, normal * depth);
        var approach = -Vector2.Dot(body.Velocity, normal);
        if (approach > 0)
            body.Velocity += normal * (approach * (1 + body.Bounce));
        // What is moved by somebody takes along what lies in its way.
        if (wall.Body is not null)
            body.Velocity += normal * MathF.Max(0, MathF.Min(depth / seconds, MostPush) - Vector2.Dot(body.Velocity, normal));
    }

    private static void Move(Body body, Vector2 way) => body.Node.Position += new Vector3(way, 0);

    private readonly record struct Ball(Body Body, Collider Shape, float Radius)
    {
        public Vector2 Center => Shape.Bounds.Center;
    }
}
