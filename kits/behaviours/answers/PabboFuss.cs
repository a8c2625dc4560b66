namespace Tovana.Modules.Pabbo;

/// <summary>Shakes its head: less and less, from side to side.</summary>
public sealed class PabboFuss : Answer
{
    private const int SwingsInASecond = 16;

    /// <summary>How far.</summary>
    public float fPower = 20;

    protected override Tween Make() => Node.PunchPlace(new(fPower, 0), fTime, (int)MathF.Ceiling(SwingsInASecond * fTime));
}
