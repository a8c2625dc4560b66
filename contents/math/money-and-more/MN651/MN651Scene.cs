using Tovana.Contents.Math.MN640;

namespace Tovana.Contents.Math.MN651;

/// <summary>The trucks carry up to ten things.</summary>
public sealed class MN651Scene : MN640Scene
{
    protected override IReadOnlyList<Meeting> Meetings => field ??=
    [
        new("balloon", 4, 6, Backdrops.AmusementPark, -330, MN640_SoundKey.kr_m_2na_35, MN651_SoundKey.kr_mn651_na_05),
        new("tangerine", 7, 5, Backdrops.Beach, -360, MN640_SoundKey.kr_m_na_164_01, MN651_SoundKey.kr_mn651_na_06),
        new("carrot", 6, 8, Backdrops.CropField, -360, MN640_SoundKey.kr_m_na_164_01, MN651_SoundKey.kr_mn651_na_07),
        new("soccer-ball", 10, 7, Backdrops.RaceTrack, -370, MN640_SoundKey.kr_m_na_164_01, MN651_SoundKey.kr_mn651_na_08),
        new("wrapped-gift", 9, 10, Backdrops.SnowField, -360, MN640_SoundKey.kr_m_na_164_01, MN651_SoundKey.kr_mn651_na_09),
    ];

    protected override bool DriveIn => false;
}
