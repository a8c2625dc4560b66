namespace Tovana.Contents.Logic.LR609;

/// <summary>A stage on wheels that goes from place to place, each time with other dancers.</summary>
public sealed class LR609Scene : Lecture
{
    private const float Bottom = -270, Apart = 205, Size = 0.8f, AnswersAt = -500, AnswersApart = 430, AnswerSize = 0.49f, CoupleApart = 118;

    /// <summary>
    /// The dancers A, B and C, and how they stand. The small letters are missing; the answers name who comes instead, and one of them is right.
    /// </summary>
    private static readonly (Backdrop Where, Color Color, string[] Dancers, string Rule, string[] Answers)[] s_rounds =
    [
        (Backdrops.Park.At(Daytime.Evening), Color.Rgb(0x7A5BD0), ["cat", "frog"], "ABABAb", ["B", "A"]),
        (Backdrops.Beach, Color.Rgb(0xE8803C), ["monkey", "tiger"], "ABABab", ["AA", "AB", "BB"]),
        (Backdrops.Castle, Color.Rgb(0xD0568C), ["princess", "dwarf"], "AABBaa", ["AA", "BB", "AB"]),
        (Backdrops.SnowField, Color.Rgb(0x3D8BC8), ["polar bear", "snowman"], "ABBAbb", ["BB", "AB", "AA"]),
        (Backdrops.Space, Color.Rgb(0x3FA58C), ["ghost", "robot", "alien"], "ABCAbc", ["AB", "BC", "CA"]),
    ];

    private static (string Told, string Fail, string Ending)[] Words =>
    [
        (LR609_SoundKey.told0, LR609_SoundKey.fail0, LR609_SoundKey.narrEnding0),
        (LR609_SoundKey.told1, LR609_SoundKey.fail1, LR609_SoundKey.narrEnding1),
        (LR609_SoundKey.told2, LR609_SoundKey.fail2, LR609_SoundKey.narrEnding2),
        (LR609_SoundKey.told3, LR609_SoundKey.fail3, LR609_SoundKey.narrEnding3),
        (LR609_SoundKey.told4, LR609_SoundKey.fail4, LR609_SoundKey.narrEnding4),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x4A3A8C));
        foreach (var (i, (round, words)) in s_rounds.Zip(Words).Index())
            scene.Stage<LR609_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.Node.Picture(ShowStage.Draw(round.Color), new(0, Bottom + (ShowStage.Height / 2)), ShowStage.Height, order: 5);
                stage.Node.Picture(ShowStage.Floor(round.Color), new(0, Bottom + (ShowStage.FloorHeight / 2)), ShowStage.FloorHeight, order: 7);
                var floor = Bottom + ShowStage.FloorHeight - 8;
                var places = Arrange.Row(round.Rule.Length, Apart);
                stage.dancers = [.. round.Rule.Zip(places, (letter, at) => Dancer(stage.Node, char.ToUpperInvariant(letter), at + new Vector2(0, floor), Size, 10))];
                stage.missing = round.Rule.Count(char.IsLower);
                var gaps = places[^stage.missing..];
                stage.shadows = [.. gaps.Select(at => stage.Node.Picture(ShowStage.Shadow, at + new Vector2(0, floor), 40, order: 8).Node)];
                var goal = new Vector2(gaps.Average(static at => at.X), floor);
                stage.question = stage.Node.QuestionMark(goal, 210, order: 12);
                stage.places = [Goal(stage.Node, goal, stage.missing)];
                stage.choices = [.. round.Answers.Zip(Arrange.Row(round.Answers.Length, AnswersApart), (who, at) => Answer(who, at))];
                stage.answers = [stage.choices[Array.IndexOf(round.Answers, round.Rule[^stage.missing..].ToUpperInvariant())]];
                stage.useShuffle = true;
                stage.narrations = [stage.missing == 1 ? LR609_SoundKey.narr_0 : LR609_SoundKey.narr_1];
                stage.showHandGuideAtAppear = i == 0;
                (stage.told, stage.fail, stage.ending) = words;

                SkeletonRenderer Dancer(Node parent, char kind, Vector2 at, float size, int order) => parent.Figure(Guests.Get(round.Dancers[kind - 'A']), at, size, order);

                Node Answer(string who, Vector2 at)
                {
                    var answer = new Node($"dancers {who}", stage.Node) { LocalPosition = new(at.X, AnswersAt, 0) };
                    answer.Picture(ShowStage.Rug(190 + ((who.Length - 1) * CoupleApart), round.Color), default, 70, order: 20);
                    foreach (var (kind, place) in who.Zip(Arrange.Row(who.Length, CoupleApart)))
                        Dancer(answer, kind, place, AnswerSize, 21);
                    answer.Add<FlyingPart>(static part => part.seconds = LR609_Stage.FlightSeconds);
                    answer.Area(new(190 + ((who.Length - 1) * CoupleApart), 230), new(0, 100));
                    return answer;
                }
            });
    }

    private static DropPlace Goal(Node stage, Vector2 at, int missing)
    {
        var goal = new Node("goal", stage) { LocalPosition = new(at, 0) };
        goal.Area(new(Apart * missing, 330), new(0, 130));
        return goal.Add<DropPlace>();
    }
}
