namespace Tovana.Contents.Math.MO501;

/// <summary>A journey to places where other bugs live: six to ten of a kind go home.</summary>
public sealed class MO501Scene : Lecture
{
    private static readonly BugKind
        s_beetle = new("beetle", MO501_SoundKey.Beetle),
        s_cricket = new("grasshopper", MO501_SoundKey.Cricket),
        s_firefly = new("firefly", MO501_SoundKey.Firefly, CanFly: true);

    private static readonly (BugMeadow Meadow, string Task, string Home)[] s_rounds =
    [
        (new(Backdrops.DinosaurLand, Colors.Green, s_beetle, (s_beetle, 3), (BugKind.Ant, 5), (s_beetle, 3), (BugKind.Snail, 2)), MO501_SoundKey.kr_m_2na_32_02, MO501_SoundKey.kr_mo501_na2_01),
        (new(Backdrops.FairyLand, Colors.Pink, BugKind.Butterfly, (BugKind.Dragonfly, 4), (BugKind.Butterfly, 5), (s_beetle, 3), (BugKind.Butterfly, 2)), MO501_SoundKey.Butterflies, MO501_SoundKey.kr_mo501_na2_03),
        (new(Backdrops.Castle, Colors.Blue, s_cricket, (BugKind.Ladybug, 3), (s_cricket, 4), (s_cricket, 4), (s_beetle, 6)), MO501_SoundKey.Crickets, MO501_SoundKey.kr_mo501_na2_05),
        (new(Backdrops.Garden.At(Daytime.Evening), Colors.Orange, BugKind.Snail, (BugKind.Snail, 3), (BugKind.Dragonfly, 3), (BugKind.Ant, 4), (BugKind.Snail, 6)), MO501_SoundKey.Snails, MO501_SoundKey.kr_mo501_na2_07),
        (new(Backdrops.AmusementPark.At(Daytime.Evening), Colors.Purple, BugKind.Ladybug, (s_cricket, 2), (BugKind.Ladybug, 5), (s_beetle, 6), (BugKind.Ladybug, 5)), MO501_SoundKey.Ladybugs, MO501_SoundKey.kr_mo501_na2_09),
        (new(Backdrops.Orchard.At(Daytime.Night), Colors.Red, s_firefly, (s_firefly, 4), (BugKind.Butterfly, 3), (s_firefly, 6), (s_beetle, 5)), MO501_SoundKey.Fireflies, MO501_SoundKey.kr_mo501_na2_11),
    ];

    public override IEnumerable<int> Numbers => [2, 3, 4, 5, 6];

    public override IEnumerable<string> Sums => s_rounds.Select(static round => round.Meadow.Sum);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF6D7A0));
        foreach (var (meadow, task, home) in s_rounds)
            scene.Stage<MO501_Stage>(stage =>
            {
                meadow.AddTo(stage);
                (stage.task, stage.home) = (task, home);
            });
    }
}
