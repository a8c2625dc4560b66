namespace Tovana.Contents.Logic.LR401;

/// <summary>Five rows of shapes on clouds.</summary>
[SoundsOf(typeof(OnlyShown))]
public sealed class LR401Scene : Lecture
{
    private const float RowFeet = 20, RowWidth = 1340, RowSize = 0.52f, AnswerFeet = -400, AnswersApart = 330, AnswerSize = 0.7f;

    /// <summary>In each row a letter is a shape, and the small one is missing. Then follows who else could be taken for it.</summary>
    private static readonly (Backdrop Where, string Rule, ShapeFriend[] Kinds, ShapeFriend Other, string Told, string Done, string Hint)[] s_rows =
    [
        (Backdrops.Sky, "ABABAb", [Circle(Colors.Blue), Circle(Colors.Pink)], Circle(Colors.Green), LR401_SoundKey.Row1, LR401_SoundKey.Done1, LR401_SoundKey.Hint1),
        (Backdrops.Sea, "AABAAb", [Square(Colors.Purple), Square(Colors.Red)], Square(Colors.Yellow), LR401_SoundKey.Row2, LR401_SoundKey.Done2, LR401_SoundKey.Hint2),
        (Backdrops.FloatingIslands, "ABBAbB", [Circle(Colors.Blue), Square(Colors.Blue)], Triangle(Colors.Blue), LR401_SoundKey.Row3, LR401_SoundKey.Done3, LR401_SoundKey.Hint3),
        (Backdrops.Sky.At(Daytime.Night), "ABCaBC", [Triangle(Colors.Orange), Hexagon(Colors.Orange), Triangle(Colors.Red)], Hexagon(Colors.Red), LR401_SoundKey.Row4, LR401_SoundKey.Done4, LR401_SoundKey.Hint4),
        (Backdrops.Sky.At(Daytime.Evening), "ABBABb", [Triangle(Colors.Purple), Small(Triangle(Colors.Purple))], Small(Circle(Colors.Purple)), LR401_SoundKey.Row5, LR401_SoundKey.Done5, LR401_SoundKey.Hint5),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE3FA));
        foreach (var row in s_rows)
            scene.Stage<LR401_Stage>(stage =>
            {
                row.Where.AddTo(stage.Node);
                var missing = row.Kinds[char.ToUpperInvariant(row.Rule.First(char.IsLower)) - 'A'];
                stage.ExampleItem = [.. row.Rule.Zip(Arrange.Row(row.Rule.Length, RowWidth / row.Rule.Length), (letter, at) =>
                    LR401_ExampleItem.Add(stage.Node, char.IsLower(letter) ? null : row.Kinds[letter - 'A'], at + new Vector2(0, RowFeet), RowSize, order: 10))];
                ShapeFriend[] answers = [missing, .. row.Kinds.Where(kind => kind != missing), row.Other];
                stage.choices = [.. answers.Zip(Arrange.Row(answers.Length, AnswersApart), (friend, at) =>
                    LR401_ExampleItem.Add(stage.Node, friend, at + new Vector2(0, AnswerFeet), AnswerSize, order: 20).Node)];
                stage.answers = [stage.choices[0]];
                stage.reasons = stage.choices.Skip(1).ToDictionary(static choice => choice, _ => row.Hint);
                stage.reasons[stage.choices[^1]] = LR401_SoundKey.Stranger;
                stage.useShuffle = true;
                stage.narrations = [LR401_SoundKey.kr_l_na_35_01];
                stage.shrinks = RowSize / AnswerSize;
                stage.effect = stage.Node.Effect(Particles.Stars);
                (stage.told, stage.done) = (row.Told, row.Done);
            });
    }

    private static ShapeFriend Circle(Color color) => new("circle", color, Shape.Circle(150));

    private static ShapeFriend Square(Color color) => ShapeFriend.WithCorners("square", color, new(-140, 140), new(140, 140), new(140, -140), new(-140, -140));

    private static ShapeFriend Triangle(Color color) => ShapeFriend.WithCorners("triangle", color, new(0, 170), new(175, -130), new(-175, -130));

    private static ShapeFriend Hexagon(Color color) => ShapeFriend.WithCorners("hexagon", color, new(-82, 142), new(82, 142), new(164, 0), new(82, -142), new(-82, -142), new(-164, 0));

    private static ShapeFriend Small(ShapeFriend friend) => friend with { Name = $"small {friend.Name}", Size = 0.58f };
}
