namespace Tovana.Contents.Math.MM413.Scripts;

/// <summary>Goes about the garden and rests now and then. One that flies goes from flower to flower.</summary>
public sealed class MM413_Bug : Component
{
    private const float Speed = 100;

    /// <summary>Where it stays at a flower to whose right it comes.</summary>
    private static readonly Vector3 s_blossom = new(45, 130, 0);

    /// <summary>Where it looks for flowers; nothing for one that crawls.</summary>
    public MM413_Ground[] grounds = [];
    public Rect area;

    private Vector3? _goal;
    private MM413_Ground? _flower;
    private float _rest = NextRest();

    protected override void OnUpdate()
    {
        if (_rest > 0)
        {
            _rest -= Game.Clock.Step;
            return;
        }
        // Whoever loses the flower on the way looks for another one.
        if (_flower is { Plant: null })
            _goal = null;
        var goal = _goal ??= Choose();
        var (way, step) = (goal - Node.LocalPosition, Speed * Game.Clock.Step);
        if (way.Length() <= step)
        {
            (_goal, _rest) = (null, NextRest());
            if (_flower is not null)
                Face(_flower.Node.LocalPosition.X);
            return;
        }
        Face(goal.X);
        Node.LocalPosition += Vector3.Normalize(way) * step;
    }

    private static float NextRest() => Game.Current.Random.Range(2f, 5f);

    private void Face(float x) => Node.Get<SkeletonRenderer>()!.Skeleton.ScaleX = x < Node.LocalPosition.X ? -1 : 1;

    private Vector3 Choose()
    {
        var flowers = Array.FindAll(grounds, static ground => ground.Plant is { IsFlower: true, IsGrowComplete: true });
        _flower = flowers.Length > 0 ? Game.Random.Pick(flowers) : null;
        return _flower?.Node.LocalPosition is { } flower
            ? flower + (Node.LocalPosition.X > flower.X ? s_blossom : s_blossom with { X = -s_blossom.X })
            : new(Game.Random.Range(area.Left, area.Right), Game.Random.Range(area.Bottom, area.Top), 0);
    }
}
