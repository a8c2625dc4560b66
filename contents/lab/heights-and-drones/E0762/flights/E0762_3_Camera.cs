namespace Tovana.Contents.Exp.E0762;

/// <summary>Goes along with the drone, a little ahead of it, as far as there is something to see. Below the drone lies its shadow.</summary>
public sealed class E0762_3_Camera : Component
{
    private const float Pace = 3, Ahead = 150, Low = 100, ShadowFades = 500, SmallestShadow = 0.2f;

    public Node dron = null!;
    public SteerArrows remote = null!;

    /// <summary>Where the middle of the picture may be.</summary>
    public Rect area;

    /// <summary>On the ground. It gets smaller as the drone rises.</summary>
    public Node shadow = null!;

    private Vector2? _place;

    protected override void OnUpdate()
    {
        var goal = Vector2.Clamp(dron.Position.AsVector2() + (remote.Way * Ahead), new(area.Left, area.Bottom), new(area.Right, area.Top));
        _place = _place is { } place ? Vector2.Lerp(place, goal, 1 - MathF.Exp(-Pace * Game.Clock.Step)) : goal;
        Look(_place.Value);
        shadow.Position = shadow.Position with { X = dron.Position.X };
        shadow.LocalScale = new(MathF.Max(SmallestShadow, 1 - (MathF.Abs(dron.Position.Y - shadow.Position.Y - Low) / ShadowFades)));
    }

    /// <summary>Behind the cover, whoever comes next finds the view as it was.</summary>
    protected override void OnDisable() => Look(default);

    private void Look(Vector2 at)
    {
        if (Game.Screen.MainCamera is { } camera)
            camera.Node.Position = new(at, camera.Node.Position.Z);
    }
}
