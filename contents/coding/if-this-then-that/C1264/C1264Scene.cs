using static Tovana.Contents.Coding.C1264.C1264ObjectType;

namespace Tovana.Contents.Coding.C1264;

/// <summary>From morning to night a robot sends parcels to three trucks. The child tells it which way each colour goes.</summary>
public sealed class C1264Scene : CodingScene
{
    /// <summary>The trucks above, ahead and below, and the parcels, which come in any order.</summary>
    private static readonly Round[] s_rounds =
    [
        new(Daytime.Day, [Yellow, Red, Blue], [Red, Red, Red], C1264_SoundKey.kr_c1264_po_04, C1264_SoundKey.kr_c1264_po_08),
        new(Daytime.Day, [Yellow, Red, Blue], [Yellow, Yellow, Yellow], C1264_SoundKey.kr_c1264_po_05, C1264_SoundKey.kr_c1264_po_09),
        new(Daytime.Evening, [Yellow, Red, Blue], [Red, Red, Yellow, Yellow], C1264_SoundKey.kr_c1264_po_06, C1264_SoundKey.kr_c1264_po_10),
        new(Daytime.Evening, [Blue, Yellow, Red], [Yellow, Yellow, Blue, Blue], C1264_SoundKey.Moved, C1264_SoundKey.kr_c1264_po_11),
        new(Daytime.Night, [Yellow, Red, Blue], [Red, Red, Yellow, Yellow, Blue, Blue], C1264_SoundKey.LastParcels, C1264_SoundKey.kr_c1264_po_12),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFD7E6));
        scene.Stage<C1264_Intro>(static stage =>
        {
            stage.depot = Depot.Add(stage.Node, Daytime.Day, s_rounds[0].Trucks, [Red, Yellow, Blue]);
            stage.vezez = stage.Node.Figure(Cast.Vezez, new(-490, -470), 1.2f, order: 60);
            stage.Node.Picture(DepotPictures.Hall(Daytime.Day, hasTrucks: false), new(2 - Backdrop.Width, 0), order: 0);
            foreach (var (i, speed) in new[] { 150f, 200 }.Index())
                stage.Node.Figure(Guests.Get("robot"), new(-1500 + (i * 500), -330 - (i * 80)), order: 40 + i, height: 230).Node
                    .Add<Wanderer>(own => (own.middle, own.way, own.speed) = (-1300 + (i * 250), 400, speed));
            stage.forklift = stage.Node.Figure(Vehicles.Get("forklift"), new(-2350, -270), order: 30, height: 260);
            stage.cars = [.. s_rounds[0].Trucks.Select(color => Truck.Add(stage.Node, color, new(-2500, -400)))];
            foreach (var car in stage.cars)
                car.Node.LocalScale *= 1.5f;
        });
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<C1264_Stage>(stage =>
            {
                var parcels = Game.Current.Random.Shuffle(round.Parcels);
                stage.depot = Depot.Add(stage.Node, round.Time, round.Trucks, parcels);
                stage.things = [.. stage.depot.Parcels.Select(static parcel => parcel.Node)];
                var vezez = stage.Node.Figure(Cast.Vezez, new(-480, -520), 1.3f, order: 800);
                stage.guide = vezez.Node.Add<ProgrammingGuide>(own => own.figure = vezez);
                stage.AddFrames(C1264_CommandType.If, parcels, new(C1264_CommandType.Next, DepotPictures.Next, Colors.Purple),
                    [.. new[] { Red, Yellow, Blue }.Select(color => (color, DepotPictures.Sign(color), Arrow((C1264_CommandType)Array.IndexOf(round.Trucks, color))))]);
                (stage.task, stage.clear, stage.showsHand) = (round.Task, round.Clear, i is 0 or 2);
            });
        scene.Stage<C1264_Outro>(static stage =>
        {
            Backdrops.Street.AddTo(stage.Node);
            stage.cars = [.. new[] { Red, Yellow, Blue }.Select(color => Truck.Add(stage.Node, color, new(-1350, -520)))];
            foreach (var car in stage.cars)
                car.Node.LocalScale *= 1.5f;
            stage.vezez = stage.Node.Figure(Cast.Vezez, new(-260, -330), order: 5);
            stage.girl = stage.Node.Figure(Guests.Get("girl"), new(280, -330), order: 5);
            stage.parcel = stage.Node.Picture(DepotPictures.Parcel(Yellow), new(-190, -230), order: 8).Node;
        });
    }

    private static BlockKind Arrow(C1264_CommandType way) => way switch
    {
        C1264_CommandType.Up => new(way, Things.Button(Symbol.Up, Colors.Green), Colors.Green),
        C1264_CommandType.Right => new(way, Things.Button(Symbol.Right, Colors.Orange), Colors.Orange),
        _ => new(way, Things.Button(Symbol.Down, Colors.Purple), Colors.Purple),
    };

    private sealed record Round(Daytime Time, C1264ObjectType[] Trucks, C1264ObjectType[] Parcels, string Task, string Clear);
}
