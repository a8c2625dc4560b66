using Command = Tovana.Modules.Common.Plavo.Lecture.Coding.EventScript.PlavoEventScript_Stage.ECommandType;

namespace Tovana.Contents.Exp.E1762;

/// <summary>A way through the sea, and what the robot has to do at each whale shark on it.</summary>
internal sealed record Dive(string Way, string Kind, Daytime Time, Command[] Routine, string Task, string Clear)
{
    /// <summary>Whoever swims sees where it goes on.</summary>
    private static readonly Picture s_bubble = Picture.Draw("bubble of the way", 150, 150, static p =>
    {
        p.Fill(Shape.Circle(64), Color.White.WithAlpha(0.3f));
        p.Stroke(Shape.Circle(62), Color.White.WithAlpha(0.75f), 6);
        p.Fill(Shape.Ellipse(Rect.Around(new(-24, 28), new(30, 20))), Color.White.WithAlpha(0.85f));
    });

    public void Lay(E1762_AICodingStage stage, bool isFirst)
    {
        stage.Node.Add<NextMark>();
        Backdrops.UnderWater.At(Time).AddTo(stage.Node);
        stage.isAhead = stage.isLoopGrey = stage.comeFromSides = true;
        stage.Road(new RoutineWay(Way), static _ => s_bubble);
        var robot = stage.Node.Figure(DivingRobot.Figure, default, order: 30, height: stage.Cell * 0.95f);
        DivingRobot.Dress(robot.Skeleton);
        stage.mainObject = robot.Node.Add<RoutineVehicle>(own => (own.figure, own.engine, own.skid, own.movement) = (robot, E1762_SoundKey.e1762_robot, E1762_SoundKey.Stuck, "swim"));
        stage.positionOffsetMainObjectOnTileCenter = new(0, -stage.Cell * 0.45f);
        stage.Put((_, at) => E1762_WhaleShark.Add(stage, Kind, at));
        stage.AddRoutine(Pictures.Get("camera"), Routine, room: 3);
        stage.AddGuide(Cast.Dozo);
        stage.guide.figure.Dive();
        (stage.task, stage.clear, stage.showsHand, stage.showsAll) = (Task, Clear, true, isFirst);
    }
}
