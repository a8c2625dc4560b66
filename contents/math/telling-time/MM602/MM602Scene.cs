namespace Tovana.Contents.Math.MM602;

/// <summary>Vezo walks through a park in autumn, from hour to hour.</summary>
public sealed class MM602Scene : FreeWalkScene
{
    protected override void Build() => Build(Backdrops.Park.In(Season.Autumn), TurningClock.Hour, MM602_SoundKey.kr_m_na_235_02, getsSleepy: true, Cast.Vezo);
}
