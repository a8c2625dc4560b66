/*
 * Sets up one MO403_Stage for each entry of s_tables. A FishTable puts its things on the stage
 * through AddTo, and the play comes from FishbowlStage, on which MO403_Stage is built.
 */
namespace Tovana.Contents.Math.MO403;

/// <summary>Four bowls on four tables, and two bags of fish for each.</summary>
public sealed class MO403Scene : Lecture
{
    private static readonly FishTable[] s_tables =
    [
        new(Backdrops.Room, Color.Rgb(0xE2B07A), Cast.Vovev, ["fish", "purple fish"], [2, 1]),
        new(Backdrops.Classroom, Color.Rgb(0x9AD1B4), Cast.Vovev, ["pink fish", "green fish"], [2, 2]),
        new(Backdrops.Kitchen, Color.Rgb(0xF3B8A6), Cast.Vovev, ["purple fish", "fish"], [1, 3]),
        new(Backdrops.Garden.In(Season.Spring), Color.Rgb(0xC99A6B), Cast.Vovev, ["green fish", "pink fish"], [3, 1]),
    ];

    public override IEnumerable<int> Numbers => [1, 2, 3, 4];

    /// <summary>
    /// Read from the same tables as the stages, so a changed table changes its sum too.
    /// </summary>
    public override IEnumerable<string> Sums => s_tables.Select(static table => table.Sum);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xA9DFF5));
        foreach (var (i, table) in s_tables.Index())
            scene.Stage<MO403_Stage>(stage =>
            {
                table.AddTo(stage);
                // Only the first table gets the opening task; the other three ask for more fish.
                stage.task = i == 0 ? MO403_SoundKey.kr_m_2na_27_01 : MO403_SoundKey.MoreFish;
            });
    }
}
