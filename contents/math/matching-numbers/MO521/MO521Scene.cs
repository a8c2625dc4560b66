using Tovana.Contents.Math.MO521.Scripts;

namespace Tovana.Contents.Math.MO521;

/// <summary>Six heads of robots without a body, and a belt that brings three bodies for each.</summary>
public sealed class MO521Scene : Lecture
{
    private const float Middle = 140, Apart = 330, BeltY = -430, Ride = 1700, HeadY = 290;

    private static readonly (Backdrop Place, Color Color, int Whole, int Head, int[] Bodies, string Task)[] s_rounds =
    [
        (Backdrops.ConveyorHall, Color.Rgb(0x4FA3E0), 5, 2, [3, 1, 4], MO521_SoundKey.Task2_5),
        (Backdrops.ConstructionSite, Color.Rgb(0xF0883A), 6, 5, [2, 3, 1], MO521_SoundKey.Task5_6),
        (Backdrops.Cave, Color.Rgb(0x5DBE7A), 7, 3, [5, 4, 2], MO521_SoundKey.Task3_7),
        (Backdrops.PlayStreet.At(Daytime.Evening), Color.Rgb(0xE0628F), 8, 6, [2, 4, 1], MO521_SoundKey.Task6_8),
        (Backdrops.SnowField, Color.Rgb(0x8E7BE0), 9, 4, [3, 6, 5], MO521_SoundKey.Task4_9),
        (Backdrops.Space, Color.Rgb(0xE8B62F), 10, 7, [2, 3, 5], MO521_SoundKey.Task7_10),
    ];

    public override IEnumerable<string> Sums => s_rounds.Select(static round => Sum(round.Head, round.Whole));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, MO521_ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xD8C7EE));
        scene.Share.guide = scene.Share.Node.Figure(Guests.Get("dwarf"), new(-560, -500), 0.8f, order: 60);
        scene.Share.particle = scene.Share.Node.Effect(Particles.Stars, order: 70);
        foreach (var round in s_rounds)
            scene.Stage<MO521_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node);
                (stage.head, stage.task, stage.sum, stage.way) = (round.Head, round.Task, Sum(round.Head, round.Whole), Ride);
                stage.conveyor = stage.Node.Belt(new(0, BeltY), width: 2400, order: 10);
                stage.selectionRobots = [.. round.Bodies.Zip(Arrange.Row(round.Bodies.Length, Apart).ExShuffle(), (number, at) => Robot(stage.conveyor, number, round.Color, Middle + at.X + Ride))];
                stage.correctRobot = stage.selectionRobots[Array.IndexOf(round.Bodies, round.Whole - round.Head)];
                stage.robotHead = stage.Node.Picture(RobotParts.Head(round.Color), new(Middle, HeadY), RobotParts.HeadHeight, order: 30).Node;
                stage.crane = stage.robotHead.Picture(RobotParts.Crane, new(0, (RobotParts.HeadHeight + RobotParts.Crane.Size.Y) / 2 - 24), order: 29).Node;
                stage.robotHead.Words($"{round.Head}", new(0, -44), 92, Colors.Ink, order: 31);
                var bubble = Things.SpeechBubble(240, 200);
                stage.speech = stage.Node.Picture(bubble, new(-530, 170), order: 60).Node;
                stage.speech.Words($"{round.Whole}", new(0, 4), 120, Color.Rgb(0xE8503A), order: 61);
            });
    }

    private static string Sum(int head, int whole) => $"{head} + {whole - head} = {whole}";

    private static MO521_SelectionRobot Robot(Belt belt, int number, Color color, float x)
    {
        var node = new Node($"robot {number}", belt.Node) { LocalPosition = new(x, Belt.Top, 0) };
        node.Area(new(290, 350), new(0, 170));
        var body = node.Picture(RobotParts.Body(color), new(0, RobotParts.BodyHeight / 2), RobotParts.BodyHeight, order: 20);
        var plate = node.Picture(RobotParts.Plate, new(0, 205), order: 21).Node;
        plate.Words($"{number}", new(0, 2), 110, Colors.Ink, order: 22);
        belt.Carry(node);
        // No part of the robot: whoever pulls another body up to the head lets go over it.
        var neck = new Node($"neck {number}", belt.Node) { LocalPosition = node.LocalPosition };
        neck.Area(new(290, 160), new(0, 425));
        belt.Carry(neck);
        return node.Add<MO521_SelectionRobot>(robot => (robot.number, robot.plate, robot.body, robot.neck) = (number, plate, body, neck));
    }
}
