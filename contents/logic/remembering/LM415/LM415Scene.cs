namespace Tovana.Contents.Logic.LM415;

/// <summary>Paddling pools in five places, two at first and four at last.</summary>
public sealed class LM415Scene : Lecture
{
    private const float PoolsAt = -440, PoolsApart = 356, MotherSize = 0.8f;
    private const int PoolOrder = 20, BubbleOrder = 70;

    /// <summary>Whoever bathes is watched.</summary>
    private static readonly Vector2 s_mother = new(-560, -262), s_motherBetweenPools = new(-PoolsApart, -262);

    private static readonly Vector2[] s_bubbles = [new(-480, 60), new(-210, 210), new(40, 20), new(290, 190), new(520, 40)];

    private static (Backdrop Where, Color Color, SkeletonData Swimmer, int Pools, int Answer, bool HasBubbles, string Greet, string Question, string Told)[] Rounds =>
    [
        (Backdrops.Garden, Colors.Pink, Guests.Get("girl"), 2, 1, false, LM415_SoundKey.greet_1, LM415_SoundKey.ask_1, LM415_SoundKey.told_1),
        (Backdrops.Lido, Colors.Orange, Guests.Get("boy"), 3, 0, false, LM415_SoundKey.greet_2, LM415_SoundKey.ask_2, LM415_SoundKey.told_2),
        (Backdrops.Playground, Colors.Green, Guests.Get("girl"), 3, 1, true, LM415_SoundKey.greet_3, LM415_SoundKey.ask_3, LM415_SoundKey.told_3),
        (Backdrops.Bay, Colors.Red, Guests.Get("boy"), 4, 2, true, LM415_SoundKey.greet_4, LM415_SoundKey.ask_4, LM415_SoundKey.told_4),
        (Backdrops.FarmYard.At(Daytime.Evening), Colors.Purple, Guests.Get("girl"), 4, 0, true, LM415_SoundKey.greet_5, LM415_SoundKey.ask_5, LM415_SoundKey.told_5),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x6CC7EE));
        foreach (var round in Rounds)
            scene.Stage<LM415_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.Node.Figure(Guests.Get("mother"), round.Pools > 3 ? s_motherBetweenPools : s_mother, MotherSize, order: 5);
                var answer = round.Answer;
                foreach (var (i, place) in Arrange.Row(round.Pools, PoolsApart).Index())
                    stage.Offer(LM415_ChoiceItem.Add(stage.Node, place + new Vector2(0, PoolsAt), round.Color, i == answer ? round.Swimmer : null, PoolOrder), LM415_SoundKey.octopus);
                if (round.HasBubbles)
                    stage.bubbles = [.. s_bubbles.Select(at => LM415_Bubble.Add(stage.Node, at, BubbleOrder))];
                (stage.notQuizItemFadeOn, stage.answerIndexList) = (true, [answer]);
                (stage.greet, stage.question, stage.told) = (round.Greet, round.Question, round.Told);
            });
        scene.CountsOpening();
    }
}
