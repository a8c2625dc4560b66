namespace Tovana.Contents.Math.MO504;

/// <summary>Three trips on ice floes, and three picnics at which friends share fruit.</summary>
[SoundsOf(typeof(SharingStage))]
public sealed class MO504Scene : Lecture
{
    private const float WhaleWidth = 130, WhaleY = -212;

    private static readonly SkeletonData s_otter = Rigs.Animal(Pictures.Get("otter"), 160);

    public override IEnumerable<int> Numbers => [1, 2, 3, 4, 5];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xD7F0FA));
        foreach (var (time, animal, height, left, right, opening, task, sum) in new[]
        {
            (Daytime.Evening, Animals.Get("polar bear"), 200f, 1, 3, MO504_SoundKey.kr_m_na_124, MO504_SoundKey.kr_mo504_na2_12, MO504_SoundKey.kr_m_na_45),
            (Daytime.Day, s_otter, 160, 2, 3, MO504_SoundKey.kr_m_na_123, MO504_SoundKey.kr_mo504_na2_13, MO504_SoundKey.kr_mo504_na2_02),
            (Daytime.Night, Animals.Get("penguin"), 190, 4, 1, "", MO504_SoundKey.FivePenguins, MO504_SoundKey.kr_mo504_na2_03),
        })
            scene.Stage<MO504_Stage123>(stage =>
            {
                new FloeTrip(Backdrops.IceFloes.At(time), animal, height, left, right).AddTo(stage);
                (stage.opening, stage.task, stage.sum, stage.farewell) = (opening, task, sum, MO504_SoundKey.Bye);
                AddWhale(stage.Node);
            });
        foreach (var (picnic, task, allShared, sum) in new[]
        {
            (new FruitPicnic(Backdrops.Garden.In(Season.Summer), "strawberry", Colors.Green, (Cast.Rudov, 2), (Cast.Ziri, 2)), MO504_SoundKey.kr_mo409_na_01_b, MO504_SoundKey.kr_mo409_na_03_b, MO504_SoundKey.kr_mo409_na_04_b),
            (new FruitPicnic(Backdrops.Playground, "tangerine", Colors.Blue, (Cast.Komi, 1), (Cast.Veziz, 4)), MO504_SoundKey.FiveOranges, MO504_SoundKey.kr_mo504_na2_06, MO504_SoundKey.kr_mo504_na2_07),
            (new FruitPicnic(Backdrops.FairyLand, "green-apple", Colors.Purple, (Cast.Vuda, 3), (Cast.Zoder, 2)), MO504_SoundKey.FiveApples, MO504_SoundKey.kr_mo504_na2_06, MO504_SoundKey.kr_mo504_na2_08),
        })
            scene.Stage<MO504_Stage456>(stage =>
            {
                picnic.AddTo(stage);
                (stage.task, stage.allShared, stage.sum) = (task, allShared, sum);
            });
    }

    private static void AddWhale(Node stage)
    {
        var whale = Animals.Get("whale");
        stage.Figure(whale, new(0, WhaleY), WhaleWidth / whale.Bounds.Width, order: 5).Node.Add<Whale>();
    }
}
