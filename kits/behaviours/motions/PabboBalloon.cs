namespace Tovana.Modules.Pabbo;

/// <summary>Wobbles like a balloon: wider and lower, narrower and higher.</summary>
public sealed class PabboBalloon : Motion
{
    /// <summary>By how much it becomes wider and higher.</summary>
    public Vector2 vScale = new(0.12f);

    protected override Pose At(float time)
    {
        var (sin, cos) = MathF.SinCos(MathF.PI * (time + (2 * Beginning)));
        return Pose.None with { Size = Vector2.One + (vScale * new Vector2(cos, -sin)) };
    }
}
