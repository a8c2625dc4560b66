/*
 * Builds three stages in which a vehicle meets a gap, and the child draws the way over it from dot
 * to dot. For each, Build calls Prepare for the backdrop, the way and its dots, and Come for the
 * vehicle, its driver and its sound, then adds what is in the way and the words. The stage works
 * with the way, pictures, dots and vehicle set here, so none may be left out. The second stage
 * lies above the others, and a bank of clouds is set halfway.
 */
using Tovana.Contents.Logic.LS413.Scripts;

namespace Tovana.Contents.Logic.LS413;

/// <summary>A train comes to the sea; up in the sky a plane comes to a mountain, and down in a meadow a truck to an elephant that sleeps.</summary>
[SoundsOf(typeof(DotsStage))]
public sealed class LS413Scene : Lecture
{
    /// <summary>
    /// From back to front: the sides, the drawn way, the obstacle, the vehicle and the clouds. The
    /// mountain alone goes one below the sides, so that the way passes in front of it.
    /// </summary>
    private const int SideOrder = 8, ObstacleOrder = 14, WayOrder = 12, VehicleOrder = 20, CloudOrder = 30;
    private const float TravelSeconds = 2;

    /// <summary>As large as the dots themselves, so that a line that leaves one out passes it.</summary>
    private const float DotReach = 118;

    /// <summary>Where the sky lies, seen from the land, and the clouds between the two.</summary>
    private static readonly Vector2 s_up = new(0, Backdrop.Height), s_clouds = s_up / 2;

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.Group<MoveTransitionStageGroupBase<StageBase>>(static group => group.moveInfo = new(group.Node, null, TravelSeconds, Ease.InOutCubic)).Node.AddCloudBank(s_clouds, CloudOrder);
        scene.Stage<LS413_Stage>(static stage =>
        {
            Prepare(stage, Backdrops.Sea, new(new(-400, -190), new(0, 50), new(400, -190)), "bridge", WayLook.Bridge);
            Come(stage, "train", 0.62f, Cast.Vezez, LS413_SoundKey.stageOpenList_0);
            stage.Node.Figure(Vehicles.Get("ship"), new(0, -480), 0.72f, ObstacleOrder);
            (stage.look, stage.task, stage.reply, stage.told) = (LS413_SoundKey.look_0, LS413_SoundKey.task_0, LS413_SoundKey.reply_0, LS413_SoundKey.told_0);
        });
        scene.Stage<LS413_Stage>(static stage =>
        {
            // The whole stage moves up by the height of a backdrop, so the places below are still
            // counted from its own middle.
            stage.Node.LocalPosition = new(s_up, 0);
            Prepare(stage, Backdrops.Sky, new(new(-430, -110), new(0, 190), new(430, -110)), "cloud", WayLook.Clouds);
            Come(stage, "airplane", 0.6f, Cast.Zerodavi, LS413_SoundKey.stageOpenList_1);
            // Half the height of 620 puts the foot at -540 and the middle at -230. The peak, 290
            // above that, comes to y = 60, well below the middle dot at 190.
            stage.Node.Picture(s_mountain, new(0, -540 + (s_mountain.Size.Y / 2)), order: SideOrder - 1);
            (stage.look, stage.task, stage.reply, stage.told) = (LS413_SoundKey.look_1, LS413_SoundKey.task_1, LS413_SoundKey.reply_1, LS413_SoundKey.told_1);
        });
        // The sea is gone by now: the view comes down where it was.
        scene.Stage<LS413_Stage>(static stage =>
        {
            // The two middle dots share y = -30, which makes a level stretch above the elephant.
            Prepare(stage, Backdrops.Meadow.In(Season.Autumn), new(new(-480, -330), new(-190, -30), new(190, -30), new(480, -330)), "hill", WayLook.Hill);
            Come(stage, "truck", 0.62f, Cast.Dodu, LS413_SoundKey.stageOpenList_2);
            stage.Node.Figure(Animals.Get("elephant"), new(0, -345), 0.6f, ObstacleOrder).State.Set(0, "sleep", loop: true);
            (stage.look, stage.task, stage.reply, stage.told) = (LS413_SoundKey.look_2, LS413_SoundKey.task_2, LS413_SoundKey.reply_2, LS413_SoundKey.told_2);
        });
    }

    private static void Prepare(LS413_Stage stage, Backdrop where, Way way, string name, WayLook look)
    {
        where.AddTo(stage.Node);
        stage.way = way;
        // Both pictures have the same place and height, so the sides meet the missing part at the
        // first and last dot. The way is a picture of its own because the stage fades it out
        // alone.
        stage.Node.Picture(way.DrawSides(name, look), default, Screen.Height, SideOrder);
        stage.clearImage = stage.Node.Picture(way.Draw(name, look), default, Screen.Height, WayOrder).Node;
        stage.dots = stage.Node.AddDots(way.Dots, DotReach);
    }

    private static void Come(LS413_Stage stage, string vehicle, float size, SkeletonData driver, string sound)
    {
        // The place does not matter here, since the stage sets the vehicle on the start of its
        // track when it is created.
        stage.moveObj = stage.Node.Figure(Vehicles.Get(vehicle), default, size, VehicleOrder);
        stage.moveObj.Seat(driver);
        stage.sound = sound;
    }

    /// <summary>
    /// The picture reaches 310 down from its middle and the rock 340, so the line along its foot
    /// lies outside.
    /// </summary>
    private static readonly Picture s_mountain = Picture.Draw("mountain in the way", 900, 620, static p =>
    {
        var rock = Shape.Rounded(24, new(-440, -340), new(-210, 20), new(-130, -10), new(0, 290), new(110, 60), new(190, 90), new(440, -340));
        p.Solid(rock, Color.Rgb(0x8E93B8), 14);
        // Shade and snow are drawn larger than the rock, up to y = 320 over a peak of 290, and are
        // cut to its outline here.
        p.Within(rock, p =>
        {
            p.Fill(Shape.Polygon(new(0, 300), new(40, 60), new(-30, -100), new(90, -340), new(460, -340), new(200, 100)), Color.Rgb(0x7A7FA6));
            p.Fill(Shape.Polygon(new(-120, 320), new(-90, 150), new(-50, 180), new(-20, 130), new(20, 176), new(60, 140), new(120, 320)), Color.White);
        });
    });
}
