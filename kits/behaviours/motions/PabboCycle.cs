namespace Tovana.Modules.Pabbo;

/// <summary>Goes round and round beside its place, like a bee over a flower.</summary>
public sealed class PabboCycle : Motion
{
    /// <summary>How far to the sides, and how far up and down.</summary>
    public Vector2 vScale = new(20, 10);

    protected override Pose At(float time) => Pose.None with { Move = vScale * new Vector2(MathF.Sin(MathF.PI * time), MathF.Sin(MathF.Tau * time)) };
}
