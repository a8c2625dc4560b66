using Tovana.Contents.Logic.LD412.Script;
using Tovana.Contents.Logic.Looking;

namespace Tovana.Contents.Logic.LD412;

/// <summary>A show in five scenes, each with another dancer and another set behind the curtain.</summary>
public sealed class LD412Scene : Lecture
{
    private const float Ground = -330, LittleSize = 0.66f;

    private static readonly Color[] s_curtains = [Colors.Red, Colors.Blue, Colors.Purple, Colors.Green, Colors.Orange];

    /// <summary>The first costume is the dancer's own; the little one who wears it, too, stands at the place that is named.</summary>
    private static readonly (Backdrop Set, SkeletonData Dancer, int AnswerIndex, Func<Costume[]> Costumes, string Hi, string Look, string Fail, string Smile)[] s_rounds =
    [
        (Backdrops.Stage, Cast.Bimo, 1, static () => [new(Pictures.Get("top hat")), new(Pictures.Get("crown")), new(Hats.Cook)],
            LD412_SoundKey.hi_0, LD412_SoundKey.look_0, LD412_SoundKey.fail_0, LD412_SoundKey.smile_0),
        (Backdrops.Beach, Cast.Vezo, 2, static () => [new(Pictures.Get("womans hat")), new(Pictures.Get("billed cap")), new(Pictures.Get("top hat"))],
            LD412_SoundKey.hi_1, LD412_SoundKey.look_1, LD412_SoundKey.fail_1, LD412_SoundKey.smile_1),
        (Backdrops.Castle.At(Daytime.Night), Cast.Vezez, 0, static () => [new(Hats.Pointed(Colors.Purple)), new(Hats.Pointed(Colors.Green)), new(Hats.Pointed(Colors.Red))],
            LD412_SoundKey.hi_2, LD412_SoundKey.look_2, LD412_SoundKey.fail_2, LD412_SoundKey.smile_2),
        (Backdrops.AmusementPark, Cast.Zerodavi, 2, static () => [new(Hats.Pointed(Colors.Yellow)), new(Hats.Pointed(Colors.Blue)), new(Pictures.Get("crown"))],
            LD412_SoundKey.hi_3, LD412_SoundKey.look_3, LD412_SoundKey.fail_3, LD412_SoundKey.smile_3),
        (Backdrops.SnowField.At(Daytime.Evening), Cast.Dozo, 1, static () => [new(Pictures.Get("top hat"), true), new(Pictures.Get("top hat")), new(Pictures.Get("crown"), true)],
            LD412_SoundKey.hi_4, LD412_SoundKey.look_4, LD412_SoundKey.fail_4, LD412_SoundKey.smile_4),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<LD412_Stage>(stage =>
            {
                round.Set.AddTo(stage.Node);
                stage.curtain = stage.Node.StageCurtain(color: s_curtains[i]);
                var costumes = round.Costumes();
                stage.hero = stage.Node.Figure(round.Dancer, new(-430, Ground), 1.2f, order: 30);
                costumes[0].PutOn(stage.hero);
                var spots = Arrange.Row(costumes.Length, 260);
                (spots[0], spots[round.AnswerIndex]) = (spots[round.AnswerIndex], spots[0]);
                stage.choices = [.. costumes.Zip(spots, (costume, spot) => AddLittle(stage, round.Dancer, costume, new(240 + spot.X, Ground - 50)))];
                stage.answers = [stage.choices[0]];
                (stage.hi, stage.look, stage.heroFail, stage.smile) = (round.Hi, round.Look, round.Fail, round.Smile);
                stage.isLastStage = round == s_rounds[^1];
            });
    }

    private static Node AddLittle(LD412_Stage stage, SkeletonData dancer, Costume costume, Vector2 feet)
    {
        var little = stage.Node.Figure(dancer, feet, LittleSize, order: 40);
        costume.PutOn(little);
        var area = little.LocalBounds;
        little.Node.Area(new(220, area.Height + 60), new(0, (area.Height + 60) / 2));
        return little.Node;
    }
}
