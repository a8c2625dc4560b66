namespace Tovana.Contents.Logic.LM413;

/// <summary>Hide-and-seek in seven places. From the third on something happens before the child may look.</summary>
public sealed class LM413Scene : Lecture
{
    private const float RocksAt = -330, RocksApart = 460, TwoApart = 580, BirdHeight = 250, VisitorHeight = 520;
    private const int RockOrder = 30, BirdOrder = 40, WeatherOrder = 50;

    private static readonly Vector2 s_bird = new(0, -470);

    private static readonly (string Animal, string Reply)
        s_snail = ("snail", LM413_SoundKey.snail),
        s_crab = ("crab", LM413_SoundKey.crab),
        s_hedgehog = ("hedgehog", LM413_SoundKey.hedgehog),
        s_turtle = ("turtle", LM413_SoundKey.turtle),
        s_chipmunk = ("chipmunk", LM413_SoundKey.chipmunk),
        s_rabbit = ("rabbit", LM413_SoundKey.rabbit);

    /// <summary>Who lives behind the other rocks, and what happens meanwhile.</summary>
    private static (Backdrop Where, (string Animal, string Reply)[] Others, Func<Node, IDelayAction>? Meanwhile, string Noise, string Look, string Said, string Question, string Told)[] Rounds =>
    [
        (Backdrops.Meadow, [s_snail], null, "", LM413_SoundKey.look_1, "", LM413_SoundKey.ask_1, LM413_SoundKey.told_1),
        (Backdrops.Beach, [s_crab, s_turtle], null, "", LM413_SoundKey.look_2, "", LM413_SoundKey.ask_2, LM413_SoundKey.told_2),
        (Backdrops.Park.In(Season.Autumn), [s_hedgehog, s_chipmunk], static stage => Weather.Add(stage, Particles.Leaves, new(0, 560), WeatherOrder),
            LM413_SoundKey.leaves, LM413_SoundKey.look_3, LM413_SoundKey.delayEffect_0, LM413_SoundKey.ask_3, LM413_SoundKey.told_3),
        (Backdrops.Pasture, [s_snail, s_rabbit], static stage => Weather.AddRain(stage, new(0, 560), WeatherOrder),
            LM413_SoundKey.rain, LM413_SoundKey.look_4, LM413_SoundKey.delayEffect_1, LM413_SoundKey.ask_4, LM413_SoundKey.told_4),
        (Backdrops.DinosaurLand, [s_turtle, s_snail], static stage => Weather.Add(stage, Particles.Bubbles, new(0, -300), WeatherOrder),
            LM413_SoundKey.bubbles, LM413_SoundKey.look_5, LM413_SoundKey.delayEffect_2, LM413_SoundKey.ask_5, LM413_SoundKey.told_5),
        (Backdrops.FarmYard, [s_rabbit, s_hedgehog], static stage => Visitor.Add(stage, Cast.Dodu, new(-1350, -500), new(1350, -500), comesBack: false, VisitorHeight, WeatherOrder),
            LM413_SoundKey.walking, LM413_SoundKey.look_6, LM413_SoundKey.delayEffect_3, LM413_SoundKey.ask_6, LM413_SoundKey.told_6),
        (Backdrops.SnowField.At(Daytime.Night), [s_chipmunk, s_rabbit], static stage => Visitor.Add(stage, Cast.Bimo, new(0, -1250), new(0, -760), comesBack: true, VisitorHeight * 1.3f, WeatherOrder),
            "", LM413_SoundKey.look_7, LM413_SoundKey.delayEffect_4, LM413_SoundKey.ask_7, LM413_SoundKey.told_7),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xB9A98F));
        foreach (var round in Rounds)
            scene.Stage<LM413_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.chaSpine = stage.Node.Figure(Cast.Vezo, s_bird, height: BirdHeight, order: BirdOrder);
                var places = Arrange.Row(round.Others.Length + 1, round.Others.Length == 1 ? TwoApart : RocksApart);
                stage.Offer(LM413_Rock.Add(stage.Node, places[0] + new Vector2(0, RocksAt), animal: null, RockOrder));
                foreach (var (other, place) in round.Others.Zip(places[1..]))
                    stage.Offer(LM413_Rock.Add(stage.Node, place + new Vector2(0, RocksAt), other.Animal, RockOrder), other.Reply);
                stage.delayAction = round.Meanwhile?.Invoke(stage.Node);
                (stage.notQuizItemFadeOn, stage.answerIndexList) = (true, [0]);
                (stage.noise, stage.look, stage.meanwhile, stage.question, stage.told) = (round.Noise, round.Look, round.Said, round.Question, round.Told);
            });
        scene.CountsOpening();
    }
}
