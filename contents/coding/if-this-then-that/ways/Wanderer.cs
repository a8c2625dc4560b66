namespace Tovana.Contents.Coding.IfThisThenThat;

/// <summary>Goes from one side to the other behind everything, for ever.</summary>
public sealed class Wanderer : Component
{
    public Gait gait;

    /// <summary>How far to each side it goes, from where.</summary>
    public float middle, way = 1250;

    /// <summary>Units in a second.</summary>
    public float speed = 75;

    protected override void OnStart() => Wander().Forget();

    private async Task Wander()
    {
        var figure = Node.Get<SkeletonRenderer>()!;
        for (var side = 1; ; side = -side)
        {
            var step = middle + (side * way) - Node.LocalPosition.X;
            await figure.Go(Node.Position + new Vector3(step, 0, 0), gait, Lifetime.Token, MathF.Abs(step) / speed, isHeard: false);
        }
    }
}
