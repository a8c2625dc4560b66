namespace Tovana.Contents.Logic.LM403;

/// <summary>Six belts in six places, on which one, two or three things ride past.</summary>
public sealed class LM403Scene : Lecture
{
    private const float BeltY = -462, BeltWidth = 3300, ThingHeight = 270, ThingsApart = 340;

    private static readonly Vector2 s_friend = new(-620, -445), s_choices = new(125, BeltY + Belt.Top + (RecallChoices.CardSize / 2));

    /// <summary>The things that ride past come first; the others say why they are wrong.</summary>
    private static (Backdrop Where, SkeletonData Friend, Color Belt, string[] Things, (string Thing, string Reply)[] Others)[] Rounds =>
    [
        (Backdrops.ConveyorHall, Cast.Dozo, Colors.Blue, ["teddy bear"], [("drum", LM403_SoundKey.drum0), ("kite", LM403_SoundKey.kite0)]),
        (Backdrops.Cafe, Cast.Vezez, Colors.Pink, ["doughnut"],
            [("cupcake", LM403_SoundKey.cupcake1), ("cookie", LM403_SoundKey.cookie1), ("shortcake", LM403_SoundKey.pie1)]),
        (Backdrops.FarmYard.In(Season.Autumn), Guests.Get("grandfather"), Colors.Green, ["carrot", "tomato"],
            [("ear of corn", LM403_SoundKey.corn2), ("broccoli", LM403_SoundKey.broccoli2)]),
        (Backdrops.Shop, Guests.Get("mother"), Colors.Orange, ["bread", "cheese wedge"],
            [("glass of milk", LM403_SoundKey.milk3), ("banana", LM403_SoundKey.banana3), ("strawberry", LM403_SoundKey.strawberry3)]),
        (Backdrops.RailwayStation, Guests.Get("girl"), Colors.Red, ["guitar", "umbrella", "backpack"],
            [("top hat", LM403_SoundKey.hat4), ("basketball", LM403_SoundKey.ball4)]),
        (Backdrops.SnowField.At(Daytime.Night), Cast.Rudov, Colors.Purple, ["rocket", "yo-yo", "crown"],
            [("trumpet", LM403_SoundKey.trumpet5), ("roller skate", LM403_SoundKey.skate5)]),
    ];

    private static (string Look, string Question, string Told)[] Words =>
    [
        (LM403_SoundKey.look0, LM403_SoundKey.question0, LM403_SoundKey.told0),
        (LM403_SoundKey.look1, LM403_SoundKey.question1, LM403_SoundKey.told1),
        (LM403_SoundKey.look2, LM403_SoundKey.question2, LM403_SoundKey.told2),
        (LM403_SoundKey.look3, LM403_SoundKey.question3, LM403_SoundKey.told3),
        (LM403_SoundKey.look4, LM403_SoundKey.question4, LM403_SoundKey.told4),
        (LM403_SoundKey.look5, LM403_SoundKey.question5, LM403_SoundKey.told5),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x8FB8E8));
        foreach (var (round, words) in Rounds.Zip(Words))
            scene.Stage<LM403_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.spineAnimPlayer = stage.Node.Figure(round.Friend, s_friend, height: 580, order: 10);
                stage.conveyor = stage.Node.Belt(new(0, BeltY), BeltWidth, round.Belt, order: 20);
                stage.showItemPanel = new Node("things", stage.conveyor.Node);
                foreach (var (thing, place) in round.Things.Zip(Arrange.Row(round.Things.Length, ThingsApart)))
                    stage.showItemPanel.Picture(Pictures.Get(thing), place + new Vector2(s_choices.X, ThingHeight / 2), ThingHeight, order: 30);
                (stage.look, stage.question, stage.told) = words;
                stage.isInAnyOrder = true;
                stage.OfferCards(s_choices, answers: [.. Enumerable.Range(0, round.Things.Length)],
                    [.. round.Things.Select(static thing => (Pictures.Get(thing), "")), .. round.Others.Select(static other => (Pictures.Get(other.Thing), other.Reply))]);
            });
    }
}
