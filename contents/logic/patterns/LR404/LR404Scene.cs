namespace Tovana.Contents.Logic.LR404;

/// <summary>Four bands, each with two instruments that take turns.</summary>
public sealed class LR404Scene : Lecture
{
    private const string Rule = "ABABa";
    private const float RowAt = 8, RowApart = 280, AnswersAt = -353, AnswersApart = 460;

    private static readonly Vector2 s_room = new(246, 336);

    private static readonly (Backdrop Where, Musician A, Musician B, string Told, string Fail, string Done)[] s_bands =
    [
        (Backdrops.HillTop, new("rabbit", "bell", 140, LR404_SoundKey.hedbell1), new("bear", "bell", 195, LR404_SoundKey.hedbell2), LR404_SoundKey.told0, LR404_SoundKey.fail0, LR404_SoundKey.done0),
        (Backdrops.DinosaurLand, new("monkey", "drum", 130, LR404_SoundKey.drum1, Aside: 0), new("lion", "drum", 240, LR404_SoundKey.drum2, Aside: 0), LR404_SoundKey.told1, LR404_SoundKey.fail1, LR404_SoundKey.done1),
        (Backdrops.SnowField.At(Daytime.Evening), new("koala", "trumpet", 160, LR404_SoundKey.trumpet, Playing: "drink"), new("wolf", "guitar", 220, LR404_SoundKey.guitar, Aside: 0, Playing: "drum"), LR404_SoundKey.told2, LR404_SoundKey.fail2, LR404_SoundKey.done2),
        (Backdrops.AmusementPark.At(Daytime.Night), new("polar bear", "maracas", 180, LR404_SoundKey.maracas), new("cat", "tambourine", 170, LR404_SoundKey.tambourine), LR404_SoundKey.told3, LR404_SoundKey.fail3, LR404_SoundKey.done3),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF6C9DD));
        foreach (var (i, band) in s_bands.Index())
            scene.Stage<LR404_Stage>(stage =>
            {
                band.Where.AddTo(stage.Node);
                stage.row = new(stage.Node, Rule, [.. Arrange.Row(Rule.Length, RowApart).Select(static at => at + new Vector2(0, RowAt))],
                    (kind, at) => LR404_Animal.Add(stage.Node, kind == 'A' ? band.A : band.B, at, s_room, order: 20), s_room);
                stage.choices = [.. "AB".Zip(Arrange.Row(2, AnswersApart), (kind, at) => stage.row.Piece(kind, at + new Vector2(0, AnswersAt)))];
                stage.useShuffle = true;
                stage.narrations = [LR404_SoundKey.narr2];
                stage.showHandGuideAtAppear = i == 0;
                (stage.told, stage.fail, stage.done) = (band.Told, band.Fail, band.Done);
                stage.fx_music_note = stage.Node.Effect(Particles.Notes with { Area = new(1100, 0), Rate = 9 });
            });
    }
}
