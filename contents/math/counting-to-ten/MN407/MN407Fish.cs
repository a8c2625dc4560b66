namespace Tovana.Contents.Math.MN407.Scripts;

/// <summary>A fish that swims to and fro until somebody takes it.</summary>
public sealed class MN407Fish : MN407Catch
{
    private const float Wave = 18;

    public SkeletonRenderer figure = null!;

    /// <summary>In units a second; below 0 to the left.</summary>
    public float speed;

    /// <summary>The middle of its own water, and how far it swims from there.</summary>
    public float middle, reach;

    private float _time;

    /// <summary>Whether it swims; it waits while the task is said.</summary>
    public bool IsSwimming { get; set; }

    protected override void OnUpdate()
    {
        if (!IsFree || !IsSwimming)
            return;
        var (place, step) = (Node.LocalPosition, Game.Clock.Step);
        if ((place.X - middle) * MathF.Sign(speed) > reach)
            speed = -speed;
        // They look to the right by nature.
        figure.Skeleton.ScaleX = MathF.Sign(speed);
        _time += step;
        Node.LocalPosition = place + new Vector3(speed * step, MathF.Cos(_time * 1.7f) * Wave * 1.7f * step, 0);
    }
}
