namespace Tovana.Modules.Pabbo;

/// <summary>Swells once.</summary>
public sealed class PabboChubby : Answer
{
    /// <summary>By which share of its size.</summary>
    public float fPower = 0.25f;

    /// <summary>How much of that to the sides, and how much upwards.</summary>
    public Vector2 vScale = Vector2.One;

    public PabboChubby() => fTime = 0.5f;

    protected override Tween Make() => Node.Pulse(Vector2.One + (fPower * vScale), fTime);
}
