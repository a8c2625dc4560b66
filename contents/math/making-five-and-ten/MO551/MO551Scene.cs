using Tovana.Contents.Math.MO503;

namespace Tovana.Contents.Math.MO551;

/// <summary>Zerodavi travels with a band that needs five of everything that makes music.</summary>
public sealed class MO551Scene : MO503Scene
{
    private static readonly string[] s_band = ["cat", "pig", "frog", "dog", "rabbit"];

    protected override IReadOnlyList<CardGame> Games => field ??=
    [
        new(Backdrops.Stage, Cast.Zerodavi, "drum", Answer, [4, 2, 1], Colors.Red, MO551_SoundKey.kr_m_na_44_01, null, s_band),
        new(Backdrops.PlayStreet, Cast.Zerodavi, "guitar", Answer, [3, 1, 2], Colors.Blue, MO551_SoundKey.Guitars, null, s_band),
        new(Backdrops.Beach.At(Daytime.Evening), Cast.Zerodavi, "saxophone", Answer, [1, 3, 4], Colors.Yellow, MO551_SoundKey.Saxophones, null, s_band),
        new(Backdrops.SnowField, Cast.Zerodavi, "trumpet", Answer, [2, 4, 3], Colors.Green, MO551_SoundKey.Trumpets, null, s_band),
        new(Backdrops.Castle, Cast.Zerodavi, "violin", Answer, [4, 3, 1], Colors.Pink, MO551_SoundKey.Violins, null, s_band),
    ];
}
