namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>
/// Goes over a map that is seen from above. Figures face where they go; a picture that was drawn from above turns its nose there, which points to
/// the right. Others can come along on the same way.
/// </summary>
public sealed class MapWalker : Component
{
    private readonly List<(Node Node, float Ahead)> _others = [];
    private Track? _way, _before;

    /// <summary>Whether it has wings: then it flies, and is seen from the side wherever it goes.</summary>
    public bool flies;

    /// <summary>How far it has come on its way.</summary>
    public float Gone { get; private set; }

    /// <summary>Told of each point of its way that it passes, from 0.</summary>
    public event Action<int>? Passed;

    /// <summary>Lets something come along, always so far ahead on the same way; below 0 it follows.</summary>
    public void Take(Node other, float ahead)
    {
        _others.Add((other, ahead));
        if (_way is not null)
            Put(other, ahead);
    }

    /// <summary>Stands at the beginning of a way, and looks along it.</summary>
    public void Stand(Track way)
    {
        (_way, _before) = (way, null);
        Move(0);
        Rest();
    }

    /// <summary>Goes a whole way, and rests at its end.</summary>
    public async Task Go(Track way, float seconds, Ease ease, CancellationToken token)
    {
        await Follow(way, seconds, ease, token);
        Rest();
    }

    /// <summary>Goes straight there, and doesn't rest: the next step follows, or <see cref="Rest"/>.</summary>
    public Task StepTo(Vector3 to, float seconds, CancellationToken token) => Follow(Route.Straight(to).From(Node.Position), seconds, Ease.Linear, token);

    /// <summary>Goes straight on from where it has come to.</summary>
    public Task GoOn(float length, float seconds, Ease ease, CancellationToken token) =>
        Go(Route.Straight(Node.Position + (At(Gone).Heading * length)).From(Node.Position), seconds, ease, token);

    /// <summary>Stands still.</summary>
    public void Rest()
    {
        foreach (var node in _others.Select(static other => other.Node).Prepend(Node))
            node.Get<SkeletonRenderer>()?.State.Set(0, "idle", loop: true);
    }

    private async Task Follow(Track way, float seconds, Ease ease, CancellationToken token)
    {
        (_before, _way) = (_way, way);
        var passed = 0;
        await Tween.Between(0, way.Length, seconds, gone =>
        {
            Move(gone);
            for (; passed < way.Points.Count && way.Points[passed] <= gone; passed++)
                Passed?.Invoke(passed);
        }).On(Node).Ease(ease).Finished(token);
    }

    private void Move(float gone)
    {
        Gone = gone;
        Put(Node, 0);
        foreach (var (other, ahead) in _others)
            Put(other, ahead);
    }

    private void Put(Node node, float ahead)
    {
        var (place, heading) = At(Gone + ahead);
        node.Position = place;
        if (node.Get<SkeletonRenderer>() is { } figure)
            Face(figure, heading);
        else
            node.LocalAngles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(heading.Y, heading.X)));
    }

    /// <summary>Whoever follows is still on the way before this one. Beyond its ends each way goes straight on.</summary>
    private (Vector3 Place, Vector3 Heading) At(float distance)
    {
        var way = _way!;
        if (distance < 0 && _before is { } before && Vector3.Distance(before.At(before.Length).Place, way.At(0).Place) < 1)
            (way, distance) = (before, before.Length + distance);
        var reached = System.Math.Clamp(distance, 0, way.Length);
        var (place, heading) = way.At(reached);
        return (place + (heading * (distance - reached)), heading);
    }

    /// <summary>Friends on two legs show their back or their face on their way up or down; all others are only seen from the side.</summary>
    private void Face(SkeletonRenderer figure, Vector3 heading)
    {
        var isUpright = MathF.Abs(heading.Y) > MathF.Abs(heading.X);
        var walk = flies ? "fly" : isUpright && figure.State.HasAnimation("walk_back") ? heading.Y > 0 ? "walk_back" : "walk_front" : "walk";
        if (figure.State.Current()?.Is(walk) != true)
            figure.State.Set(0, walk, loop: true);
        if (!isUpright)
            figure.Skeleton.ScaleX = MathF.CopySign(1, heading.X * figure.Node.Scale.X);
    }
}
