namespace Tovana.Contents.Logic.LR612;

/// <summary>Five landscapes with trees and animals in two rows.</summary>
public sealed class LR612Scene : Lecture
{
    private const int Columns = 6;
    private const float Apart = 205, UpperFeet = 112, LowerFeet = -128, AnswerFeet = -515, AnswersApart = 560, HerdsApart = 700;
    private const float Ground = -300, UpperWidth = 1290, LowerWidth = 1380;

    /// <summary>What the letters A and B are in the upper row, and in the lower one, where small letters are missing.</summary>
    private static readonly (Backdrop Where, Color Land, string[] Above, string[] Below, string Rule)[] s_rounds =
    [
        (Backdrops.SnowField, Color.Rgb(0xC9DFEF), ["evergreen tree", "bare tree"], ["reindeer", "owl"], "ABABAb"),
        (Backdrops.Pasture.In(Season.Spring), Color.Rgb(0x9CCF68), ["horse", "sheep"], ["cherry tree", "evergreen tree"], "BBABBa"),
        (Backdrops.Meadow.In(Season.Winter), Color.Rgb(0xBFD6EA), ["evergreen tree", "bare tree"], ["bear", "rabbit"], "ABBAbB"),
        (Backdrops.Beach, Color.Rgb(0xE8C98C), ["giraffe", "elephant"], ["palm tree", "cactus"], "ABBAbb"),
        (Backdrops.Park.In(Season.Autumn), Color.Rgb(0xC2B45A), ["maple tree", "evergreen tree"], ["pig", "duck"], "abbabb"),
    ];

    private static (string Told, string Task, string Fail, string Clear)[] Words =>
    [
        (LR612_SoundKey.told0, "", LR612_SoundKey.fail0, LR612_SoundKey.clear0),
        (LR612_SoundKey.told1, "", LR612_SoundKey.fail1, LR612_SoundKey.clear1),
        (LR612_SoundKey.told2, "", LR612_SoundKey.fail2, LR612_SoundKey.clear2),
        (LR612_SoundKey.told3, "", LR612_SoundKey.fail3, LR612_SoundKey.clear3),
        (LR612_SoundKey.told4, LR612_SoundKey.narr3, LR612_SoundKey.fail4, LR612_SoundKey.clear4),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, LR612_Share, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xCFE6B8));
        (scene.Share.fx_correct, scene.Share.fx_stage_clear) = (scene.Share.Node.Effect(Particles.Stars), scene.Share.Node.Effect(Particles.Confetti));
        foreach (var (i, (round, words)) in s_rounds.Zip(Words).Index())
            scene.Stage<LR612_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                AddTerrace(stage.Node, UpperWidth, UpperFeet, round.Land.Lighter(0.2f), 5);
                AddTerrace(stage.Node, LowerWidth, LowerFeet, round.Land, 15);
                // Trees are taller than animals in either row.
                var (upper, lower) = Animals.Names.Contains(round.Above[0]) ? (195f, 215f) : (235, 192);
                stage.upper = new(stage.Node, round.Rule.ToUpperInvariant(), MiddlesOf(UpperFeet, upper), (kind, at) => LR612_Object.Add(stage.Node, round.Above[kind - 'A'], at, upper, 10), default);
                stage.row = new(stage.Node, round.Rule, MiddlesOf(LowerFeet, lower), (kind, at) => LR612_Object.Add(stage.Node, round.Below[kind - 'A'], at, lower, 20), new(178), order: 19);
                var isFree = round.Rule.All(char.IsLower);
                stage.choices = [.. Game.Current.Random.Shuffle("AB").Zip(Arrange.Row(2, isFree ? HerdsApart : AnswersApart)).SelectMany(kind => stage.row.Pile(kind.First, kind.Second + new Vector2(0, AnswerFeet + (lower / 2)), isFree ? 150 : 205, isFree ? 4 : null))];
                stage.narrations = isFree ? [] : [stage.row.Places.Count > 1 ? LR612_SoundKey.both : LR612_SoundKey.narr2];
                stage.showHandGuideAtAppear = i == 0;
                stage.calls = isFree ? new() { ['A'] = LR612_SoundKey.correct1, ['B'] = LR612_SoundKey.correct2 } : new() { ['B'] = LR612_SoundKey.prickly };
                (stage.told, stage.task, stage.fail, stage.clear) = words;
            });
    }

    private static Vector2[] MiddlesOf(float feet, float height) => [.. Arrange.Row(Columns, Apart).Select(at => at + new Vector2(0, feet + (height / 2)))];

    private static void AddTerrace(Node stage, float width, float top, Color land, int order) =>
        stage.Picture(Terrace.Draw(width, top - Ground + 10, land), new(0, (top + 10 + Ground) / 2), top - Ground + 10, order);
}
