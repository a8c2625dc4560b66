namespace Tovana.Modules.Pabbo;

/// <summary>Grows and shrinks without end, as long as something loads.</summary>
public sealed class LoadingProgressIcon : Motion
{
    /// <summary>How much wider and higher it gets, as shares of its size.</summary>
    public Vector2 vScale = new(0.25f);

    protected override Pose At(float time) => Pose.None with { Size = Vector2.One + (vScale * MathF.Cos(MathF.PI * time)) };
}
