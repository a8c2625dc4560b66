/*
 * Gives the game inherited from MN610Scene its seven pairs of amounts, with their sound keys and a
 * kitchen to play in. No step of the game is here, just values that the base class reads.
 */
using Tovana.Contents.Math.MN610;

namespace Tovana.Contents.Math.MN526;

/// <summary>Piggy banks with ten to twenty coins' worth.</summary>
public sealed class MN526Scene : MN610Scene
{
    /// <summary>
    /// The two amounts of a pair differ, and the larger one changes sides: second in 10 and 13,
    /// first in 15 and 11.
    /// </summary>
    protected override IReadOnlyList<Pair> Pairs => field ??=
    [
        new(10, 13, MN526_SoundKey.kr_mn526_na2_01, MN526_SoundKey.kr_mn526_na2_13, MN526_SoundKey.kr_mn526_na2_03),
        new(15, 11, MN610_SoundKey.kr_m_na_166, MN526_SoundKey.kr_mn526_na2_14, MN526_SoundKey.kr_mn526_na2_04),
        new(12, 18, MN610_SoundKey.kr_m_na_166, MN526_SoundKey.kr_mn526_na2_15, MN526_SoundKey.kr_mn526_na2_07),
        new(20, 17, MN610_SoundKey.kr_m_na_166, MN526_SoundKey.kr_mn526_na2_16, MN526_SoundKey.kr_mn526_na2_11),
        new(14, 16, MN610_SoundKey.kr_m_na_166, MN526_SoundKey.kr_mn526_na2_17, MN526_SoundKey.kr_mn526_na2_12),
        new(19, 13, MN610_SoundKey.kr_m_na_166, MN526_SoundKey.kr_mn526_na2_18, MN526_SoundKey.kr_mn526_na2_05),
        new(16, 17, MN610_SoundKey.kr_m_na_166, MN526_SoundKey.kr_mn526_na2_19, MN526_SoundKey.kr_mn526_na2_10),
    ];

    protected override Backdrop Where => Backdrops.Kitchen;

    protected override Color Table => Color.Rgb(0xF2E3C6);
}
