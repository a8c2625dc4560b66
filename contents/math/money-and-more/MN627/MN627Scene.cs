using Tovana.Contents.Math.MN610;

namespace Tovana.Contents.Math.MN627;

/// <summary>Now the piggy banks have tens and ones, up to fifty-nine.</summary>
public sealed class MN627Scene : MN610Scene
{
    protected override IReadOnlyList<Pair> Pairs => field ??=
    [
        new(23, 14, MN610_SoundKey.kr_m_na_167_01, MN627_SoundKey.kr_mn627_na_01),
        new(31, 45, MN610_SoundKey.kr_m_na_166, MN627_SoundKey.kr_mn627_na_02),
        new(52, 28, MN610_SoundKey.kr_m_na_166, MN627_SoundKey.kr_mn627_na_03),
        new(34, 36, MN610_SoundKey.kr_m_na_166, MN627_SoundKey.kr_mn627_na_04),
        new(59, 57, MN610_SoundKey.kr_m_na_166, MN627_SoundKey.kr_mn627_na_05),
    ];

    protected override Backdrop Where => Backdrops.Garden.In(Season.Autumn);

    protected override Color Table => Color.Rgb(0xC98F5B);
}
