using Tovana.Contents.Math.MN618.Scripts;

namespace Tovana.Contents.Math.MN618;

/// <summary>Three vehicles with twelve dots each, and then all of them to play with.</summary>
[SoundsOf(typeof(DotDrawingStage))]
public class MN618Scene : Lecture
{
    private const int Dots = 12, HalfStep = DotWay.StepsBetween / 2;
    private const float VehicleWidth = 880, ToyWidth = 420, ToyHeight = 330, FriendHeight = 400, ShadowY = -430, Rails = -245;

    /// <summary>The vehicle and its paint, who wants to ride in it, the first number, the place, the keys of its last words, of its start and of its greeting, and whether it flies.</summary>
    protected sealed record Trip(string Vehicle, string Paint, SkeletonData Friend, int First, Backdrop Place, string Ready, string Start, string Greeting, bool Flies = false);

    protected virtual IReadOnlyList<Trip> Trips => field ??=
    [
        new("train", "red", Cast.Vezez, 11, Backdrops.RailwayStation, MN618_SoundKey.kr_mm608_ch_03_b, MN618_SoundKey.mn618_carstart_1_train, MN618_SoundKey.mn607_13_touch_train),
        new("airplane", "blue", Cast.Bimo, 25, Backdrops.Sky, MN618_SoundKey.PlaneReady, MN618_SoundKey.mn618_carstart_1_airplane, MN618_SoundKey.mn607_13_touch_airplane, Flies: true),
        new("truck", "green", Guests.Get("dog"), 39, Backdrops.ConstructionSite, MN618_SoundKey.TruckReady, MN618_SoundKey.mn618_carstart_1, MN618_SoundKey.mn607_13_touch_truck),
    ];

    protected virtual Backdrop Playground => Backdrops.ToyRoom;

    /// <summary>Where the friend's feet are.</summary>
    protected virtual float FriendY => -470;

    public override IEnumerable<int> Numbers => Trips.SelectMany(static trip => Enumerable.Range(trip.First, Dots));

    protected override void Build()
    {
        var scene = new LectureScene<TickEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF3C98B));
        foreach (var trip in Trips)
            scene.Stage<MN618_Stage>(stage =>
            {
                trip.Place.AddTo(stage.Node);
                (stage.place, stage.ready, stage.start) = (trip.Place, trip.Ready, trip.Start);
                stage.paper = stage.Node.Picture(s_paper, new(130, 0), order: 5);
                var data = Vehicles.Get(trip.Vehicle);
                var size = MathF.Min(VehicleWidth / data.Bounds.Width, 820 / data.Bounds.Height);
                var at = new Vector2(130, trip.Flies ? -30 - (data.Bounds.Center.Y * size) : trip.Vehicle == "train" ? Rails : -330);
                stage.vehicle = stage.Node.Figure(data, at, size, order: 10);
                stage.vehicle.Skeleton.SetSkin(trip.Paint);
                stage.character = stage.Node.Figure(trip.Friend, new(-530, FriendY), height: FriendHeight, order: 30);
                stage.character.DressFor(trip.Place);
                var outline = Silhouette.Of(data, size).Select(point => point + at).ToArray();
                // From the very tip of a rocket on, two dots would lie close together at its fin.
                var way = DotWay.Around(outline, Dots);
                stage.dotController = DotPath.Add(stage.Node, [.. way[HalfStep..], .. way[..HalfStep]], trip.First, step: 100, size: 84, Colors.Purple, order: 20);
            });
        scene.Stage<MN618_LastStage>(stage =>
        {
            Playground.AddTo(stage.Node);
            stage.vehicles = [.. Trips.Select((trip, i) => Toy(stage.Node, trip, new((i - 1) * 460, trip.Flies ? 190 : -360)))];
            stage.glitter = stage.Node.Effect(Particles.Twinkle, order: 40);
        });
    }

    /// <summary>A veil over the landscape, so that all dots can be read.</summary>
    private static readonly Picture s_paper = Picture.Draw("veil behind the dots", 1130, 840, static p => p.Fill(Shape.Box(Rect.Around(default, new(1120, 830)), 70), Color.White.WithAlpha(0.72f)));

    private static MN618_Vehicle Toy(Node stage, Trip trip, Vector2 at)
    {
        var data = Vehicles.Get(trip.Vehicle);
        var size = MathF.Min(ToyWidth / data.Bounds.Width, ToyHeight / data.Bounds.Height);
        var figure = stage.Figure(data, at, size, order: trip.Flies ? 10 : 20);
        figure.Skeleton.SetSkin(trip.Paint);
        figure.Seat(trip.Friend);
        figure.Node.Area(data.Bounds.Size * size, data.Bounds.Center * size);
        // Some stay in the sky, the others on the ground.
        return figure.Node.Add<MN618_Vehicle>(toy =>
        {
            (toy.figure, toy.greeting, toy.Within) = (figure, trip.Greeting, trip.Flies ? new Rect(-560, 60, 1120, 260) : new(-560, -460, 1120, 220));
            toy.shadow = trip.Flies ? stage.Picture(s_shadow, new(at.X, ShadowY), order: 5).Node : null;
        });
    }

    /// <summary>Of what flies, on the ground.</summary>
    private static readonly Picture s_shadow = Picture.Draw("shadow of what flies", 300, 60, static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(296, 56))), Colors.Ink.WithAlpha(0.18f)));
}
