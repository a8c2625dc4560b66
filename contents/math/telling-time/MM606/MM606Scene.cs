namespace Tovana.Contents.Math.MM606;

/// <summary>Vezo and Vezez walk along the beach. Their clock also knows half hours.</summary>
public sealed class MM606Scene : FreeWalkScene
{
    protected override void Build() => Build(Backdrops.Beach, TurningClock.Hour / 2, MM606_SoundKey.kr_mm606_na_01_b, getsSleepy: false, Cast.Vezo, Cast.Vezez);
}
