using Tovana.Contents.Math.MN481;
using static Tovana.Contents.Math.MN483.Scripts.MN483_SoundKey;

namespace Tovana.Contents.Math.MN483;

/// <summary>Friends who wait for a car, a bus and a train, which have to be drawn first: up to 24, from there to 48, and all the way.</summary>
public sealed class MN483Scene : Lecture
{
    private const int Step = 6;

    private static readonly (MN481_Round Round, string Departure)[] s_rounds =
    [
        (new(Backdrops.Road, Vehicles.Get("car"), new(0, -370), 720, 0, 24, 0x2C9C6A, Cast.Rudov, new(0, -180),
            new([kr_mn483_na7_01, kr_mn483_na7_02], kr_mn483_na7_03, kr_mn483_na7_04, kr_mn483_na7_05, kr_mn483_na7_06, kr_mn483_na7_07, Car)), c1263_carmapmove),
        (new(Backdrops.BusStop.In(Season.Spring), Vehicles.Get("bus"), new(0, -370), 680, 24, 48, 0xD9487A, Cast.Ziri, new(0, -150),
            new([Bus1], Bus2, null, kr_mn483_na7_05, kr_mn483_na7_06, Bus3, Bus4)), c1263_carmapmove),
        (new(Backdrops.RailwayStation, Vehicles.Get("train"), new(0, -420), 770, 0, 48, 0x3F6FE0, Cast.Veziz, new(0, -335),
            new([kr_mn483_na7_08], kr_mn483_na7_03, null, kr_mn483_na7_05, kr_mn483_na7_06, kr_mn483_na7_09, Train)), mn404_07_trainstart),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 8).Select(static i => i * Step);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD98A));
        foreach (var (round, departure) in s_rounds)
            scene.Stage<MN483_Stage>(stage =>
            {
                round.AddTo(stage, Step);
                stage.dotController.IsExact = stage.dotController.MayBeginAtSecond = true;
                if (round.Where == Backdrops.RailwayStation)
                    stage.Node.Picture(s_track, new(0, -487), order: 1);
                stage.drawing.Seat(round.Friend);
                stage.departure = departure;
            });
    }

    /// <summary>On this side of the platform, for the train that is drawn.</summary>
    private static readonly Picture s_track = Picture.Draw("track before a platform", Backdrop.Width, 190, static p =>
    {
        p.Fill(Craft.Box(0, 0, Backdrop.Width, 190), Color.Rgb(0xB4AEBC));
        p.Fill(Craft.Box(0, 89, Backdrop.Width, 12), Color.Rgb(0x6F7488));
        for (var x = -1170; x < 1200; x += 90)
            p.Fill(Craft.Box(x, 34, 56, 26, 6), Color.Rgb(0x8A5F45));
        p.Fill(Craft.Box(0, 58, Backdrop.Width, 16), Color.Rgb(0x5C6478));
        p.Fill(Craft.Box(0, 63, Backdrop.Width, 6), Color.Rgb(0xDDE6F0));
    });
}
