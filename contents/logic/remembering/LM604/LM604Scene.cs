using Tovana.Contents.Logic.LM604.Data;
using Tovana.Contents.Logic.Remembering;

namespace Tovana.Contents.Logic.LM604;

/// <summary>Five bus stops, at which two or three friends are waiting.</summary>
public sealed class LM604Scene : Lecture
{
    private const float Lane = -300, Pavement = -270, QueueAt = -320, QueueApart = 165, BusSize = 1.15f, CardsAt = -415;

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
                    stage.Node.Figure(s_friends[who].Who, new(QueueAt - (i * QueueApart), Pavement), order: 10 - i).Node.Add<LM604_Cha>())];
                stage.busObj = stage.Node.Ride(OpenVehicles.LongCar(count, round.Bus), new(0, Lane), order: 20);
                stage.busObj.Node.LocalScale = new(BusSize);
                stage.mark = stage.Node.QuestionMark(default, 210, order: 40);
                stage.OfferCards(new(0, CardsAt), answers: [.. Enumerable.Range(0, count)],
                    [.. round.Passengers.Select(static who => (Picture(who), s_friends[who].Fail)), .. round.Others.Select(static who => (Picture(who), s_friends[who].Away))]);
                (stage.look, stage.told) = (round.Look, round.Told);
            });
    }

    private static Picture Picture(int who) => s_friends[who].Who.ToPicture();
}
