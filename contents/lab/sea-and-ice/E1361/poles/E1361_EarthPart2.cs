namespace Tovana.Contents.Exp.E1361;

/// <summary>Then they look at its lower end, where penguins live.</summary>
public sealed class E1361_EarthPart2 : E1361_EarthPart
{
    protected override Node Pole => earth.SouthPole;

    protected override string Task => E1361_SoundKey.kr_E1361_pong_08;
}
