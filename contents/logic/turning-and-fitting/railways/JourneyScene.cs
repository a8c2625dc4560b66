namespace Tovana.Contents.Logic.Railways;

/// <summary>A train travels from stop to stop; at each the child finds the missing rail among some that lie slanted on a table.</summary>
public abstract class JourneyScene : Lecture
{
    private const int Gap = 6, RailsAfter = 5, CloudOrder = 9, CoverOrder = 30, TableOrder = 40;
    private const float Left = -1650, Foot = -270, TableEdge = -262, RailsAt = -406, Apart = 262, RailSize = 0.77f, BehindTunnel = 1100;

    /// <summary>Where the train stops, in its order. All rails are level where a stop doesn't say more.</summary>
    protected abstract IReadOnlyList<Stop> Stops { get; }

    /// <summary>The engine's colour, who drives, and who sits in the wagon.</summary>
    protected abstract (string Engine, SkeletonData Driver, SkeletonData[] Riders) Train { get; }

    /// <param name="tilt">By how many degrees the rails lie turned.</param>
    protected void Travel<TStage>(LectureScene<BasicEntry, VideoShareData, StageBase> scene, Color girder, Color table, float tilt) where TStage : JourneyStage, new()
    {
        // The table stays where the child is, wherever the journey goes.
        var panel = new Node("table", scene.Share.Node);
        panel.AddTabletop(table, TableOrder, TableEdge);
        foreach (var (i, stop) in Stops.Index())
            scene.Stage<TStage>(stage =>
            {
                stage.Node.LocalPosition = new(stop.At * new Vector2(Backdrop.Width, Backdrop.Height), 0);
                stop.Where.AddTo(stage.Node);
                if (stop.IsOnClouds)
                    stage.Node.AddCloudBank(new(0, TableEdge + 60), CloudOrder);
                RailKind[] rails = [.. Fill(stop.Before, Gap), stop.Missing, .. Fill(stop.After, RailsAfter)];
                stage.railway = RailWay.Add(stage.Node, new(Left, stop.Height - stop.Before.Sum(static kind => kind.Climb())), Foot, girder, Gap, rails);
                stage.train = RailTrain.Add(stage.railway.Node, stage.railway.Track, Train.Engine, Train.Driver, Train.Riders);
                if (i > 0 && Stops[i - 1].At.Y == stop.At.Y)
                    stage.train.Nose = BehindTunnel;
                (stage.table, stage.tilt, stage.size) = (panel, stop.LiesOtherWay ? -tilt : tilt, RailSize);
                stage.showsTurning = stop == Stops[0];
                stage.Offer(girder, [.. Arrange.Row(stop.Wrong.Length + 1, Apart).Select(static spot => spot + new Vector2(0, RailsAt))], stands: false, stop.Wrong);
                (stage.hi, stage.question, stage.smile, stage.arrival) = (stop.Hi, stop.Question, stop.Smile, stop.Arrival);
            });
        HideSeams(scene.Entry.stageGroup!.Node);
    }

    private static IEnumerable<RailKind> Fill(RailKind[] rails, int count) => rails.Length == 0 ? Enumerable.Repeat(RailKind.Level, count) : rails;

    /// <summary>One place gives way to the next behind a mountain, or above the clouds.</summary>
    private void HideSeams(Node world)
    {
        foreach (var (stop, next) in Stops.Zip(Stops.Skip(1)))
        {
            var seam = (stop.At + next.At) / 2 * new Vector2(Backdrop.Width, Backdrop.Height);
            if (stop.At.Y == next.At.Y)
                AddMountain(world, seam);
            else
                world.AddCloudBank(seam, CoverOrder + 1);    // also before the foot of a mountain
        }
    }

    /// <summary>Above its top clouds hide where one sky ends and the next begins.</summary>
    private static void AddMountain(Node world, Vector2 seam)
    {
        world.Picture(s_mountain, seam + new Vector2(0, (s_mountain.Size.Y - Backdrop.Height) / 2), order: CoverOrder);
        foreach (var (x, y) in new[] { (32, 500), (-32, 408) })
            world.Picture(Things.Fog(), seam + new Vector2(x, y), order: CoverOrder);
    }

    private static readonly Picture s_mountain = Picture.Draw("mountain with a tunnel", 1080, 850, static p =>
    {
        var rock = Color.Rgb(0x9C8FA8);
        var mountain = Shape.Draw(static o => o.Move(-540, -425).Curve(-470, -60, -400, 180, -250, 250).Curve(-150, 300, -110, 410, 10, 415).Curve(130, 418, 190, 260, 290, 210).Curve(420, 150, 480, -80, 540, -425).Close());
        p.Solid(mountain, rock, 16);
        p.Within(mountain, p =>
        {
            p.Fill(Shape.Draw(static o => o.Move(-300, 430).Line(-180, 300).Line(-110, 340).Line(-40, 280).Line(40, 345).Line(110, 290).Line(180, 330).Line(320, 430).Close()), Color.Rgb(0xF6F9FD));
            foreach (var (x, y, size) in new[] { (-330f, 20f, 90f), (-120, 120, 70), (210, 60, 100), (330, -130, 80), (-30, -60, 110), (-360, -190, 100) })
                p.Fill(Shape.Polygon(new(x - size, y), new(x - (size * 0.2f), y + (size * 0.7f)), new(x + size, y + (size * 0.1f)), new(x + (size * 0.2f), y - (size * 0.3f))), rock.Darker(0.08f));
        });
    });
}
