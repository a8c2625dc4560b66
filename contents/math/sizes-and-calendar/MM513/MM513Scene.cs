/*
 * Sets up two rounds of a sowing game in which plants in two garden beds are compared. Build gives
 * each stage its sounds and then calls Lay, which puts in the backdrop, the board, both beds with
 * their friends, and the seeds. Whether the stage has a main entry decides the rules: with one,
 * both beds are open and plots let plants go again; without one, the left bed is closed and plots
 * keep what they hold. So main has to be set before Lay runs, because Lay and Bed read it while
 * they build.
 */
using Tovana.Contents.Math.MM513.Scripts;

namespace Tovana.Contents.Math.MM513;

/// <summary>Two friends have a bed each in the garden. Whose has more plants?</summary>
public sealed class MM513Scene : Lecture
{
    /// <summary>
    /// Rows are measured from the middle of the bed. MM513Stage.OrderAt takes a foot below that
    /// middle for the front row, so FrontRow must stay negative and BackRow must not.
    /// </summary>
    private const float BedAt = 345, BedY = -100, FriendY = 70, Column = 118, BackRow = 14, FrontRow = -122;
    private const int InRow = 5, Plots = 10;

    /// <summary>
    /// A plot's area is a little smaller than the steps between plots, 118 across and 136 between
    /// the rows, so neighbours don't overlap.
    /// </summary>
    private static readonly Vector2 s_bed = new(640, 360), s_plot = new(112, 130);

    /// <summary>
    /// If all nine are sown in one bed that has a plant already, they fill its ten plots exactly.
    /// </summary>
    private static readonly (PlantKind Kind, Color Bag)[] s_seeds =
    [
        (GardenPlants.Carrot, Color.Rgb(0xFFE7B5)), (GardenPlants.Sunflower, Colors.Blue.Lighter(0.5f)), (GardenPlants.Tomato, Color.Rgb(0xFFE7B5)), (GardenPlants.Poppy, Colors.Pink),
        (GardenPlants.Blueberry, Color.Rgb(0xFFE7B5)), (GardenPlants.Aster, Colors.Yellow), (GardenPlants.Radish, Color.Rgb(0xFFE7B5)), (GardenPlants.Daisy, Colors.Purple.Lighter(0.4f)), (GardenPlants.Violet, Colors.Green.Lighter(0.4f)),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<TickEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE3A0));
        scene.Stage<MM513Stage>(stage =>
        {
            (stage.main, stage.tickKey, stage.task) = (scene.Entry, Game.Current.Random.Pick([MM513_SoundKey.Stage1_Guide1, MM513_SoundKey.Stage1_Guide2]), MM513_SoundKey.Stage1_Narration);
            Lay(stage, Backdrops.Meadow.In(Season.Spring), [GardenPlants.Violet], [GardenPlants.Tomato], s_seeds);
        });
        scene.Stage<MM513Stage>(stage =>
        {
            (stage.task, stage.wrong) = (MM513_SoundKey.Stage2_Narration, MM513_SoundKey.Stage2_Wrong);
            // Four kinds stand on the left and the other five are to be sown. The left bed is
            // closed, so the round ends with 4 against 5.
            Lay(stage, Backdrops.Meadow.In(Season.Summer).At(Daytime.Evening), [.. s_seeds[..4].Select(static seed => seed.Kind)], [], s_seeds[4..]);
        });
    }

    private static void Lay(MM513Stage stage, Backdrop place, PlantKind[] left, PlantKind[] right, (PlantKind Kind, Color Bag)[] seeds)
    {
        place.AddTo(stage.Node);
        Board.AddTo(stage.Node, Colors.Wood.Sunny(0.25f));
        var (bimo, vezo) = (Bed(stage, Cast.Bimo, -BedAt, Colors.Red, left), Bed(stage, Cast.Vezo, BedAt, Colors.Blue, right));
        stage.sides = new(bimo.Side, vezo.Side, MM513_SoundKey.Stage1_Narration1, MM513_SoundKey.Stage1_Narration2, MM513_SoundKey.Stage1_Narration3) { Swellings = 2 };
        // Order -1 keeps it behind the beds, which are drawn at 5.
        stage.shade = stage.Node.Picture(s_shade, default, order: -1).Node;
        stage.clear = stage.Node.Effect(Particles.Clear, order: 90);
        stage.doneKey = MM513_SoundKey.Marimba;
        (stage.beds, stage.plants) = ([bimo.Bed, vezo.Bed], [.. bimo.Plants, .. vezo.Plants]);
        if (stage.main is null)
            Close(bimo.Bed);
        stage.seeds = [.. seeds.Zip(Board.Row(seeds.Length), (seed, at) => MM513GameItem.Add(stage.Node, seed.Kind, seed.Bag, at))];
    }

    /// <summary>A friend's bed with ten plots in two rows; the front one fills first.</summary>
    private static (MM513Bed Bed, ComparedSide Side, MM513GameItem[] Plants) Bed(MM513Stage stage, SkeletonData friend, float x, Color frame, PlantKind[] plants)
    {
        stage.Node.Figure(friend, new(x, FriendY), 0.8f);
        stage.Node.Picture(Things.GardenBed(s_bed.X, s_bed.Y, frame.Lighter(0.25f)), new(x, BedY), s_bed.Y, order: 5);
        var node = new Node($"bed of {friend.Name}", stage.Node) { LocalPosition = new(x, BedY, 0) };
        var bed = node.Add<MM513Bed>(own => own.plots = [.. Enumerable.Range(0, Plots).Select(i =>
        {
            var plot = node.Picture(s_hole, Plot(i), order: 6).Node;
            // Plants are held by their feet.
            plot.Area(s_plot, new(0, 30));
            return plot.Add<DropPlace>(place => place.LetsGo = stage.main is not null);
        })]);
        // Both functions ask the bed anew at each call, so they follow what is sown later. Plants
        // are children of the stage and not of the bed, which is why the bed's own position is
        // added to that of the plot.
        return (bed, new(() => bed.Count, () => bed.Plants.Select(static piece => piece.Node)), [.. plants.Select((kind, i) => Stand(kind, bed.plots[i], new Vector2(x, BedY) + Plot(i)))]);

        MM513GameItem Stand(PlantKind kind, DropPlace plot, Vector2 foot) => MM513GameItem.AddGrown(stage.Node, kind, plot, foot, MM513Stage.OrderAt(foot.Y, BedY));
    }

    /// <summary>Wherever a seed is let go there, it is given back.</summary>
    private static void Close(MM513Bed bed)
    {
        bed.isClosed = true;
        bed.Node.Area(s_bed);
        // This place covers the whole bed, so a seed dropped beside the plots can still meet a
        // refusal that belongs to the closed bed. MM513Stage.OnDropped then chooses the stage's
        // own wrong line.
        bed.Node.Add<DropPlace>(static place => place.Takes = static _ => false);
    }

    /// <summary>
    /// Columns run from -2 to 2 around the middle: plot 0 is at (-236, -122), plot 7 at (0, 14). An
    /// index of 10 or more would fall onto the back row again.
    /// </summary>
    private static Vector2 Plot(int i) => new(((i % InRow) - (InRow / 2)) * Column, i < InRow ? FrontRow : BackRow);

    private static readonly Picture s_hole = Picture.Draw("hole in the soil", 100, 40, static p =>
    {
        p.Fill(Shape.Ellipse(new(-50, -20, 100, 40)), Color.Rgb(0x9A6A45));
        p.Fill(Shape.Ellipse(new(-38, -13, 76, 24)), Color.Rgb(0x4E2F1E));
    });

    private static readonly Picture s_shade = Picture.Draw("shade over the land", Backdrop.Width, 1080, static p => p.Fill(Craft.Box(0, 0, Backdrop.Width, 1080), Color.Rgb(0x22304F, 0.34f)));
}
