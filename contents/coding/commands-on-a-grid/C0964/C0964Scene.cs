/*
 * Puts together a rally of an intro, five legs and an outro, all from the table Legs. Build lays
 * the race track for the first and last stage, and Lay turns one Leg into a stage with its road,
 * car, goal, watchers, blocks and map. The same table gives the colours of the Rainbow stripes and
 * the roads of the map, so the order of the legs counts everywhere. Announcer, RallyCar and Crowd
 * place the figures that several stages have in common.
 */
using static Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Contents.Coding.C0964;

/// <summary>Vezez drives a rally. Her car paints each road on which the child leads it, and all roads come onto one map.</summary>
public sealed class C0964Scene : CodingScene
{
    private const float RoadY = -330, Feet = -190, StripeHeight = 110, CarHeight = 300, CarX = -120;

    /// <summary>
    /// Built at the first reading and then kept, so stages, maps and stripes share the same Leg
    /// objects. A leg's index also decides which helps it gets in Lay and which stripe is its own.
    /// </summary>
    private static Leg[] Legs => field ??=
    [
        new(Grounds.Lawn.In(Season.Spring), Color.Rgb(0xB5DB8E), Colors.Red, ScriptStep.Repeat(3, Right))
        {
            Task = C0964_SoundKey.kr_c0964_po_01, Clear = C0964_SoundKey.kr_c0964_mch_05, Finish = Cast.Dodu, Watchers = ["rabbit", "cow"],
            Around = [("house with garden", 200), ("deciduous tree", 200), ("house", 200)], Strewn = ["tulip", "herb"],
        },
        new(Grounds.Sand, Color.Rgb(0xFCEBC2), Colors.Blue, ScriptStep.Repeat(2, Right, Up))
        {
            Task = C0964_SoundKey.RightUp, Clear = C0964_SoundKey.kr_c0964_mch_06, Finish = Cast.Vezo, Watchers = ["turtle", "duck"],
            Around = [("palm tree", 200), ("umbrella on ground", 170), ("sailboat", 170)], Strewn = ["spiral shell", "coconut"],
        },
        new(Grounds.Snow, Color.Rgb(0xF4FAFE), Colors.Orange, ScriptStep.Repeat(2, Right, Right, Down))
        {
            Task = C0964_SoundKey.RightRightDown, Clear = C0964_SoundKey.kr_c0964_mch_07, Finish = Cast.Vovev, Watchers = ["arctic fox", "reindeer"],
            Around = [("evergreen tree", 200), ("snowman", 180), ("evergreen tree", 170)], Strewn = ["rock", "wood"],
        },
        new(Grounds.Meadow, Color.Rgb(0xB9E08D), Colors.Purple, ScriptStep.Repeat(2, Down, Right, Right, Right))
        {
            Task = C0964_SoundKey.DownFirst, Clear = C0964_SoundKey.kr_c0964_mch_08, Finish = Cast.Zerodavi, Watchers = ["sheep", "goat"],
            Around = [("deciduous tree", 200), ("tractor", 150), ("tent", 150)], Strewn = ["sunflower", "mushroom"],
        },
        new(Grounds.Earth, Color.Rgb(0xE2C49A), Colors.Green, ScriptStep.Repeat(5, Right), ScriptStep.Repeat(2, Down), ScriptStep.Repeat(5, Left))
        {
            Task = C0964_SoundKey.LongRoad, Clear = C0964_SoundKey.kr_c0964_mch_09, Finish = Cast.Bimo, Watchers = ["horse", "dog"],
            Around = [("cactus", 180), ("mountain", 200), ("rock", 110)], Strewn = ["rock", "cactus"],
        },
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Colors.Yellow);
        scene.Stage<C0964_Intro>(static stage =>
        {
            Backdrops.RaceTrack.AddTo(stage.Node);
            stage.audience = Crowd(stage.Node);
            stage.man = Announcer(stage.Node, new(-560, Feet), 400);
            // The stripes' left edge lies at the car's x: half their width is added because a
            // picture is placed by its middle. The intro measures the painted share from that
            // edge, so the car starts at a share of 0.
            stage.paint = SideFill.Add(stage.Node, Rainbow, new(CarX + (Rainbow.Size.X / 2), RoadY), StripeHeight, order: 30);
            stage.car = RallyCar(stage.Node, CarX);
            stage.car.Seat(Cast.Vezez);
            stage.map = RallyMap.Add(stage.Node, new(190, 190), Legs, 0);
            stage.map.Node.LocalScale = new(0.8f);
        });
        // Range gives each lambda an i of its own. The single i of a for loop would be shared by
        // them all, and a lambda run after the loop would read past the end of Legs.
        foreach (var i in Enumerable.Range(0, Legs.Length))
            scene.Stage<C0964_Stage>(stage => Lay(stage, i));
        scene.Stage<C0964_Outro>(static stage =>
        {
            Backdrops.RaceTrack.AddTo(stage.Node);
            stage.audience = Crowd(stage.Node);
            // Here the stripes are a plain picture, whole from the start and centred, as nothing
            // paints them any more.
            stage.Node.Picture(Rainbow, new(0, RoadY), StripeHeight, order: 30);
            RallyCar(stage.Node, 470);
            stage.man = Announcer(stage.Node, new(-480, RoadY), 400);
            stage.guideVezez = stage.Node.Figure(Cast.Vezez, new(-90, RoadY), order: 45, height: 420);
            stage.guideVezez.Hold(Pictures.Get("trophy"), 210);
        });
    }

    /// <summary>
    /// Fills one stage from its leg. The goal must be added before it is given its flag, and the
    /// stage's leg must be set because the road is painted from it while the car drives.
    /// </summary>
    private static void Lay(C0964_Stage stage, int number)
    {
        var leg = stage.leg = Legs[number];
        leg.Ground.AddTo(stage.Node);
        // The road starts in the unpainted look, with only the land taken from this leg; the stage
        // lays the leg's painted look over it tile by tile.
        stage.AddRoad(Leg.Unpainted with { Land = leg.Land }, leg.Steps);
        stage.AddPawn(PaintCar.FromAbove(leg.Paint), 0.56f);
        stage.AddGoal(leg.Finish);
        stage.goal.Get<SkeletonRenderer>()!.Hold(Pictures.Get("chequered flag"), 220);
        stage.Watchers([.. leg.Watchers.Select(Animals.Get)]);
        stage.Around([.. leg.Around.Select(static one => (Pictures.Get(one.Thing), one.Height))]);
        stage.Strew([.. leg.Strewn.Select(static thing => (Pictures.Get(thing), 76f))]);
        // All four arrows are offered on each leg, along with the repeat block, so the blocks
        // don't give the way away.
        stage.AddCoding([.. TileWalkStage.Arrows(Left, Right, Up, Down), BlockKind.Repeat()]);
        stage.AddHint();
        // The number is the leg's index, so the first leg's map gets the same 0 as the intro's.
        stage.mapPopup = RallyMap.Add(stage.Node, new(60, 90), Legs, number);
        var man = Announcer(stage.Node, new(-570, -520), 440, order: 650);
        // The stage lets him enter only after the fireworks, and makes him talk through this
        // guide's figure, so that must be the man made above.
        stage.man = man.Node.Add<ProgrammingGuide>(guide => guide.figure = man);
        (stage.task, stage.clear, stage.showsArrows) = (leg.Task, leg.Clear, number < 3);
        (stage.showsHand, stage.praisesFrame) = (number == 0, leg.Steps is [_]);
    }

    private static SkeletonRenderer Announcer(Node stage, Vector2 feet, float height, int order = 35)
    {
        var man = stage.Figure(Guests.Get("father"), feet, order: order, height: height);
        man.Hold(Pictures.Get("microphone"), 110);
        return man;
    }

    private static SkeletonRenderer RallyCar(Node stage, float x)
    {
        var car = stage.Figure(Vehicles.Get("car"), new(x, RoadY), order: 40, height: CarHeight);
        car.Skeleton.SetSkin("yellow");
        return car;
    }

    /// <summary>
    /// Nine places, 200 apart, from x = -800 to 800. Every second one stands 26 lower: the first is
    /// at y = -182, the next at -208.
    /// </summary>
    private static Audience Crowd(Node stage) => Audience.Add(stage, [.. Enumerable.Range(0, 9).Select(static i => new Vector2((i - 4) * 200, Feet + 8 - (i % 2 * 26)))], 230, order: 10);

    /// <summary>A stripe for each road of the rally.</summary>
    private static Picture Rainbow { get; } = Picture.Draw("stripes of paint", Backdrop.Width + 300, StripeHeight, static p =>
    {
        // Five stripes of 22 with their middles from 44 down to -44, which just fills the 110; a
        // sixth leg would fall outside. Each is 1 higher than its share, so that no gap shows
        // between neighbours.
        foreach (var (i, leg) in Legs.Index())
            p.Fill(Craft.Box(0, (2 - i) * StripeHeight / 5, Backdrop.Width + 300, (StripeHeight / 5) + 1), leg.Paint);
    });
}
