namespace Tovana.Contents.Math.MN440;

/// <summary>A long car on its way to the fair, and four friends who wait for it at their stops.</summary>
public sealed class MN440Scene : DrivingScene
{
    private const float CarSize = 0.8f, StopsApart = 2300, Waiting = 600, FreeRoad = 2600, BarrierAt = -1000;

    private static readonly SkeletonData[] s_friends = [Cast.Vezo, Cast.Dozo, Cast.Zerodavi, Cast.Bimo, Cast.Vezez];

    private static readonly RoadThing[] s_things = [RoadThing.Balloon, RoadThing.Cake, RoadThing.Puddle, RoadThing.Coin, RoadThing.RainCloud, RoadThing.Cake, RoadThing.Mud, RoadThing.Balloon];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, s_friends.Length);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.Stage<MN440_Stage>(static stage =>
        {
            stage.drive = Road.Add(stage.Node, Backdrops.AmusementPark, OpenVehicles.LongCar(s_friends.Length, Colors.Purple), CarSize);
            stage.approach = Road.AddApproach(stage.Node, Backdrops.AmusementPark);
            (stage.drive.ahead, stage.drive.lead) = (200, 100);
            stage.goal = ((s_friends.Length - 1) * StopsApart) + FreeRoad;
            stage.stations = [.. s_friends.Select(static (_, i) => i * StopsApart)];
            stage.monsters = [.. s_friends.Select((friend, i) =>
                stage.Node.Figure(friend, new((i * StopsApart) + Waiting, Road.Beside), height: OpenVehicle.FriendHeight * CarSize, order: 6))];
            foreach (var stop in stage.stations.Skip(1))
                stage.Node.Picture(Pictures.Get("bus stop"), new(stop + Waiting + 190, Road.Edge + 150), 320, order: 2);
            stage.things = [.. s_things.Select((thing, i) => (thing, (i / 2 * StopsApart) + 1000 + (i % 2 * 480))), .. new[] { 1500, 1150, 800 }.Select(way => (RoadThing.Coin, stage.goal - way))];
            stage.count = Balloon(stage.drive.car.Node);
            stage.barrier = stage.Node.Picture(Road.Barrier, new(BarrierAt, Road.Lane + 90), 230, order: 20).Node;
            stage.Node.Picture(Road.Arch, new(stage.goal + 60, Road.Edge + (Road.Arch.Size.Y / 2)));
            stage.progress = DriveProgress.Add(stage.Node, 0, stage.goal, stage.stations.Skip(1), Colors.Purple);
        });
    }

    /// <summary>Flies at the rear of the car, and shows how many sit in it.</summary>
    private static Numeral Balloon(Node car)
    {
        var balloon = car.Picture(s_balloon, new(-330, 470), 420, order: -1).Node;
        return balloon.Numeral(1, new(0, 104), 130, Color.White, order: 1);
    }

    private static readonly Picture s_balloon = Engine.Picture.Draw("balloon on a car", 220, 420, static p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(0, 0).Curve(-30, -70, 24, -130, 0, -206)), Color.Rgb(0x8F98AC), 6);
        p.Fill(Shape.Polygon(new(0, 10), new(-20, -14), new(20, -14)), Colors.Red.Darker(0.15f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 106), new(206, 204))), Colors.Red);
        p.Fill(Shape.Ellipse(Rect.Around(new(-50, 160), new(44, 30))), Color.White.WithAlpha(0.5f));
    });
}
