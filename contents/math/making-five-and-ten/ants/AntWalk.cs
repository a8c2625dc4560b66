namespace Tovana.Contents.Math.Ants;

/// <summary>Ants on their way.</summary>
internal static class AntWalk
{
    private const float UnitsPerSecond = 420, TurnSeconds = 0.12f;

    /// <summary>Walks from point to point, also up and down a wall, and rests at the last one.</summary>
    public static async Task Go(SkeletonRenderer ant, Vector2[] points, float delay, CancellationToken token)
    {
        await Wait.Seconds(delay, token);
        ant.State.Set(0, "walk", loop: true);
        foreach (var point in points)
        {
            var way = point - ant.Node.LocalPosition.AsVector2();
            var seconds = way.Length() / UnitsPerSecond;
            var ahead = way.X < 0 ? -1 : 1;
            ant.Node.LocalScale = new(ahead, 1, 1);
            ant.Node.TurnLocalTo(ahead * MathF.Atan2(way.Y, MathF.Abs(way.X)) * 180 / MathF.PI, TurnSeconds);
            ant.Node.MoveLocalTo(point, seconds).Ease(Ease.Linear);
            await Wait.Seconds(seconds, token);
        }
        ant.Node.LocalScale = Vector3.One;
        ant.Node.TurnLocalTo(0, TurnSeconds);
        ant.State.Set(0, "idle", loop: true);
    }
}
