using static Tovana.Contents.Math.MN514.Scripts.MN514_SoundKey;

namespace Tovana.Contents.Math.MN514;

/// <summary>Thirteen to thirty-two fish swim about, and line up to be counted.</summary>
public sealed class MN514Scene : SchoolScene
{
    protected override SchoolSounds Keys => field ??= new([kr_mn617_na_01_b, kr_mn617_na_02_b, kr_mn617_na_12_b, kr_mn617_na_02_b, kr_mn617_na_02_b],
        mn617_bubble_2, c0361_12_blockfail, mo613_11_getcoin02, mn617_bubblepop_4, mn617_bubble_4, [kr_mn514_na_01, kr_mn514_na_02], Rest, Tens);

    protected override IReadOnlyList<Water> Waters => field ??=
    [
        new(Daytime.Day, ["fish"], 13, [12, 13, 15]),
        new(Daytime.Day, ["blue fish", "pink fish"], 17, [17, 14, 18]),
        new(Daytime.Evening, ["green fish"], 21, [20, 12, 21]),
        new(Daytime.Evening, ["purple fish", "fish"], 24, [42, 24, 25]),
        new(Daytime.Night, ["pink fish", "blue fish", "green fish"], 32, [23, 30, 32]),
    ];
}
