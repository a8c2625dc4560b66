namespace Tovana.Contents.Math.MO510;

/// <summary>Six kinds of bugs go home, three to five of each.</summary>
public sealed class MO510Scene : Lecture
{
    private static readonly BugKind s_beetle = new("beetle", MO510_SoundKey.Beetle);

    private static readonly (BugMeadow Meadow, string Task, string Home)[] s_rounds =
    [
        (new(Backdrops.Garden.In(Season.Spring), Colors.Red, BugKind.Ladybug, (BugKind.Ladybug, 1), (s_beetle, 3), (BugKind.Snail, 2), (BugKind.Ladybug, 2)), MO510_SoundKey.kr_m_2na_32_02, MO510_SoundKey.kr_m_na_132_01),
        (new(Backdrops.Mountainside, Colors.Blue, BugKind.Ant, (BugKind.Butterfly, 1), (BugKind.Ant, 2), (BugKind.Ant, 2), (BugKind.Dragonfly, 3)), MO510_SoundKey.Ants, MO510_SoundKey.kr_m_na_134_01),
        (new(Backdrops.Orchard.In(Season.Autumn), Colors.Green, BugKind.Snail, (BugKind.Snail, 3), (BugKind.Ladybug, 4), (BugKind.Snail, 1), (s_beetle, 2)), MO510_SoundKey.Snails, MO510_SoundKey.kr_m_na_136_01),
        (new(Backdrops.FarmYard, Colors.Yellow, s_beetle, (BugKind.Ant, 4), (s_beetle, 2), (BugKind.Butterfly, 2), (s_beetle, 3)), MO510_SoundKey.Beetles, MO510_SoundKey.kr_m_na_138_01_01),
        (new(Backdrops.Playground, Colors.Pink, BugKind.Butterfly, (BugKind.Butterfly, 4), (BugKind.Snail, 3), (BugKind.Dragonfly, 1), (BugKind.Butterfly, 1)), MO510_SoundKey.Butterflies, MO510_SoundKey.kr_m_na_140_01),
        (new(Backdrops.Meadow.In(Season.Summer), Colors.Purple, BugKind.Dragonfly, (s_beetle, 1), (BugKind.Dragonfly, 3), (BugKind.Dragonfly, 2), (BugKind.Ladybug, 5)), MO510_SoundKey.Dragonflies, MO510_SoundKey.kr_m_na_142_01),
    ];

    public override IEnumerable<int> Numbers => [1, 2, 3, 4];

    public override IEnumerable<string> Sums => s_rounds.Select(static round => round.Meadow.Sum);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xCBE8A9));
        foreach (var (meadow, task, home) in s_rounds)
            scene.Stage<MO510_Stage>(stage =>
            {
                meadow.AddTo(stage);
                (stage.task, stage.home) = (task, home);
            });
    }
}
