/*
 * Builds five stages of a wall whose blocks are written as four letters, one for each corner.
 * Build sets up the farm, the cat and the shared LS604Canvas, then makes a road stage from each
 * row of s_rounds. Block turns the letters into an outline, and WhyNot turns the same letters into
 * the answer to a mistake. A new pattern in s_rounds therefore needs a look at WhyNot too, where
 * unknown holes fall through to the answers about the block.
 */
namespace Tovana.Contents.Logic.LS604;

/// <summary>A wall around a farm, at the end of the night. The blocks that fell out differ in their corners.</summary>
[SoundsOf(typeof(RoadTrip))]
public sealed class LS604Scene : Lecture
{
    /// <summary>
    /// Corner has to stay below half of Width, 72.5, or the two corners of an edge would run into
    /// each other. With 52 a straight piece of 41 remains between them.
    /// </summary>
    private const float Width = 145, Half = RoadPieces.Thickness / 2, Corner = 52;

    /// <summary>Each block is told by its corners from the upper left one on: pointed, round or cut off.</summary>
    private static readonly (string[] Blocks, string[] Strays, int[] Loose, Color Color, string Treat, RoadTalk Talk)[] s_rounds =
    [
        (["pppp", "rrrr"], [], [1, 0], Colors.Red, "bowl of water",
            new(LS604_SoundKey.ls604_05_catstop, LS604_SoundKey.task1, "", LS604_SoundKey.whole1, LS604_SoundKey.found1)),
        (["cccc", "rrrr"], ["pppp"], [1, 2, 0], Colors.Blue, "cheese wedge",
            new(LS604_SoundKey.ls604_05_catstop, LS604_SoundKey.task2, "", LS604_SoundKey.whole2, LS604_SoundKey.found2)),
        (["rrrr", "pppp", "cccc"], [], [2, 0, 1], Colors.Yellow, "shrimp",
            new(LS604_SoundKey.ls604_05_catstop, LS604_SoundKey.task3, "", LS604_SoundKey.whole3, LS604_SoundKey.found3)),
        (["pppr", "pprp"], ["pppc"], [1, 2, 0], Colors.Purple, "egg",
            new(LS604_SoundKey.ls604_05_catstop, LS604_SoundKey.task4, "", LS604_SoundKey.whole4, LS604_SoundKey.found4)),
        (["rppr", "pcpc", "pprr"], ["pprp"], [2, 0, 3, 1], Colors.Green, "fish",
            new(LS604_SoundKey.ls604_05_catstop, LS604_SoundKey.task5, "", LS604_SoundKey.whole5, LS604_SoundKey.found5)),
    ];

    /// <summary>
    /// Its name has to equal the treat in the first round: Build compares the two, and looks up any
    /// other name in Pictures.
    /// </summary>
    private static readonly Picture s_water = Picture.Draw("bowl of water", 250, 130, static p =>
    {
        p.Solid(Shape.Rounded(14, new(-88, 40), new(88, 40), new(118, -60), new(-118, -60)), Colors.Blue, 10);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 40), new(184, 42))), Colors.Blue.Darker(0.25f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 36), new(166, 32))), Color.Rgb(0xA8E4FA));
        p.Glint(Rect.Around(new(-30, 40), new(60, 8)), 0.8f);
    });

    private static readonly RoadLook s_wall = new(Color.Rgb(0xB9B4AA), Color.Rgb(0x7D6A55), Color.Rgb(0x8DBB55)) { Size = new(94, 62), Rounding = 26 };

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, LS604Canvas, StageBase>(Code);
        var share = scene.Share;
        share.land = Backdrops.FarmYard.At(Daytime.Night).AddTo(share.Node).FadesInto(Daytime.Day).Follow();
        share.mainCharacter = share.Node.Figure(Animals.Get("cat"), new(-1100, RoadPieces.Top), 1.4f, order: 26);
        share.helloKey = LS604_SoundKey.hello;
        foreach (var round in s_rounds)
        {
            // Strays follow the wall's own blocks, and Why gets a block's index in this joined
            // list. In the fourth round block 2 is the stray "pppc", and as neither hole there has
            // a case of its own in WhyNot, its 'c' leads to cut4.
            string[] all = [.. round.Blocks, .. round.Strays];
            scene.Road(round.Talk with { Why = (block, hole) => WhyNot(all[block], round.Blocks[hole]) }, stage =>
            {
                // Blocks join without a gap, centred on 0. Three of them start at -217.5, -72.5
                // and 72.5, and the last one ends at 217.5.
                var left = -round.Blocks.Length * Width / 2;
                stage.BrokenRoad(s_wall with { Blocks = [round.Color] }, [.. round.Blocks.Select((corners, i) => Block(left + (i * Width), corners))], round.Loose,
                    [.. round.Strays.Select(static corners => Block(0, corners))]);
                stage.Reward(round.Treat == s_water.Name ? s_water : Pictures.Get(round.Treat), height: 130);
            });
        }
    }

    /// <summary>Tells what the gap is like, or about the block where all gaps have a round corner.</summary>
    private static string WhyNot(string block, string hole) => hole switch
    {
        "pppp" => LS604_SoundKey.pointed,
        "rrrr" => LS604_SoundKey.round,
        "cccc" => LS604_SoundKey.cut,
        "rppr" => LS604_SoundKey.round_left,
        "pprr" => LS604_SoundKey.round_below,
        "pcpc" => LS604_SoundKey.two_cut,
        _ => block.Contains('c') ? LS604_SoundKey.cut4 : LS604_SoundKey.wrong4,
    };

    /// <summary>
    /// Goes around clockwise from the upper left corner, with the block's left edge at left and its
    /// middle at height 0.
    /// </summary>
    private static Shape Block(float left, string corners) => Shape.Draw(o =>
    {
        Vector2 middle = new(left + (Width / 2), 0), half = new(Width / 2, Half);
        foreach (var (i, kind) in corners.Index())
        {
            // Signs that point from the middle to the corner: (-1, 1), (1, 1), (1, -1) and (-1,
            // -1) for 0 to 3.
            var way = new Vector2(i is 0 or 3 ? -1 : 1, i < 2 ? 1 : -1);
            var (corner, alongX, alongY) = (middle + (way * half), new Vector2(way.X * Corner, 0), new Vector2(0, way.Y * Corner));
            // Where the outline leaves the straight edge and where it meets the next one, both 52
            // from the corner. Corners 0 and 2 are reached along an upright side, 1 and 3 along a
            // level one. With the ends swapped the outline would cross itself.
            var (from, to) = i % 2 == 0 ? (corner - alongY, corner - alongX) : (corner - alongX, corner - alongY);
            // Both ends fall onto the corner itself, so the line drawn between them below has no
            // length.
            if (kind == 'p')
                from = to = corner;
            if (i == 0)
                o.Move(from.X, from.Y);
            else
                o.Line(from.X, from.Y);
            // Letters other than 'p' and 'r' end up as a straight cut, so a mistyped one raises no
            // error.
            if (kind == 'r')
                o.Curve(Between(from, corner).X, Between(from, corner).Y, Between(to, corner).X, Between(to, corner).Y, to.X, to.Y);
            else
                o.Line(to.X, to.Y);
        }
        o.Close();
    });

    /// <summary>Where the handles of a quarter of a circle lie.</summary>
    private static Vector2 Between(Vector2 end, Vector2 corner) => Vector2.Lerp(end, corner, 0.55f);
}
