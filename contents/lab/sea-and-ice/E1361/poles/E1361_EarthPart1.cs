namespace Tovana.Contents.Exp.E1361;

/// <summary>First they look at the top of the earth.</summary>
public sealed class E1361_EarthPart1 : E1361_EarthPart
{
    protected override Node Pole => earth.NorthPole;

    protected override string Task => E1361_SoundKey.kr_E1361_pong_01;

    /// <summary>The hand is there at once. At the other pole it only comes to whoever waits.</summary>
    protected override bool RepeatsExample => true;
}
