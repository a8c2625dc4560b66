namespace Tovana.Contents.Math.MO512.Script;

/// <summary>Ants on their way.</summary>
internal static class AntWalk
{
    private const float UnitsPerSecond = 420;

    /// <summary>Walks from point to point, and rests at the last one.</summary>
    public static async Task Go(SkeletonRenderer ant, Vector2[] points, float delay, CancellationToken token)
    {
        await Wait.Seconds(delay, token).OrThrow();
        ant.State.Set(0, "walk", loop: true);
        foreach (var point in points)
        {
            var way = point - ant.Node.LocalPosition.AsVector2();
            var seconds = way.Length() / UnitsPerSecond;
            ant.Node.LocalScale = new(way.X < 0 ? -1 : 1, 1, 1);
            ant.Node.MoveLocalTo(point, seconds).Ease(Ease.Linear);
            await Wait.Seconds(seconds, token).OrThrow();
        }
        ant.Node.LocalScale = Vector3.One;
        ant.State.Set(0, "idle", loop: true);
    }
}
