namespace Tovana.Contents.Math.MO409;

/// <summary>Five picnics, at which Vezez and Dozo share three or four fruits.</summary>
[SoundsOf(typeof(SharingStage))]
public sealed class MO409Scene : Lecture
{
    private static readonly (Backdrop Where, string Fruit, int Left, int Right, Color Box, string Sum)[] s_rounds =
    [
        (Backdrops.Orchard.In(Season.Autumn), "red-apple", 1, 2, Colors.Yellow, MO409_SoundKey.kr_m_na_320),
        (Backdrops.DinosaurLand, "pineapple", 2, 1, Colors.Pink, MO409_SoundKey.kr_m_na_321),
        (Backdrops.Beach, "watermelon", 2, 2, Colors.Blue, MO409_SoundKey.kr_mo409_na_04_b),
        (Backdrops.Park.In(Season.Spring), "strawberry", 3, 1, Colors.Green, MO409_SoundKey.kr_mo409_na_05_b),
        (Backdrops.Mountainside, "pear", 1, 3, Colors.Purple, MO409_SoundKey.kr_mo409_na_06_b),
    ];

    public override IEnumerable<int> Numbers => [1, 2, 3];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD9A8));
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<MO409_Stage>(stage =>
            {
                new FruitPicnic(round.Where, round.Fruit, round.Box, (Cast.Vezez, round.Left), (Cast.Dozo, round.Right)).AddTo(stage);
                stage.task = i == 0 ? MO409_SoundKey.kr_mo409_na_01_b : MO409_SoundKey.MoreFruit;
                stage.allShared = stage.pieces.Length == 3 ? MO409_SoundKey.kr_mo409_na_02_b : MO409_SoundKey.kr_mo409_na_03_b;
                stage.sum = round.Sum;
            });
    }
}
