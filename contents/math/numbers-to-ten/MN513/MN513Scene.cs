using Tovana.Contents.Math.MN452;

namespace Tovana.Contents.Math.MN513;

/// <summary>The meadow in autumn, with twenty bugs.</summary>
public sealed class MN513Scene : MN452Scene
{
    private static readonly string[] s_numbers =
    [
        MN513_SoundKey.kr_mn621_na_04, MN513_SoundKey.kr_mn621_na_05, MN513_SoundKey.kr_mn621_na_06, MN513_SoundKey.kr_mn621_na_07, MN513_SoundKey.kr_mn621_na_08,
        MN513_SoundKey.kr_mn621_na_09, MN513_SoundKey.kr_mn446_na_09, MN513_SoundKey.kr_mn446_na_10, MN513_SoundKey.kr_mn446_na_11, MN513_SoundKey.kr_mn446_na_12,
        MN513_SoundKey.kr_mn513_na_02, MN513_SoundKey.kr_mn513_na_03, MN513_SoundKey.kr_mn513_na_04, MN513_SoundKey.kr_mn513_na_05, MN513_SoundKey.kr_mn513_na_06,
        MN513_SoundKey.kr_mn513_na_07, MN513_SoundKey.kr_mn513_na_08, MN513_SoundKey.kr_mn513_na_09, MN513_SoundKey.kr_mn513_na_10, MN513_SoundKey.kr_mn513_na_11,
    ];

    protected override BugHunt Hunt => new(20, 1, s_numbers, MN513_SoundKey.kr_mn513_na_01);

    protected override Backdrop Where => Backdrops.Meadow.In(Season.Autumn);
}
