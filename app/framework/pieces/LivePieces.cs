using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>Puts things into a scene that fill, open, turn and carry others, each in one line.</summary>
public static class LivePieces
{
    /// <summary>A large number, held by its middle.</summary>
    public static Numeral Numeral(this Node parent, string text, Vector2 at, float height = 200, Color? color = null, int order = 0) =>
        Scenes.Numeral.Add(parent, text, at, height, color ?? Colors.Blue, order);

    public static Numeral Numeral(this Node parent, int number, Vector2 at, float height = 200, Color? color = null, int order = 0) =>
        parent.Numeral($"{number}", at, height, color, order);

    /// <summary>A question mark that stands on its place, out of sight until it asks: <c>mark.Ask()</c>.</summary>
    public static QuestionMark QuestionMark(this Node parent, Vector2 at, float height = 200, Color? color = null, int order = 40) =>
        Scenes.QuestionMark.Add(parent, at, height, color ?? Colors.Orange, order);

    /// <summary>Lines to be drawn: <c>await lines.Grow(1.5f)</c>, or <c>Write(0.8f)</c> for a pen, also with <see cref="DigitStrokes"/>.</summary>
    public static DrawnLines Lines(this Node parent, IEnumerable<IReadOnlyList<Vector2>> lines, Vector2 at, float width, Color color, int order = 0) =>
        DrawnLines.Add(parent, lines, at, width, color, order);

    /// <summary>A round sign with a number, held by its middle.</summary>
    public static NumberSign NumberSign(this Node parent, string text, Vector2 at, float size = 150, Color? ring = null, int order = 40) =>
        Scenes.NumberSign.Add(parent, text, at, size, ring ?? Color.Rgb(0xFFC23C), order);

    public static NumberSign NumberSign(this Node parent, int number, Vector2 at, float size = 150, Color? ring = null, int order = 40) =>
        parent.NumberSign($"{number}", at, size, ring, order);

    /// <summary>Balls with numbers to tap, as answers of an AnswerRow, which gives them their places.</summary>
    public static Node[] NumberBalls(this Node parent, IEnumerable<int> numbers, float size = 178, Color? color = null) => [.. numbers.Select(number =>
    {
        var ball = new Node($"ball {number}", parent);
        ball.Picture(Things.NumberBall($"{number}", color ?? Colors.Orange), default, size, order: 45);
        ball.Area(new(size));
        return ball;
    })];

    /// <summary>An open vehicle that stands on its place: <c>stage.Ride(OpenVehicles.Wagon(4), new(0, -300)).Seat(Cast.Bimo, 0)</c>.</summary>
    public static Ride Ride(this Node parent, OpenVehicle vehicle, Vector2 at, float size = 1, int order = 0) => Scenes.Ride.Add(parent, vehicle, at, size, order);

    /// <summary>A sleigh behind a reindeer, which is out of sight until it lands: <c>stage.Sleigh(Guests.Get("santa"), at).Land()</c>.</summary>
    public static ReindeerSleigh Sleigh(this Node parent, SkeletonData driver, Vector2 at, int seats = 2, int order = 0) => ReindeerSleigh.Add(parent, driver, at, seats, order);

    /// <summary>A bed that stands on its place, seen from its foot: <c>stage.Bed(at).Tuck(Cast.Vovev)</c>.</summary>
    public static Bed Bed(this Node parent, Vector2 at, float size = 1, Color? color = null, int order = 0) => Scenes.Bed.Add(parent, at, size, color ?? Colors.Blue, order);

    /// <summary>A wheel as high as the screen, with so many gondolas.</summary>
    public static BigWheel BigWheel(this Node parent, int cars, Vector2 at = default, int seatsEach = 1, int order = 0) => Scenes.BigWheel.Add(parent, cars, seatsEach, at, order);

    /// <summary>A carousel with so many cups, in all colours or in these.</summary>
    public static Carousel Carousel(this Node parent, int cars, Vector2 at = default, int seatsEach = 1, int order = 0, IReadOnlyList<Color>? colors = null) =>
        Scenes.Carousel.Add(parent, cars, seatsEach, at, order, colors ?? Colors.Eight);

    /// <summary>A swinging ship with so many seats in a row.</summary>
    public static SwingBoat SwingBoat(this Node parent, int seats, Vector2 at = default, int order = 0) => Scenes.SwingBoat.Add(parent, seats, at, order);

    /// <summary>A roller coaster as wide as the screen, with so many seats.</summary>
    public static RollerCoaster RollerCoaster(this Node parent, int seats, Vector2 at = default, int seatsEach = 2, int order = 0) => Scenes.RollerCoaster.Add(parent, seats, seatsEach, at, order);

    /// <summary>A jar or a box of this height, held by its middle: <c>stage.Container(Vessels.Jar(), at).Put(star, 60)</c>.</summary>
    public static Container Container(this Node parent, Vessel vessel, Vector2 at, float height = 400, bool isOpen = true, int order = 0) =>
        Scenes.Container.Add(parent, vessel, at, height, isOpen, order);

    /// <summary>Two to ten equal things as one; the height is that of each.</summary>
    public static Bundle Bundle(this Node parent, Picture picture, int count, Vector2 at, float height = 90, Color? color = null, int order = 0) =>
        Scenes.Bundle.Add(parent, picture, count, at, height, color ?? Colors.Yellow, order);

    /// <summary>A raised hand with so many fingers up, standing on its wrist: a left one, unless it says otherwise.</summary>
    public static CountingHand CountingHand(this Node parent, int fingers, Vector2 at, float size = 1, int order = 0, bool isRight = false, Color? sleeve = null) =>
        Scenes.CountingHand.Add(parent, fingers, at, size, order, isRight, sleeve ?? Colors.Blue);

    /// <summary>A belt that carries what one gives it, at a speed or by a way.</summary>
    public static Belt Belt(this Node parent, Vector2 at, float width = 1500, Color? color = null, int order = 0) => Scenes.Belt.Add(parent, width, at, color ?? Colors.Blue, order);

    /// <summary>A die with one to nine pips that stands on its place.</summary>
    public static Die Die(this Node parent, int value, Vector2 at, float height = 200, Color? color = null, int order = 0) => Scenes.Die.Add(parent, value, at, height, color, order);

    /// <summary>A small island with a number; there are <see cref="Things.IslandLooks"/> kinds.</summary>
    public static Island Island(this Node parent, int number, Vector2 at, int look = 0, float size = 1, int order = 0, bool isInSky = false) =>
        parent.Island(number, at, isInSky ? Things.SkyIsland(look) : Things.Island(look), size, order);

    /// <summary>Anything that floats and has room for a number, like a leaf.</summary>
    public static Island Island(this Node parent, int number, Vector2 at, Picture ground, float size = 1, int order = 0) => Scenes.Island.Add(parent, $"{number}", at, ground, size, order);

    /// <summary>A number as loose rods and ones; the size is that of a one, and empty places show what is missing, say to ten.</summary>
    public static Blocks Blocks(this Node parent, int number, Vector2 at, float size = 70, Color? color = null, int places = 0, BlockRows rows = BlockRows.OfFive, int order = 0) =>
        Scenes.Blocks.Add(parent, number, at, size, color, places, rows, order);

    /// <summary>The curtain of a theatre before the whole stage.</summary>
    public static StageCurtain StageCurtain(this Node parent, bool isOpen = false, Color? color = null, int order = 800) => Scenes.StageCurtain.Add(parent, isOpen, color ?? Colors.Red, order);

    /// <summary>A picture in five pieces that wait for paint.</summary>
    public static PaintPicture PaintPicture(this Node parent, Painting painting, Vector2 at, float height = 700, int order = 0) => Scenes.PaintPicture.Add(parent, painting, at, height, order);

    /// <summary>A balance that tilts to the heavier side.</summary>
    public static Balance Balance(this Node parent, Vector2 at, float size = 1, Color? color = null, int order = 0) => Scenes.Balance.Add(parent, at, size, color ?? Colors.Purple, order);

    /// <summary>A seesaw that stands on its place: <c>seesaw.Left</c> and <c>seesaw.Right</c> carry whoever sits there.</summary>
    public static Seesaw Seesaw(this Node parent, Vector2 at, Color? color = null, int order = 0) => Scenes.Seesaw.Add(parent, at, color ?? Colors.Orange, order);

    /// <summary>A slide that stands on its place; <c>await slide.Climb(friend)</c> and <c>slide.Descend(friend)</c> let somebody use it.</summary>
    public static Slide Slide(this Node parent, SlideLook look, Vector2 at, int order = 0) => Scenes.Slide.Add(parent, look, at, order);

    /// <summary>A ruler whose zero is at this place, or a tape that runs out from there: <c>stage.Ruler(new(10, 80) { Stands = true }, at)</c>.</summary>
    public static Ruler Ruler(this Node parent, RulerLook look, Vector2 at, int order = 0) => Scenes.Ruler.Add(parent, look, at, order);

    /// <summary>A thermometer that shows from so many degrees to so many: <c>await thermometer.GoTo(45, 9)</c> lets it rise.</summary>
    public static Thermometer Thermometer(this Node parent, Vector2 at, float from = 0, float to = 50, float height = 460, int order = 0) =>
        Scenes.Thermometer.Add(parent, at, from, to, height, order);

    /// <summary>A plant that grows in steps, standing on its foot: <c>stage.Node.Plant(GardenPlants.Tomato, at)</c> is a seed, and <c>await plant.GrowTo(6)</c> lets it grow.</summary>
    public static GrowingPlant Plant(this Node parent, PlantKind kind, Vector2 at, int height = 0, int fruits = 0, float size = 1, int order = 0) =>
        GrowingPlant.Add(parent, kind, at, height, fruits, size, order);
}
