/*
 * Sets up six rounds in which a robot has one number on its chest and lacks the other that makes 9
 * or 10. Build turns each row of s_robots into an MO515_Stage: it draws the robot, its chest
 * panel, the bubble and the rack, and hands the nodes to the stage's fields. The stage's Run then
 * plays the round with them. Sums and the stage both take their texts from SumsOf, so the sums
 * listed here are those explained at the end.
 */
using Tovana.Contents.Math.MO515.Scripts;

namespace Tovana.Contents.Math.MO515;

/// <summary>Six sleeping robots: three need nine, and three need ten.</summary>
public sealed class MO515Scene : Lecture
{
    private const float RobotHeight = 900, BatteriesX = -540, BatteryHeight = 200, Apart = 275, Middle = -15, RackY = -60, ChestY = -175;

    /// <summary>
    /// Batteries must hold Whole - Has, as 9 - 5 = 4 is in [3, 4]: Build looks it up, and an index
    /// of -1 would throw.
    /// </summary>
    private static readonly (Backdrop Place, int Whole, int Has, int[] Batteries, string Task, string Joy, bool IsTurned)[] s_robots =
    [
        (Backdrops.ConveyorHall, 9, 5, [3, 4], MO515_SoundKey.narr_1, MO515_SoundKey.narr_4, false),
        (Backdrops.ToyRoom, 9, 7, [2, 4, 1], MO515_SoundKey.narr_5, MO515_SoundKey.narr_7, false),
        (Backdrops.Classroom, 9, 6, [5, 2, 3], MO515_SoundKey.InClass, MO515_SoundKey.CanDance, false),
        (Backdrops.Space, 10, 5, [4, 5], MO515_SoundKey.narr_10, MO515_SoundKey.AwakeToo, false),
        // Here the battery that is missing comes first: that makes the same.
        (Backdrops.Kitchen, 10, 8, [3, 2, 1], MO515_SoundKey.InKitchen, MO515_SoundKey.Hungry, true),
        (Backdrops.Stage, 10, 6, [4, 5, 3], MO515_SoundKey.OnStage, MO515_SoundKey.AllAwake, false),
    ];

    /// <summary>
    /// A turned robot puts the missing number first, as WakeUp does when it reads the chest: 10 and
    /// 8 in the kitchen give SumsOf(2, 8), so "10 = 2 + 8".
    /// </summary>
    public override IEnumerable<string> Sums => s_robots.SelectMany(static robot => robot.IsTurned ? SumsOf(robot.Whole - robot.Has, robot.Has) : SumsOf(robot.Has, robot.Whole - robot.Has));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xB8C7DC));
        foreach (var round in s_robots)
            scene.Stage<MO515_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node);
                (stage.task, stage.missing, stage.joy, stage.isTurned) = (round.Task, round.Whole - round.Has, round.Joy, round.IsTurned);
                stage.askedSum = round.IsTurned ? $"? + {round.Has} = {round.Whole}" : $"{round.Has} + ? = {round.Whole}";
                // Both x values must match the two fields that s_panel draws at -82 and 82.
                var (there, empty) = round.IsTurned ? (82, -82) : (-82, 82);
                var data = Guests.Get("robot");
                stage.robot = stage.Node.Figure(data, new(180, -500), height: RobotHeight, order: 10);
                var panel = stage.Node.Picture(s_panel, new(180, ChestY), order: 20).Node;
                // This is the number the robot has, not the one on the left: when turned it stands
                // at 82. WakeUp reads it back with int.Parse, so it may hold digits only.
                stage.first = panel.Words($"{round.Has}", new(there, 0), 92, Colors.Ink, order: 22);
                stage.second = panel.Words("?", new(empty, 0), 92, Color.Rgb(0xE8503A), order: 22);
                stage.edge = panel.Picture(s_edge, new(empty, 0), order: 23).Node;
                panel.Area(new(560, 860), new(0, 125));
                stage.socket = panel.Add<DropPlace>(place => place.Spot = _ => new(empty, 0));
                var wish = stage.Node.Picture(Things.SpeechBubble(240, 210), new(545, 190), 230, order: 30).Node;
                // The words must stay a direct child of the bubble: the stage hides and pops up
                // the bubble as number.Node.Parent.
                stage.number = wish.Words($"{round.Whole}", new(0, 4), 130, Color.Rgb(0x3D6BD0), order: 31);
                stage.Node.Picture(Rack(round.Batteries.Length), new(BatteriesX, RackY), order: 8);
                // Only the shelves are shuffled, so batteries[i] still bears round.Batteries[i];
                // the next line finds the right piece by that index.
                stage.batteries = [.. round.Batteries.Zip(Shelves(round.Batteries.Length).ExShuffle(), (number, at) => Battery(stage.Node, number, new(BatteriesX, at.Y + Middle)))];
                stage.right = stage.batteries[Array.IndexOf(round.Batteries, stage.missing)];
                stage.successParticle = stage.Node.Effect(Particles.Stars, order: 60);
            });
        scene.CountsOpening();
    }

    /// <summary>What both batteries make, and what the number is made of.</summary>
    internal static string[] SumsOf(int one, int other) => [Formula.Sum(one, other), $"{one + other} = {one} + {other}"];

    private static LoosePiece Battery(Node stage, int number, Vector2 at)
    {
        var node = stage.Picture(s_battery, at, BatteryHeight, order: 40).Node;
        node.Name = $"battery {number}";
        // The area is larger than the 150 x 200 picture, yet with shelves 275 apart, 55 stay free
        // between two areas.
        node.Area(new(180, 220));
        node.Words($"{number}", new(0, -10), 92, Colors.Ink, order: 41);
        return node.Add<LoosePiece>();
    }

    private static readonly Picture s_battery = Picture.Draw("battery", 150, 200, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, 82), new(56, 28)), 8), Color.Rgb(0x8A90A4));
        p.Fill(Shape.Box(Rect.Around(new(0, -12), new(140, 168)), 24), Color.Rgb(0x2F8F57));
        p.Fill(Shape.Box(Rect.Around(new(0, -6), new(140, 160)), 24), Color.Rgb(0x4CC47C));
        p.Fill(Shape.Box(Rect.Around(new(0, -10), new(112, 100)), 16), Color.Rgb(0xFFFDF4));
    });

    private static readonly Picture s_edge = Picture.Draw("edge of a battery's place", 160, 172, static p =>
        p.Stroke(Shape.Box(Rect.Around(default, new(142, 154)), 23), Color.Rgb(0xFFB52E), 12));

    /// <summary>
    /// One battery to a row. Build and Rack both ask here, so each battery gets a board.
    /// </summary>
    private static Vector2[] Shelves(int count) => Arrange.Rows(count, count, new(0, Apart));

    /// <summary>A board for each battery, on legs down to the floor.</summary>
    private static Picture Rack(int boards) => Picture.Draw($"battery rack {boards}", 260, 880, p =>
    {
        foreach (var x in new[] { -114, 114 })
            p.Fill(Shape.Box(Rect.Around(new(x, 0), new(22, 876)), 10), Colors.Wood.Darker(0.15f));
        // From stage to rack coordinates, 12 below the battery's lower edge: for a row at y 0 that
        // is 0 - 15 + 60 - 100 - 12 = -67, or -127 on the stage, where the battery ends at -115.
        foreach (var at in Shelves(boards))
            p.Solid(Craft.Box(0, at.Y + Middle - RackY - (BatteryHeight / 2) - 12, 250, 32, 12), Colors.Wood, 8);
    });

    /// <summary>On the robot's chest: room for two batteries.</summary>
    private static readonly Picture s_panel = Picture.Draw("battery panel", 370, 200, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(360, 190)), 34), Color.Rgb(0x4A5578));
        foreach (var x in new[] { -82, 82 })
            p.Fill(Shape.Box(Rect.Around(new(x, 0), new(140, 152)), 22), Color.Rgb(0xE6EDF8));
    });
}
