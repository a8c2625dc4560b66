using Tovana.Contents.Math.MO647.Scripts;

namespace Tovana.Contents.Math.MO647;

/// <summary>Walls of ten bricks. Each sum comes twice: first the second number gives what the first one lacks, and then it is the other way round.</summary>
public sealed class MO647Scene : FillTenScene
{
    protected override IReadOnlyList<FillTenRound> Rounds => field ??=
    [
        .. Both(9, 4, Backdrops.ConstructionSite, Color.Rgb(0xE8743B), Cast.Rudov, (MO647_SoundKey.kr_mo647_na3_01, MO647_SoundKey.kr_mo647_na3_04), (MO647_SoundKey.kr_mo647_na3_10, MO647_SoundKey.kr_mo647_na3_13)),
        .. Both(8, 6, Backdrops.Castle, Color.Rgb(0x7D9CC0), Cast.Dozo, (MO647_SoundKey.kr_mo647_na3_17, MO647_SoundKey.kr_mo647_na3_20), (MO647_SoundKey.kr_mo647_na3_26, MO647_SoundKey.kr_mo647_na3_28)),
        .. Both(7, 5, Backdrops.HouseFront, Color.Rgb(0xD9564F), Cast.Vezo, (MO647_SoundKey.kr_mo647_na3_32, MO647_SoundKey.kr_mo647_na3_34), (MO647_SoundKey.kr_mo647_na3_41, MO647_SoundKey.kr_mo647_na3_42)),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xE9C9A6));
        foreach (var round in Rounds)
            scene.Stage<MO647_Stage>(stage => stage.Lay(round, wood: Color.Rgb(0x8E8AA6)));
    }

    private static FillTenRound[] Both(int first, int second, Backdrop where, Color color, SkeletonData friend, params (string Hello, string Touch)[] lines) =>
        [.. lines.Select((line, i) => new FillTenRound(first, second, SplitsFirst: i > 0, where, color, friend,
            line.Hello, MO647_SoundKey.kr_mo647_na3_03, line.Touch, MO647_SoundKey.kr_mo647_na3_06))];
}
