namespace Tovana.Contents.Logic.LM601;

/// <summary>A theatre. Each time the curtain opens, another friend drums before another scenery.</summary>
public class LM601Scene : Lecture
{
    private const float DrumsApart = 250, DrummerHeight = 560;

    private static readonly Vector2 s_drums = new(0, -476), s_drummer = new(0, -372), s_standing = new(0, 322), s_hanging = new(0, 296);

    protected static DrumKind Blue { get; } = new(Colors.Blue, LM601_SoundKey.drum_B, LM601_SoundKey.fail_B, LM601_SoundKey.later_B, LM601_SoundKey.never_B);
    protected static DrumKind Green { get; } = new(Colors.Green, LM601_SoundKey.drum_G, LM601_SoundKey.fail_G, LM601_SoundKey.later_G, LM601_SoundKey.never_G);
    protected static DrumKind Yellow { get; } = new(Colors.Yellow, LM601_SoundKey.drum_Y, LM601_SoundKey.fail_Y, LM601_SoundKey.later_Y, LM601_SoundKey.never_Y);
    protected static DrumKind Red { get; } = new(Colors.Red, LM601_SoundKey.drum_R, LM601_SoundKey.fail_R, LM601_SoundKey.later_R, LM601_SoundKey.never_R);

    protected virtual IEnumerable<DrumRound> Rounds =>
    [
        new(Backdrops.Castle, Cast.Bimo, [Red, Blue], [0, 1], LM601_SoundKey.look_1, LM601_SoundKey.ask_1, LM601_SoundKey.told_1),
        new(Backdrops.DinosaurLand, Cast.Dozo, [Green, Red, Yellow], [2, 0], LM601_SoundKey.look_2, LM601_SoundKey.ask_2, LM601_SoundKey.told_2),
        new(Backdrops.Beach, Cast.Vezo, [Blue, Yellow, Red], [0, 2, 1], LM601_SoundKey.look_3, LM601_SoundKey.ask_3, LM601_SoundKey.told_3),
        new(Backdrops.SnowField, Cast.Vovev, [Yellow, Blue, Green], [2, 2, 1], LM601_SoundKey.look_4, LM601_SoundKey.ask_4, LM601_SoundKey.told_4),
        new(Backdrops.Cave, Cast.Rudov, [Red, Green, Blue, Yellow], [3, 0, 2], LM601_SoundKey.look_5, LM601_SoundKey.ask_5, LM601_SoundKey.told_5),
        new(Backdrops.FairyLand, Cast.Zerodavi, [Blue, Red, Yellow, Green], [3, 0, 2, 1], LM601_SoundKey.look_6, LM601_SoundKey.ask_6, LM601_SoundKey.told_6),
        new(Backdrops.AmusementPark.At(Daytime.Night), Cast.Vezez, [Green, Yellow, Red, Blue], [2, 0, 0, 3], LM601_SoundKey.look_7, LM601_SoundKey.ask_7, LM601_SoundKey.told_7),
    ];

    protected virtual bool HasCurtain => true;

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF2B45C));
        foreach (var (order, round) in Rounds.Index())
            scene.Stage<LM601_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.spots = LM601_Spots.Add(stage.Node, round.Order.Length, HasCurtain ? s_hanging : s_standing, HasCurtain, order: 1);
                var drummer = stage.Node.Figure(round.Drummer, s_drummer, height: DrummerHeight, order: 10);
                stage.currentChaObj = drummer.Node.Add<LM601_Char>(own => own.spine = drummer);
                foreach (var (drum, place) in round.Drums.Zip(Arrange.Row(round.Drums.Length, DrumsApart)))
                    stage.Offer(LM601_Drum.Add(stage.Node, drum, place + s_drums, order: 20));
                if (HasCurtain)
                    stage.curtain = stage.Node.StageCurtain(isOpen: order > 0);
                (stage.notQuizItemFadeOn, stage.answerIndexList) = (true, [.. round.Order]);
                (stage.look, stage.question, stage.told, stage.startAgain) = (round.Look, round.Question, round.Told, LM601_SoundKey.start_again);
            });
    }
}
