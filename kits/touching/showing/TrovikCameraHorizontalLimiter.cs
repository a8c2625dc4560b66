namespace Tovana.Modules.Common.Trovik;

/// <summary>Lets a camera go after something from side to side, and stop where the land ends.</summary>
public sealed class TrovikCameraHorizontalLimiter : Component
{
    public Camera camera = null!;
    public Node? target;

    /// <summary>Which share of its way it goes in each frame.</summary>
    public float smoothSpeed = 0.1f;

    /// <summary>Nothing beyond them is shown. Without one it goes on for ever on that side.</summary>
    public Node? limitLeftTransform, limitRightTransform;

    protected override void OnLateUpdate()
    {
        if (!target.Alive())
            return;
        var (place, half) = (Node.Position, CameraUtils.WorldWidth(camera) / 2);
        var x = float.Lerp(place.X, target.Position.X, Math.Clamp(smoothSpeed, 0, 1));
        if (limitLeftTransform is { } left)
            x = MathF.Max(x, left.Position.X + half);
        if (limitRightTransform is { } right)
            x = MathF.Min(x, right.Position.X - half);
        Node.Position = place with { X = x };
    }
}
