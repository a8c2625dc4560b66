namespace Tovana.Modules.Pabbo;

/// <summary>Grows pale and bright again, like embers.</summary>
public sealed class PabboGlow : Motion
{
    /// <summary>How pale it becomes: at most by twice this share.</summary>
    public float fPower = 0.25f;

    protected override Pose At(float time) => Pose.None with { Alpha = 1 - fPower + (fPower * MathF.Sin(time + (MathF.Tau * Beginning))) };
}
