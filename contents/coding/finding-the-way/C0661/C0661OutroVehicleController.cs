namespace Tovana.Contents.Coding.C0661;

/// <summary>Drives from the left edge of the screen to the right one, again and again.</summary>
public sealed class C0661OutroVehicleController : Component
{
    private const float Edge = Backdrop.Width / 2, InSight = -800, SmallestInterval = 100, LargestInterval = 200;

    public SkeletonRenderer figure = null!;

    /// <summary>In units a second; all on one lane are equally fast.</summary>
    public float speed = 400;

    /// <summary>The one on the same lane behind which it stays.</summary>
    public C0661OutroVehicleController? sameGroupOtherVehicle;

    /// <summary>The key of what is heard when it comes into sight.</summary>
    public string worldEnterSoundKey = "";

    private float HalfWidth => figure.Skeleton.Data.Bounds.Width * Node.LocalScale.X / 2;

    public async Task StartMoveAsync(CancellationToken token)
    {
        figure.State.Set(0, "drive", loop: true);
        while (true)
        {
            if (Node.LocalPosition.X < InSight)
                await DriveTo(InSight, token);
            SoundLoader.PlaySfxFromKey(worldEnterSoundKey);
            await DriveTo(Edge + HalfWidth, token);
            var start = -Edge - HalfWidth;
            if (sameGroupOtherVehicle is { } other)
                start = MathF.Min(start, other.Node.LocalPosition.X - other.HalfWidth - HalfWidth - Game.Random.Range(SmallestInterval, LargestInterval));
            Node.LocalPosition = Node.LocalPosition with { X = start };
        }
    }

    private Task DriveTo(float x, CancellationToken token)
    {
        var way = x - Node.LocalPosition.X;
        return Node.MoveBy(new(way, 0), way / speed).Ease(Ease.Linear).Finished(token);
    }
}
