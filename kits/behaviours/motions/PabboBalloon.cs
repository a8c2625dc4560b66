namespace Tovana.Modules.Pabbo;

/// <summary>Wobbles like a balloon: wider and lower, narrower and higher.</summary>
public sealed class PabboBalloon : Motion
{
    /// <summary>By how much it becomes wider and higher.</summary>
    public Vector2 vScale = new(0.12f);

    protected override Pose At(float time) => Pose.None with { Size = Vector2.One + (vScale * new Vector2(MathF.Cos(MathF.PI * time), -MathF.Sin(MathF.PI * time))) };
}
