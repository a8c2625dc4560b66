namespace Tovana.Engine;

/// <summary>Moves, turns and scales nodes over time.</summary>
public static class NodeTweens
{
    /// <summary>To a place in the world.</summary>
    public static ValueTween<Vector3> MoveTo(this Node node, Vector3 position, float length) =>
        Run(node, () => node.Position, value => node.Position = value, position, length);

    /// <summary>To a place in the world, at the same depth.</summary>
    public static ValueTween<Vector3> MoveTo(this Node node, Vector2 position, float length) =>
        node.MoveTo(new Vector3(position, node.Position.Z), length);

    /// <summary>To a place below the parent.</summary>
    public static ValueTween<Vector3> MoveLocallyTo(this Node node, Vector3 position, float length) =>
        Run(node, () => node.LocalPosition, value => node.LocalPosition = value, position, length);

    /// <summary>By a distance below the parent.</summary>
    public static ValueTween<Vector3> MoveBy(this Node node, Vector3 distance, float length) =>
        node.MoveLocallyTo(distance, length).By(static (start, by) => start + by);

    public static ValueTween<Vector3> ScaleTo(this Node node, Vector3 scale, float length) =>
        Run(node, () => node.LocalScale, value => node.LocalScale = value, scale, length);

    public static ValueTween<Vector3> ScaleTo(this Node node, float scale, float length) => node.ScaleTo(new Vector3(scale), length);

    /// <summary>Turns the shortest way to these degrees about each axis.</summary>
    public static ValueTween<Quaternion> TurnTo(this Node node, Vector3 degrees, float length) => new(
        node, () => node.LocalRotation, value => node.LocalRotation = value, Angles.ToRotation(degrees), length, Quaternion.Slerp);

    /// <summary>Turns the shortest way to these degrees in the plane.</summary>
    public static ValueTween<Quaternion> TurnTo(this Node node, float degrees, float length) => node.TurnTo(new Vector3(0, 0, degrees), length);

    /// <summary>Turns by these degrees as they are given, also several times round.</summary>
    public static ValueTween<float> TurnBy(this Node node, float degrees, float length)
    {
        var start = Quaternion.Identity;
        var tween = new ValueTween<float>(
            node, static () => 0, value => node.LocalRotation = start * Angles.ToRotation(new Vector3(0, 0, value)), degrees, length, float.Lerp);
        return tween.OnBegin(() => start = node.LocalRotation);
    }

    /// <summary>In hops to a place in the world.</summary>
    public static ValueTween<float> JumpTo(this Node node, Vector3 position, float height, int hops, float length)
    {
        var start = Vector3.Zero;
        var tween = new ValueTween<float>(node, static () => 0, value =>
        {
            var hop = value * hops % 1;
            var lift = value >= 1 ? 0 : 4 * height * hop * (1 - hop);
            node.Position = Vector3.Lerp(start, position, value) + new Vector3(0, lift, 0);
        }, 1, length, float.Lerp);
        return tween.Ease(Engine.Ease.Linear).OnBegin(() => start = node.Position);
    }

    /// <summary>Stretches and swings back to where it was: the answer to a touch.</summary>
    public static ValueTween<float> PunchScale(this Node node, float by = 0.2f, float length = 0.4f, int swings = 3) =>
        Swing(node, () => node.LocalScale, value => node.LocalScale = value, new Vector3(by, by, 0), length, swings);

    /// <summary>Swings about its place and comes back to it.</summary>
    public static ValueTween<float> PunchPlace(this Node node, Vector3 by, float length = 0.4f, int swings = 4) =>
        Swing(node, () => node.LocalPosition, value => node.LocalPosition = value, by, length, swings);

    /// <summary>Shakes its head: the gentle "no".</summary>
    public static ValueTween<float> Shake(this Node node, float by = 20, float length = 0.5f, int swings = 4) =>
        node.PunchPlace(new Vector3(by, 0, 0), length, swings);

    private static ValueTween<Vector3> Run(Node node, Func<Vector3> get, Action<Vector3> set, Vector3 end, float length) =>
        new(node, get, set, end, length, Vector3.Lerp);

    private static ValueTween<float> Swing(Node node, Func<Vector3> get, Action<Vector3> set, Vector3 by, float length, int swings)
    {
        var start = Vector3.Zero;
        var tween = new ValueTween<float>(
            node, static () => 0, t => set(start + (by * (MathF.Sin(t * swings * MathF.PI) * (1 - t)))), 1, length, float.Lerp);
        return tween.Ease(Engine.Ease.Linear).OnBegin(() => start = get());
    }
}
