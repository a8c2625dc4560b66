namespace Tovana.Contents.Logic.LR403;

/// <summary>Six shoals, at another time of the day and at another place on the ground of the sea.</summary>
[SoundsOf(typeof(OnlyShown))]
public sealed class LR403Scene : Lecture
{
    private const float RowAt = 120, RowWidth = 1330, AnswersAt = -200, AnswersApart = 400, RoomHeight = 180, LongestRoom = 225, AnswerSize = 1.5f;

    /// <summary>In each row a letter is an animal, and the small one at the end is missing. The answers begin with the right one.</summary>
    private static readonly (Daytime When, Find Find, string[] Who, string Rule, string[] Answers, string Told, string Fail, string Done)[] s_rows =
    [
        (Daytime.Day, new("anchor", -560, 190, 12), ["blue fish", "turtle"], "ABABAb", ["turtle", "blue fish"], LR403_SoundKey.told0, LR403_SoundKey.fail0, LR403_SoundKey.done0),
        (Daytime.Evening, new("treasure", 460, 200, 0), ["squid", "fish"], "ABABa", ["squid", "fish"], LR403_SoundKey.told1, LR403_SoundKey.fail1, LR403_SoundKey.done1),
        (Daytime.Night, new("sailboat", -570, 260, 24), ["pink fish", "turtle"], "AABAAb", ["turtle", "pink fish"], LR403_SoundKey.told2, LR403_SoundKey.fail2, LR403_SoundKey.done2),
        (Daytime.Day, new("teapot", 430, 130, -18), ["blue fish", "squid"], "AABAa", ["blue fish", "squid", "pink fish"], LR403_SoundKey.told3, LR403_SoundKey.fail3, LR403_SoundKey.done3),
        (Daytime.Evening, new("bicycle", -600, 180, 8), ["whale", "green fish"], "ABABAb", ["green fish", "whale", "fish"], LR403_SoundKey.told4, LR403_SoundKey.fail4, LR403_SoundKey.done4),
        (Daytime.Night, new("crown", 420, 110, 14), ["turtle", "shark"], "AABAAb", ["shark", "turtle", "purple fish"], LR403_SoundKey.told5, LR403_SoundKey.fail5, LR403_SoundKey.done5),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x3E8FC4));
        foreach (var row in s_rows)
            scene.Stage<LR403_Stage>(stage =>
            {
                Backdrops.UnderWater.At(row.When).AddTo(stage.Node);
                row.Find.AddTo(stage.Node);
                var places = Arrange.Row(row.Rule.Length, MathF.Min(RowWidth / row.Rule.Length, LongestRoom)).Select(static at => at + new Vector2(0, RowAt)).ToArray();
                stage.quiz = [.. row.Rule[..^1].Zip(places, (letter, at) => Swimmer(stage.Node, row.Who[letter - 'A'], at, 1, order: 10))];
                stage.question = stage.Node.QuestionMark(places[^1] - new Vector2(0, RoomHeight * 0.38f), RoomHeight, Colors.Yellow, order: 12);
                stage.choices = [.. row.Answers.Zip(Arrange.Row(row.Answers.Length, AnswersApart), (name, at) => Swimmer(stage.Node, name, at + new Vector2(0, AnswersAt), AnswerSize, order: 20))];
                stage.answers = [stage.choices[0]];
                stage.gap = places[^1];
                stage.shrinks = 1 / AnswerSize;
                stage.narrations = [LR403_SoundKey.narr2];
                stage.fx_particle = stage.Node.Effect(Particles.Stars);
                (stage.told, stage.fail, stage.done) = (row.Told, row.Fail, row.Done);
            });
    }

    /// <summary>Looks to the left, and fits into the row. Its node is its middle.</summary>
    private static Node Swimmer(Node parent, string name, Vector2 at, float size, int order)
    {
        var (data, node) = (Animals.Get(name), new Node(name, parent) { LocalPosition = new(at, 0) });
        size *= MathF.Min((LongestRoom - 15) / data.Bounds.Width, RoomHeight / data.Bounds.Height);
        node.Figure(data, data.Bounds.Center * new Vector2(1, -1) * size, size, order, looksLeft: true);
        node.Area(new Vector2(MathF.Max(data.Bounds.Width, data.Bounds.Height), data.Bounds.Height) * size);
        return node;
    }

    /// <summary>What somebody has lost, half sunk into the sand.</summary>
    private readonly record struct Find(string Name, float X, float Height, float Leans)
    {
        private const float Sand = -500;

        public void AddTo(Node stage) =>
            stage.Picture(Pictures.Get(Name), new(X, Sand + (Height / 2)), Height, order: 5).Node.LocalAngles = new(0, 0, Leans);
    }
}
