/*
 * Builds five stages that compare two amounts of food, with one friend behind a long table and one
 * before it. Build tosses a coin for who sits where, sizes the plates by the longer row, and then
 * makes plates, friends, camera, line and formula. Plates fills both rows from the same columns,
 * so food stands opposite food and the surplus of the longer row has no partner. Sum puts the
 * larger amount first, which makes it independent of the seats.
 */
namespace Tovana.Contents.Math.MO622;

/// <summary>Five long tables, at which two friends eat opposite each other.</summary>
public sealed class MO622Scene : Lecture
{
    /// <summary>
    /// The heights are picked for the depth: the back row at 40 and the front row at -150 both lie
    /// below the table's far edge at 120. The friend before the table starts at -525, well below
    /// that of the one behind.
    /// </summary>
    private const float TableTop = 120, BackY = 40, FrontY = -150, BehindHeight = 400, BehindY = 0, BeforeHeight = 320, BeforeY = -525, Goal = 420, FormulaY = -430;

    /// <summary>Seven plates have to fit on every screen; fewer are larger.</summary>
    private const float Room = 1330, Largest = 1.35f;

    /// <summary>
    /// The same friend can have more at one table and less at another, so both of its sayings are
    /// kept with it. Dozo has 4 against 3 first, and later 2 against 5.
    /// </summary>
    private static readonly Eater s_dozo = new(Cast.Dozo, MO622_SoundKey.kr_mo620_py_01_b, MO622_SoundKey.kr_com_py_25_02);
    private static readonly Eater s_vovev = new(Cast.Vovev, MO622_SoundKey.VovevMore, MO622_SoundKey.kr_mo622_pk_01);
    private static readonly Eater s_vezez = new(Cast.Vezez, MO622_SoundKey.kr_mo620_pc_01_a, MO622_SoundKey.kr_l_pc_06);
    private static readonly Eater s_vezo = new(Cast.Vezo, MO622_SoundKey.kr_mo620_mn_01_b, MO622_SoundKey.VezoLess);

    /// <summary>Who eats how much of what: one of them behind the table, and one before it.</summary>
    private static readonly ((Eater Who, int Count, string Food) Behind, (Eater Who, int Count, string Food) Before, Backdrop Where, Color Cloth, string Task, string Difference)[] s_tables =
    [
        ((s_dozo, 4, "croissant"), (s_vovev, 3, "strawberry"), Backdrops.Meadow.In(Season.Spring), Colors.Blue, MO622_SoundKey.kr_mo622_na_01, MO622_SoundKey.kr_mo622_na_11),
        ((s_vezez, 2, "ice-cream"), (s_vezo, 3, "watermelon"), Backdrops.Beach, Colors.Orange, MO622_SoundKey.Join2, MO622_SoundKey.kr_mo622_na_06),
        ((s_vezo, 5, "cookie"), (s_dozo, 2, "banana"), Backdrops.Castle, Colors.Pink, MO622_SoundKey.Join3, MO622_SoundKey.kr_mo622_na_12),
        ((s_vezez, 3, "pretzel"), (s_vovev, 6, "carrot"), Backdrops.FarmYard.In(Season.Autumn), Colors.Green, MO622_SoundKey.Join4, MO622_SoundKey.kr_mo622_na_07),
        ((s_vovev, 7, "cupcake"), (s_vezo, 5, "doughnut"), Backdrops.AmusementPark.At(Daytime.Evening), Colors.Purple, MO622_SoundKey.Join5, MO622_SoundKey.kr_mo622_na_09),
    ];

    public override IEnumerable<string> Sums => s_tables.Select(static table => Sum(table.Behind.Count, table.Before.Count));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE0A8));
        foreach (var table in s_tables)
            scene.Stage<MO622_Stage>(stage =>
            {
                table.Where.AddTo(stage.Node);
                // Who, count and food swap together, so a friend keeps its meal on either side.
                // The task and the difference stay those of the table.
                var (behind, before) = Game.Current.Random.Chance(0.5f) ? (table.Behind, table.Before) : (table.Before, table.Behind);
                (stage.task, stage.difference) = (table.Task, table.Difference);
                var cloth = Table(table.Cloth);
                // The picture is placed by its middle. Being 440 high, it goes to 120 - 220 =
                // -100, which brings its far edge to TableTop.
                stage.Node.Picture(cloth, new(0, TableTop - (cloth.Size.Y / 2)), order: 20);
                var columns = System.Math.Max(behind.Count, before.Count);
                // Seven columns leave 1330 / 7 = 190 for each plate, and the size is that share of
                // a plate's own room. With few columns the share would grow too large, and Largest
                // caps it.
                var size = System.Math.Min(Largest, Room / columns / MO622_Food.Room);
                // The orders put the table, at 20, between the two friends: it covers the one at
                // 10 and is covered by the one at 40. Their goals lie on opposite sides of the
                // middle, at -420 and 420.
                stage.characters =
                [
                    Friend(stage.Node, behind, Plates(stage.Node, behind, columns, size, BackY, table.Cloth), BehindHeight, BehindY, -Goal, order: 10),
                    Friend(stage.Node, before, Plates(stage.Node, before, columns, size, FrontY, table.Cloth), BeforeHeight, BeforeY, Goal, order: 40),
                ];
                // The camera gets the array made above, so the characters have to be there first.
                stage.Node.Add<MO622_FollowCamera>(view => view.targets = stage.characters);
                // Order 23 draws the lines over the table but under the friend in front.
                stage.line = new Node("lines", stage.Node).Add<LiveLine>(static line => (line.SortingOrder, line.Width) = (23, 18));
                var board = Things.Card("", Color.White, 560, 140);
                stage.formula = stage.Node.SumOn(board, Sum(behind.Count, before.Count), new(-120, FormulaY), 100, order: 50);
                stage.joined = stage.Node.Effect(Particles.Sparkle, order: 60);
                stage.clear = stage.Node.Effect(Particles.Clear, order: 70);
            });
    }

    /// <summary>
    /// Larger minus smaller, whichever comes first: 2 and 3 give "3 - 2 = 1", and so do 3 and 2.
    /// </summary>
    private static string Sum(int one, int other) => $"{System.Math.Max(one, other)} - {System.Math.Min(one, other)} = {System.Math.Abs(one - other)}";

    /// <summary>A row that begins at the left, so that the plates of both rows stand opposite each other.</summary>
    private static MO622_Food[] Plates(Node stage, (Eater Who, int Count, string Food) side, int columns, float size, float y, Color rim) =>
        [.. Arrange.Row(columns, MO622_Food.Room * size).Take(side.Count).Select((at, i) => MO622_Food.Add(stage, $"{side.Food} {i + 1}", side.Food, rim, new(at.X, y), size))];

    private static MO622_Eater Friend(Node stage, (Eater Who, int Count, string Food) side, MO622_Food[] foods, float height, float y, float goal, int order)
    {
        var look = side.Who.Look;
        // The friend starts level with its first plate, so it needs at least one food.
        var figure = stage.Figure(look, new(foods[0].Node.Position.X, y), height: height, order: order);
        // The area is moved up by half its height, because the figure's position is at its feet.
        figure.Node.Area(new(270, height), new(0, height / 2));
        BrightEdge.Add(figure);
        // The saying for more goes in as correct and the one for less as wrong, without regard to
        // how much this friend has at the table.
        return figure.Node.Add<MO622_Eater>(one => (one.figure, one.foods, one.goal, one.correct, one.wrong) = (figure, foods, goal, side.Who.More, side.Who.Less));
    }

    private static Picture Table(Color cloth) => Picture.Draw($"table for two {cloth}", 2400, 440, p =>
    {
        // The cloth reaches from -130 to 220. What is below, down to -220, is for the hem and its
        // scallops.
        const float Top = 220, Edge = -130;
        p.Fill(Shape.Box(new(-1200, Edge, 2400, Top - Edge)), cloth.Lighter(0.5f));
        // Checks that become smaller towards the far edge.
        for (var x = -1600; x < 1600; x += 160)
            p.Fill(Shape.Polygon(new(x, Edge), new(x + 80, Edge), new((x + 80) * 0.78f, Top), new(x * 0.78f, Top)), cloth.Lighter(0.8f).WithAlpha(0.35f));
        // Each band is 0.82 times as high as the one before and the steps shrink with it: -130,
        // about -12, 84 and 164, then 229 is past the top and ends the loop. The Min keeps a band
        // from sticking out over the far edge.
        for (var (y, height) = (Edge, 62f); y < Top; (y, height) = (y + (height * 1.9f), height * 0.82f))
            p.Fill(Shape.Box(new(-1200, y, 2400, MathF.Min(height, Top - y))), cloth.Lighter(0.8f).WithAlpha(0.35f));
        p.Fill(Shape.Box(new(-1200, Top - 10, 2400, 10)), cloth);
        // Reaches from -180 to -128, two above the cloth's lower edge, so that no gap shows
        // between them.
        p.Fill(Shape.Box(new(-1200, -180, 2400, 52)), cloth);
        // Circles of radius 30 every 60 touch each other, and from -1170 to 1170 they fill the
        // full width of 2400.
        for (var x = -1170; x < 1200; x += 60)
            p.Fill(Shape.Circle(new(x, -180), 30), cloth);
    });

    /// <summary>A friend, and what it says when it has eaten more, or less.</summary>
    private sealed record Eater(SkeletonData Look, string More, string Less);
}
