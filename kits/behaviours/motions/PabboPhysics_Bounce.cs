namespace Tovana.Modules.Pabbo;

/// <summary>Quivers like jelly: as it becomes higher, it becomes narrower.</summary>
public sealed class PabboPhysics_Bounce : Motion
{
    private const float Pace = 10, Share = 0.1f;

    protected override Pose At(float time)
    {
        var swing = Share * MathF.Sin((Pace * time) + (MathF.Tau * Beginning));
        return Pose.None with { Size = new(1 - swing, 1 + swing) };
    }
}
