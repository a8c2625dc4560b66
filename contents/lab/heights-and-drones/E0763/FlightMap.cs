using static Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;
using Direction = Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Contents.Exp.E0763;

/// <summary>A way over clouds to Milo.</summary>
/// <param name="Task">The key of what is asked for.</param>
/// <param name="Thanks">The key of what Milo says.</param>
internal sealed record FlightMap(Daytime Time, string Task, string Thanks, params IReadOnlyList<ScriptStep> Steps)
{
    /// <summary>So many blocks fit in: a long way needs frames.</summary>
    private const int Room = 5;

    private const int CragOrder = 19, LoadOrder = 29;
    private const float SeaOfClouds = -450;

    public static IReadOnlyList<FlightMap> All =>
    [
        new(Daytime.Day, E0763_SoundKey.ppi_01, E0763_SoundKey.sheep_01, ScriptStep.Repeat(2, Up)),
        new(Daytime.Day, E0763_SoundKey.ppi_06, E0763_SoundKey.sheep_02, ScriptStep.Repeat(5, Right)),
        new(Daytime.Evening, E0763_SoundKey.ppi_07, E0763_SoundKey.sheep_03, ScriptStep.Repeat(3, Right), ScriptStep.Repeat(2, Up)),
        new(Daytime.Night, E0763_SoundKey.ppi_08, E0763_SoundKey.sheep_04, ScriptStep.Repeat(3, Left), ScriptStep.Repeat(2, Down)),
        new(Daytime.Day, E0763_SoundKey.ppi_09, E0763_SoundKey.sheep_05, ScriptStep.Repeat(2, Down), ScriptStep.Repeat(3, Right), ScriptStep.Repeat(2, Up)),
    ];

    public void Lay(E0763_Stage_3 stage, int parcel, PackedThings packed)
    {
        stage.Node.Add<NextMark>();
        Backdrops.AmongPeaks.At(Time).AddTo(stage.Node);
        stage.AddTiles(static _ => s_cloud, Steps);
        AddDrone(stage);
        AddMilo(stage);
        stage.Around((Things.Fog(), 190), (Things.Fog(), 150), (Things.Fog(), 120));
        stage.Strew((Things.Fog(), 76), (Pictures.Get("snowflake"), 56));
        var directions = Steps.WriteOut().Cast<Direction>().Distinct();
        stage.AddCoding([.. TileWalkStage.Arrows([.. directions]), BlockKind.Repeat()]);
        var controller = (PlavoCodingController)stage.codingController;
        (controller.scriptArea.room, controller.leavesInside) = (Room, true);
        stage.AddHint();
        stage.successEffect = stage.Node.Effect(Particles.Stars, order: 70);
        (stage.parcel, stage.packed, stage.task, stage.thanks) = (parcel, packed, Task, Thanks);
        (stage.showsHand, stage.hidesHintButton, stage.showsArrows, stage.praisesFrame) = (parcel == 0, parcel == 0, true, parcel == 1);
    }

    /// <summary>With a parcel below it.</summary>
    private static void AddDrone(E0763_Stage_3 stage)
    {
        stage.AddPawn(Vehicles.Get("drone")).Size *= 0.5f;
        stage.stand = new(0, -stage.Cell * 0.05f);
        stage.load = stage.pawn.Node.Picture(Pictures.Get("package"), new(0, -stage.Cell * 0.13f), stage.Cell * 0.42f, LoadOrder).Node;
    }

    /// <summary>He stands on a rock beside the last cloud.</summary>
    private static void AddMilo(E0763_Stage_3 stage)
    {
        stage.AddGoal(MountainRescue.Milo);
        var size = stage.Cell / 520;
        var crag = stage.goal.LocalPosition.AsVector2() - new Vector2(0, size * (350 - MountainRescue.Snow));
        stage.Node.Picture(MountainRescue.CragInClouds, crag, size * 700, CragOrder);
        stage.Node.Picture(MountainRescue.Foot, crag - new Vector2(0, size * (190 + (MountainRescue.Foot.Size.Y / 2))), size * MountainRescue.Foot.Size.Y, CragOrder - 1);
        stage.Node.Picture(Things.Fog(), new(crag.X, SeaOfClouds), 200, CragOrder);
        stage.Keep(Rect.Around(crag, new Vector2(660, 740) * size));
    }

    /// <summary>A soft cloud for one step.</summary>
    private static readonly Picture s_cloud = Picture.Draw("cloud for a step", 140, 140, static p =>
    {
        var cloud = Shape.Circle(new(-26, 18), 29).Add(Shape.Circle(new(18, 24), 33)).Add(Shape.Circle(new(32, -12), 27)).Add(Shape.Circle(new(-33, -14), 25)).Add(Shape.Box(new(-50, -40, 100, 54), 26));
        p.Fill(cloud.Move(0, -8), Color.Rgb(0x3F78B5));
        p.Fill(cloud, Color.Rgb(0x6FB2EC));
        p.Within(cloud, p => p.Fill(cloud.Move(7, 15), Color.Rgb(0x9ED0F7)));
    });
}
