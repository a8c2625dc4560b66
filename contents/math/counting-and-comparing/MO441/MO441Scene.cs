/*
 * Sets up one stage for each entry of s_games: the game fills the stage, and Build adds the keys
 * of the narration and marks the first stage as the one that is shown. Sums reads the same list,
 * so a new game reaches both.
 */
namespace Tovana.Contents.Math.MO441;

/// <summary>Three card games, in which two cards together make four.</summary>
[SoundsOf(typeof(PairStage))]
public sealed class MO441Scene : Lecture
{
    private const int Answer = 4;

    /// <summary>
    /// The numbers of each game can be split into pairs that make Answer with none left over: 3 + 1
    /// and 2 + 2 in the first, twice 1 + 3 and once 2 + 2 in the last. A new game has to keep to
    /// this.
    /// </summary>
    private static readonly CardGame[] s_games =
    [
        new(Backdrops.Garden.In(Season.Summer), Cast.Bimo, "strawberry", Answer, [3, 1, 2, 2], Colors.Pink, MO441_SoundKey.kr_m_na_07_03_01),
        new(Backdrops.Beach, Cast.Bimo, "spiral-shell", Answer, [1, 2, 3, 2], Colors.Orange, MO441_SoundKey.Beach),
        new(Backdrops.NightSky, Cast.Bimo, "star", Answer, [2, 1, 3, 3, 2, 1], Colors.Purple, MO441_SoundKey.Night),
    ];

    public override IEnumerable<int> Numbers => [1, 3];

    public override IEnumerable<string> Sums => s_games.SelectMany(static game => game.Sums);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE2A8));
        foreach (var (i, game) in s_games.Index())
            scene.Stage<MO441_Stage>(stage =>
            {
                game.AddTo(stage);
                (stage.isShown, stage.yourTurn, stage.more, stage.taken) = (i == 0, MO441_SoundKey.kr_m_na_216_03_01, MO441_SoundKey.More, MO441_SoundKey.Taken);
            });
    }
}
