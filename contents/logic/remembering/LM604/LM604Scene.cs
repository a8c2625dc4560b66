namespace Tovana.Contents.Logic.LM604;

/// <summary>Five bus stops, at which two or three friends are waiting.</summary>
public sealed class LM604Scene : Lecture
{
    private const float Lane = -440, Pavement = -270, QueueAt = -200, QueueApart = 185, FriendSize = 0.9f, BusSize = 1.1f, CardsAt = 290, MarkSize = 140;

    /// <summary>Who they are, and what is said of each that wasn't the next: on the bus, and elsewhere.</summary>
    private static readonly (SkeletonData Who, string Fail, string Away)[] s_friends =
    [
        (Cast.Komi, LM604_SoundKey.fail_cha_0, LM604_SoundKey.away_cha_0),
        (Cast.Vovev, LM604_SoundKey.fail_cha_1, LM604_SoundKey.away_cha_1),
        (Cast.Dodu, LM604_SoundKey.fail_cha_2, ""),
        (Cast.Veziz, LM604_SoundKey.fail_cha_3, LM604_SoundKey.away_cha_3),
        (Cast.Vezo, LM604_SoundKey.fail_cha_4, ""),
    ];

    /// <summary>Who gets on, in this order, and who is offered, too.</summary>
    private static readonly (Backdrop Where, Color Bus, int[] Passengers, int[] Others, string Look, string Told)[] s_rounds =
    [
        (Backdrops.BusStop, Colors.Yellow, [0, 1], [], LM604_SoundKey.narr_0_0, LM604_SoundKey.stageClear_0),
        (Backdrops.Beach.WithRoad, Colors.Blue, [2, 4], [0], LM604_SoundKey.narr_0_1, LM604_SoundKey.stageClear_1),
        (Backdrops.Street.In(Season.Autumn), Colors.Red, [1, 3, 0], [], LM604_SoundKey.narr_0_2, LM604_SoundKey.stageClear_2),
        (Backdrops.SnowField.WithRoad, Colors.Orange, [3, 2, 4], [1], LM604_SoundKey.narr_0_3, LM604_SoundKey.stageClear_3),
        (Backdrops.AmusementPark.At(Daytime.Night).WithRoad, Colors.Pink, [4, 0, 2], [1, 3], LM604_SoundKey.narr_0_4, LM604_SoundKey.stageClear_4),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x8FA8C8));
        foreach (var round in s_rounds)
            scene.Stage<LM604_Stage>(stage =>
            {
                var count = round.Passengers.Length;
                round.Where.AddTo(stage.Node);
                // Whoever comes first stands nearest to the bus.
                stage.currentActiveChaList = [.. round.Passengers.Select((who, i) =>
                    stage.Node.Figure(s_friends[who].Who, new(QueueAt - (i * QueueApart), Pavement), FriendSize, order: 10 - i).Node.Add<LM604_Cha>())];
                stage.busObj = stage.Node.Ride(OpenVehicles.Bus(count, round.Bus), new(0, Lane), order: 20);
                stage.busObj.Node.LocalScale = new(BusSize);
                stage.mark = stage.Node.QuestionMark(default, MarkSize, order: 40);
                stage.OfferFriends(new(0, CardsAt), answers: [.. Enumerable.Range(0, count)],
                    [.. round.Passengers.Select(static who => (s_friends[who].Who, s_friends[who].Fail)), .. round.Others.Select(static who => (s_friends[who].Who, s_friends[who].Away))]);
                foreach (var card in stage.quizItemObjList)
                    card.Node.Picture(s_strings, new(0, RecallChoices.CardSize - 40), order: 59);
                (stage.look, stage.told) = (round.Look, round.Told);
            });
    }

    /// <summary>From these a card hangs above the bus.</summary>
    private static readonly Picture s_strings = Picture.Draw("strings", 150, 200, static p =>
    {
        foreach (var x in new[] { -60, 60 })
            p.Fill(Craft.Box(x, 0, 6, 200), Color.Rgb(0xB58A5A));
    });
}
