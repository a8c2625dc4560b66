namespace Tovana.Contents.Math.Launches;

/// <summary>A spaceship that comes from below and stays in its place.</summary>
public sealed class Ship : Component
{
    private const float Below = 600, FlySeconds = 1.5f;

    private static readonly Color s_unlit = new(0.42f, 0.42f, 0.55f);

    public SkeletonRenderer figure = null!;

    public bool IsFlying { get; private set; }

    /// <summary>Whether it has lights on.</summary>
    public bool IsLit
    {
        set => figure.Color = value ? Color.White : s_unlit;
    }

    /// <summary>Comes, after so many seconds.</summary>
    public async Task Fly(float delay = 0, Ease ease = Ease.OutCubic)
    {
        var place = Node.LocalPosition.Y;
        (IsFlying, Node.IsSwitchedOn) = (true, true);
        Node.LocalPosition -= new Vector3(0, Below, 0);
        figure.State.Set(0, "move", loop: true);
        await Node.MoveLocalYTo(place, FlySeconds).After(delay).Ease(ease).Finished(Lifetime.Token);
        // The others may dance already.
        if (figure.State.Current()?.Is("move") == true)
            figure.State.Set(0, "idle", loop: true);
        IsFlying = false;
    }
}
