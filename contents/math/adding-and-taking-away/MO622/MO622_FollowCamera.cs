namespace Tovana.Contents.Math.MO622;

/// <summary>The view goes along the table with both friends, but only so far that no plate is lost.</summary>
public sealed class MO622_FollowCamera : Component
{
    private const float SmoothSpeed = 0.08f, Farthest = 140;

    public MO622_Eater[] targets = [];

    protected override void OnLateUpdate()
    {
        if (Game.Screen.MainCamera is not { } camera)
            return;
        // On a broad screen the picture ends sooner.
        var room = System.Math.Clamp((Backdrop.Width - Game.Screen.Size.X) / 2, 0, Farthest);
        var (place, goal) = (camera.Node.Position, System.Math.Clamp(targets.Average(static one => one.Node.Position.X), -room, room));
        camera.Node.Position = place with { X = float.Lerp(place.X, goal, SmoothSpeed) };
    }

    protected override void OnDisable()
    {
        if (Game.Screen.MainCamera is { } camera)
            camera.Node.Position = camera.Node.Position with { X = 0 };
    }
}
