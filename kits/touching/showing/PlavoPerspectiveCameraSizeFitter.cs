namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>Lets a camera show just so much of the world. One before which far things look smaller steps back for it.</summary>
public sealed class PlavoPerspectiveCameraSizeFitter : Component
{
    public Axis fitAxis = Axis.Y;

    /// <summary>The height that fills its picture, or the width.</summary>
    public float fitSize = Screen.Height;

    public enum Axis
    {
        X,
        Y,
    }

    public void FitSize(float size)
    {
        fitSize = size;
        var camera = Node.Get<Camera>()!;
        var half = (fitAxis == Axis.Y ? size : size / camera.Aspect) / 2;
        if (camera.FieldOfView is { } angle)
            Node.Position = Node.Position with { Z = -half / MathF.Tan(float.DegreesToRadians(angle / 2)) };
        else
            camera.Size = half;
    }

    protected override void OnStart() => FitSize(fitSize);
}
