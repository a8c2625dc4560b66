/*
 * Builds six MO406_Stage instances, one for each row of s_rounds, and lets FloeTrip furnish each
 * with its animals and floes. The whale is made once on the shared node and handed to every stage;
 * the first stage sets it swimming, and it goes on through the later ones.
 */
namespace Tovana.Contents.Math.MO406;

/// <summary>Six trips on two ice floes, from morning to night. Some animals stand on the left floe, the others wait before the igloo.</summary>
[SoundsOf(typeof(SharingStage))]
public sealed class MO406Scene : Lecture
{
    /// <summary>
    /// The task follows the total of Left and Right: totals of 2, 3 and 4 use the keys ending in 1,
    /// 2 and 3. Changing a count therefore means checking both the task and the sum.
    /// </summary>
    private static readonly (Daytime Time, bool AreSeals, int Left, int Right, string Task, string Sum)[] s_rounds =
    [
        (Daytime.Day, false, 1, 1, MO406_SoundKey.stage_number_nar_1, MO406_SoundKey.stage_clear_nar_1),
        (Daytime.Day, true, 1, 2, MO406_SoundKey.stage_number_nar_2, MO406_SoundKey.stage_clear_nar_2),
        (Daytime.Evening, false, 1, 3, MO406_SoundKey.stage_number_nar_3, MO406_SoundKey.stage_clear_nar_3),
        (Daytime.Evening, true, 2, 1, MO406_SoundKey.stage_number_nar_2, MO406_SoundKey.stage_clear_nar_4),
        (Daytime.Night, false, 2, 2, MO406_SoundKey.stage_number_nar_3, MO406_SoundKey.stage_clear_nar_5),
        (Daytime.Night, true, 3, 1, MO406_SoundKey.stage_number_nar_3, MO406_SoundKey.stage_clear_nar_6),
    ];

    private static readonly SkeletonData s_seal = Rigs.Animal(Pictures.Get("seal"), 172);

    /// <summary>
    /// The totals that occur in s_rounds, not the sizes of the groups.
    /// </summary>
    public override IEnumerable<int> Numbers => [2, 3, 4];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xD7F0FA));
        // Each crossing moves it by 2500, from -1250 to 1250, before it starts again from here.
        var whale = scene.Share.Node.Figure(Animals.Get("whale"), new(-1250, -25), 0.22f, order: 4);
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<MO406_Stage>(stage =>
            {
                var (animal, height) = round.AreSeals ? (s_seal, 172) : (Animals.Get("penguin"), 210);
                new FloeTrip(Backdrops.IceFloes.At(round.Time), animal, height, round.Left, round.Right).AddTo(stage);
                stage.whale = whale;
                // Only the first two rounds have an opening, one where penguins first appear and
                // one where seals do.
                stage.opening = i == 0 ? MO406_SoundKey.stage_start_nar_1 : i == 1 ? MO406_SoundKey.stage_start_nar_2 : "";
                (stage.task, stage.sum, stage.farewell) = (round.Task, round.Sum, MO406_SoundKey.Bye);
            });
    }
}
