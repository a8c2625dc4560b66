using static Tovana.Contents.Math.MN664.Scripts.MN664_SoundKey;

namespace Tovana.Contents.Math.MN664;

/// <summary>Sharing among eight robots on the moon: a pie, batteries, balloons, and a machine that makes more robots.</summary>
public sealed class MN664Scene : FairSharesScene
{
    private static readonly SkeletonData[] s_robots = [.. Colors.Eight.Select(static (color, i) => Cast.Of(Guests.LookOf("robot") with { Name = $"robot {i + 1}", Shirt = color }))];

    private static readonly string[] s_counts = [kr_mn663_na7_25, kr_mn663_na7_26, kr_mn663_na7_27, kr_mn663_na7_28, kr_mn663_na7_29, kr_mn663_na7_30];

    protected override int Size => 8;

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x4A3F8C));
        scene.Stage<CutStage>(stage =>
        {
            Backdrops.Space.AddTo(stage.Node);
            stage.friends = Row(stage, s_robots, new(0, -500), 172, 250, order: 50);
            (stage.friendsCome, stage.held) = (true, 0.8f);
            Cut(stage, Treats.Pie, CutPlan.Round(620, 8), CutTools.Laser, 0.85f, small: 0.7f, wood: Color.Rgb(0xC9CFE8), seats: Seats(8));
            (stage.who, stage.what, stage.task, stage.parted, stage.give) = (kr_mn664_na7_01, kr_mn664_na7_02, kr_mn664_na7_03, kr_mn664_na7_04, kr_mn664_na7_05);
        });
        Robots(scene, Backdrops.Space, "battery", 3, Mood.Tired, Colors.Green, kr_mn664_na7_06, kr_mn664_na7_08, kr_mn664_na7_09);
        Robots(scene, Backdrops.NightSky, "balloon", 4, Mood.Calm, Colors.Pink, kr_mn664_na7_10, kr_mn664_na7_12, kr_mn664_na7_13);
        scene.Stage<MN664_MachineStage>(stage =>
        {
            Backdrops.ConveyorHall.AddTo(stage.Node);
            stage.goal = stage.Node.Picture(RobotMachine.Picture, new(0, 70), 560, order: 10).Node;
            stage.goal.Area(new(620, 640));
            stage.place = stage.goal.Add<DropPlace>();
            stage.where = IntoMachine;
            stage.smoke = stage.Node.Effect(Particles.Puff, "smoke", new(0, -60));
            stage.friends = [.. s_robots[..5].Select((robot, i) => Friend(stage, robot, new(0, -180), 260, 30 + i))];
            stage.places = [new(-580, -310), new(580, -310), new(-400, -325), new(400, -325), new(0, -320)];
            stage.mouth = new(0, 270);
            Count(stage, Pictures.Get("gear"), 5, Pictures.Get("robot"), Colors.Orange);
            (stage.who, stage.what, stage.task, stage.ending) = (kr_mn664_na7_14, kr_mn664_na7_15, kr_mn664_na7_17, kr_mn664_na7_18);
        });
        Cars(scene, Backdrops.Space, "star", 5, Colors.Purple, kr_mn664_na7_20, kr_mn664_na7_21, kr_mn664_na7_24);
        Cars(scene, Backdrops.Road.In(Season.Summer), "wrapped-gift", 6, Colors.Green, kr_mn664_na7_11, kr_mn664_na7_22, kr_mn664_na7_25);
    }

    protected override Color? Table => Color.Rgb(0x8E9AC0);

    protected override Picture Tray(Color color) => ServingPlaces.Steel(color);

    private void Robots(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop where, string thing, int each, Mood mood, Color color, string who, string task, string ending) =>
        scene.Stage<MN664_RobotsStage>(stage =>
        {
            where.AddTo(stage.Node);
            (stage.friends, stage.mood) = (AtTable(stage, s_robots, 290, sunk: 20), mood);
            Deal(stage, Pictures.Get(thing), each, color, Color.Rgb(0xB9C4E0));
            (stage.who, stage.task, stage.ending) = (who, task, ending);
        });

    private void Cars(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop where, string load, int cars, Color color, string who, string what, string ending) =>
        scene.Stage<QueueStage>(stage =>
        {
            where.AddTo(stage.Node);
            Queue(stage, s_robots[..cars], static i => OpenVehicles.LongCar(1, Colors.Eight[(i + 2) % 8]), 0.6f, new(0, 50));
            Count(stage, Pictures.Get(load), cars, Pictures.Get("automobile"), color);
            (stage.who, stage.what, stage.task, stage.ending, stage.counts, stage.first, stage.loaded, stage.leaves) = (who, what, kr_mn664_na7_23, ending, s_counts, First, mn608_11_horn, c0661_dieselon_3);
        });
}
