namespace Tovana.Engine;

/// <summary>Moves, turns and scales nodes over time. "Local" means below the parent, all else is in the world.</summary>
public static class NodeTweens
{
    public static ValueTween<Vector3> MoveTo(this Node node, Vector3 position, float length) =>
        new(node, () => node.Position, value => node.Position = value, position, length, Mixes.Place);

    /// <summary>To a place in the plane; the depth stays.</summary>
    public static ValueTween<Vector2> MoveTo(this Node node, Vector2 position, float length) =>
        new(node, () => Flat(node.Position), value => node.Position = new Vector3(value, node.Position.Z), position, length, Mixes.Point);

    public static ValueTween<float> MoveXTo(this Node node, float x, float length) =>
        new(node, () => node.Position.X, value => node.Position = node.Position with { X = value }, x, length, Mixes.Number);

    public static ValueTween<float> MoveYTo(this Node node, float y, float length) =>
        new(node, () => node.Position.Y, value => node.Position = node.Position with { Y = value }, y, length, Mixes.Number);

    public static ValueTween<Vector3> MoveLocalTo(this Node node, Vector3 position, float length) =>
        new(node, () => node.LocalPosition, value => node.LocalPosition = value, position, length, Mixes.Place);

    /// <summary>To a place in the parent's plane; the depth stays.</summary>
    public static ValueTween<Vector2> MoveLocalTo(this Node node, Vector2 position, float length) => new(
        node, () => Flat(node.LocalPosition), value => node.LocalPosition = new Vector3(value, node.LocalPosition.Z), position, length, Mixes.Point);

    public static ValueTween<float> MoveLocalXTo(this Node node, float x, float length) =>
        new(node, () => node.LocalPosition.X, value => node.LocalPosition = node.LocalPosition with { X = value }, x, length, Mixes.Number);

    public static ValueTween<float> MoveLocalYTo(this Node node, float y, float length) =>
        new(node, () => node.LocalPosition.Y, value => node.LocalPosition = node.LocalPosition with { Y = value }, y, length, Mixes.Number);

    /// <summary>By a distance below the parent.</summary>
    public static ValueTween<Vector2> MoveBy(this Node node, Vector2 distance, float length) => node.MoveLocalTo(distance, length).Relative();

    /// <summary>In hops of this height to a place in the world.</summary>
    public static ValueTween<float> JumpTo(this Node node, Vector3 position, float height, float length, int hops = 1)
    {
        var start = Vector3.Zero;
        return Tween.Between(0, 1, length, share => node.Position = Hop(start, position, height, hops, share))
            .On(node).Ease(Ease.Linear).OnBegin(() => start = node.Position);
    }

    public static ValueTween<float> JumpTo(this Node node, Vector2 position, float height, float length, int hops = 1) =>
        node.JumpTo(new Vector3(position, node.Position.Z), height, length, hops);

    /// <summary>Along a route that begins where the node stands then.</summary>
    public static RouteTween MoveAlong(this Node node, Route route, float length) =>
        new(node, () => node.Position, value => node.Position = value, route, length);

    public static RouteTween MoveLocalAlong(this Node node, Route route, float length) =>
        new(node, () => node.LocalPosition, value => node.LocalPosition = value, route, length);

    public static ValueTween<Vector3> ScaleTo(this Node node, Vector3 scale, float length) =>
        new(node, () => node.LocalScale, value => node.LocalScale = value, scale, length, Mixes.Place);

    public static ValueTween<Vector3> ScaleTo(this Node node, float scale, float length) => node.ScaleTo(new Vector3(scale), length);

    /// <summary>Turns the shortest way to these degrees about each axis.</summary>
    public static ValueTween<Quaternion> TurnTo(this Node node, Vector3 degrees, float length) =>
        new(node, () => node.Rotation, value => node.Rotation = value, Angles.ToRotation(degrees), length, Mixes.Turn);

    public static ValueTween<Quaternion> TurnLocalTo(this Node node, Vector3 degrees, float length) =>
        new(node, () => node.LocalRotation, value => node.LocalRotation = value, Angles.ToRotation(degrees), length, Mixes.Turn);

    /// <summary>Turns the shortest way to these degrees in the parent's plane.</summary>
    public static ValueTween<Quaternion> TurnLocalTo(this Node node, float degrees, float length) =>
        node.TurnLocalTo(new Vector3(0, 0, degrees), length);

    /// <summary>Turns below the parent to these degrees as they are given, also several times round.</summary>
    public static ValueTween<Vector3> SpinTo(this Node node, Vector3 degrees, float length) =>
        new(node, () => node.LocalAngles, value => node.LocalAngles = value, degrees, length, Mixes.Place);

    /// <summary>Turns in the parent's plane by these degrees, against the clock, also several times round.</summary>
    public static ValueTween<Vector3> SpinBy(this Node node, float degrees, float length) => node.SpinTo(new Vector3(0, 0, degrees), length).Relative();

    internal static Vector3 Hop(Vector3 from, Vector3 to, float height, int hops, float share)
    {
        var hop = share * hops % 1;
        return share == 1 ? to : Vector3.Lerp(from, to, share) + new Vector3(0, 4 * height * hop * (1 - hop), 0);
    }

    private static Vector2 Flat(Vector3 place) => new(place.X, place.Y);
}
