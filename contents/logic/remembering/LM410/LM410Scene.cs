namespace Tovana.Contents.Logic.LM410;

/// <summary>A house of robots, seen floor by floor on the way down.</summary>
public sealed class LM410Scene : Lecture
{
    private const float Floor = -250, RobotHeight = 520, Widest = 400, Room = 1240, TableEdge = -346, LampsAt = -440, LampsApart = 196, LampSize = 160, SlideSeconds = 1;

    private static readonly (Color Color, string Reply)
        s_yellow = (Colors.Yellow, LM410_SoundKey.not_yellow),
        s_blue = (Colors.Blue, LM410_SoundKey.not_blue),
        s_red = (Colors.Red, LM410_SoundKey.not_red),
        s_green = (Colors.Green, LM410_SoundKey.not_green),
        s_purple = (Colors.Purple, LM410_SoundKey.not_purple);

    /// <summary>The answers are places in the row of lamps.</summary>
    private static (Backdrop Where, Color Metal, (Color Color, string Reply)[] Lamps, int[] Answers, string Look, string Question, string Told)[] Floors =>
    [
        (Backdrops.Bedroom, Colors.Orange, [s_red, s_blue], [1, 0], LM410_SoundKey.look_1, LM410_SoundKey.ask_1, LM410_SoundKey.told_1),
        (Backdrops.DressingRoom, Colors.Green, [s_yellow, s_red, s_blue], [0, 2], LM410_SoundKey.look_2, LM410_SoundKey.ask_2, LM410_SoundKey.told_2),
        (Backdrops.Kitchen, Colors.Red, [s_green, s_yellow, s_red], [2, 0, 1], LM410_SoundKey.look_3, LM410_SoundKey.ask_3, LM410_SoundKey.told_3),
        (Backdrops.Classroom, Colors.Blue, [s_purple, s_blue, s_yellow], [1, 1, 0], LM410_SoundKey.look_4, LM410_SoundKey.ask_4, LM410_SoundKey.told_4),
        (Backdrops.ToyRoom, Colors.Purple, [s_red, s_green, s_blue, s_yellow], [3, 0, 1], LM410_SoundKey.look_5, LM410_SoundKey.ask_5, LM410_SoundKey.told_5),
        (Backdrops.Cafe, Colors.Pink, [s_blue, s_purple, s_green, s_red], [2, 3, 2, 0], LM410_SoundKey.look_6, LM410_SoundKey.ask_6, LM410_SoundKey.told_6),
        (Backdrops.ConveyorHall.At(Daytime.Night), Colors.Steel, [s_yellow, s_green, s_red, s_purple, s_blue], [4, 0, 3, 1], LM410_SoundKey.look_7, LM410_SoundKey.ask_7, LM410_SoundKey.told_7),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.Group<MoveTransitionStageGroup>(static group => group.moveInfo = new(group.Node, new(0, Backdrop.Height, 0), SlideSeconds));
        foreach (var (i, floor) in Floors.Index())
            scene.Stage<LM410_Stage>(stage =>
            {
                stage.Node.LocalPosition = new(0, -i * Backdrop.Height, 0);
                floor.Where.AddTo(stage.Node);
                stage.Node.AddTabletop(Colors.Wood, order: 30, edge: TableEdge);
                foreach (var place in Arrange.Row(floor.Answers.Length, MathF.Min(Widest, Room / floor.Answers.Length)))
                    stage.robots.Add(LM410_Robot.Add(stage.Node, floor.Metal, place + new Vector2(0, Floor), RobotHeight, order: 10));
                var lamps = floor.Lamps;
                foreach (var (lamp, place) in lamps.Zip(Arrange.Row(lamps.Length, LampsApart)))
                {
                    var node = stage.Node.Picture(LM410_Robot.Lamp(lamp.Color), place + new Vector2(0, LampsAt), LampSize, order: 40).Node;
                    node.Area(new(LampSize + 10));
                    stage.Offer(node, lamp.Reply);
                }
                (stage.quizColorList, stage.answerIndexList, stage.notQuizItemFadeOn) = ([.. lamps.Select(static lamp => lamp.Color)], [.. floor.Answers], true);
                (stage.look, stage.question, stage.told, stage.askAgain) = (floor.Look, floor.Question, floor.Told, LM410_SoundKey.start_again);
            });
        scene.CountsOpening();
    }
}
