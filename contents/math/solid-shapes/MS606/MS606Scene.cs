/*
 * Builds a lecture from a PaperCourse: an opening parade in which the solids unfold, a turning
 * lesson for each entry in Lessons, a folding stage for each net, and a closing parade in which
 * the same solids fold up again. Build only hands data to the stages through their fields; the
 * stage classes run what happens. A derived lecture can replace Course, and AddPlace for another
 * ground, and keep the order that Build sets.
 */
namespace Tovana.Contents.Math.MS606;

/// <summary>Paper boxes open into nets, and the child folds them again: a cylinder and prisms. Other lectures fold other solids here.</summary>
[SoundsOf(typeof(TurningSolid))]
public class MS606Scene : Lecture
{
    /// <summary>
    /// NetRoom is the length that the longest side of a solid's larger net gets on the stage.
    /// </summary>
    private const float ParadeSize = 0.84f, NetRoom = 620;

    private static readonly Vector2 s_middle = new(0, 90);

    /// <summary>
    /// A net brings a function instead of a finished solid, because AddNet makes the same solid
    /// twice, as Row and as Star, and the parades make it once more as Row.
    /// </summary>
    protected virtual PaperCourse Course => new(
        (MS606_SoundKey.kr_ms606_na3_01, MS606_SoundKey.kr_ms606_na3_03),
        [
            new(Backdrops.Classroom, Color.Rgb(0xE9B98A), Cast.Bimo, Solids.Prism(4, Colors.Orange), new TurnStep(TurnWays.Up, MS606_SoundKey.kr_ms606_na3_04, MS606_SoundKey.kr_ms606_na3_05)),
            new(Backdrops.Garden, Color.Rgb(0xF4E3C8), Guests.Get("rabbit"), Solids.Prism(6, Colors.Pink), new TurnStep(TurnWays.Across, MS606_SoundKey.kr_ms606_na3_07, MS606_SoundKey.kr_ms606_na3_08)),
            new(Backdrops.Kitchen, Color.Rgb(0x9BD3C7), Guests.Get("grandmother"), Solids.Cylinder(Colors.Red), new TurnStep(TurnWays.Round, MS606_SoundKey.kr_ms606_na3_09, MS606_SoundKey.kr_ms606_na3_11)),
        ],
        [
            new(static net => Solids.Cylinder(Colors.Red, net), Colors.Green, "turtle", Pictures.Get("drum"), MS606_SoundKey.kr_ms606_na3_12, MS606_SoundKey.kr_ms606_na3_13, MS606_SoundKey.kr_ms606_na3_16),
            new(static net => Solids.Prism(3, Colors.Orange, net), Colors.Blue, "snail", Pictures.Get("tent"), MS606_SoundKey.FoldThree, MS606_SoundKey.FoldThreeAgain, MS606_SoundKey.kr_ms606_na3_17),
            new(static net => Solids.Prism(4, Colors.Green, net), Colors.Purple, "mouse", Pictures.Get("present"), MS606_SoundKey.FoldFour, MS606_SoundKey.FoldFourAgain, MS606_SoundKey.kr_ms606_na3_18),
            new(static net => Solids.Prism(5, Colors.Purple, net), Color.Rgb(0x2FA9A0), "hedgehog", Pictures.Get("house"), MS606_SoundKey.FoldFive, MS606_SoundKey.FoldFiveAgain, MS606_SoundKey.kr_ms606_na3_19),
            new(static net => Solids.Prism(6, Colors.Blue, net), Colors.Pink, "duck", Pictures.Get("pencil"), MS606_SoundKey.FoldSix, MS606_SoundKey.FoldSixAgain, MS606_SoundKey.kr_ms606_na3_20),
        ],
        (MS606_SoundKey.kr_ms606_na3_21, MS606_SoundKey.kr_ms606_na3_22));

    protected override void Build()
    {
        // The getter builds a new course at each read, so it is read once and the stages share
        // this one.
        var course = Course;
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE3B0));
        scene.Stage<MS606_ParadeStage>(stage => AddParade(stage, course, course.Opening, closes: false));
        foreach (var lesson in course.Lessons)
            scene.Stage<TurnLesson>(stage => lesson.Prepare(stage, MS606_SoundKey.d0262_04_smalldown));
        foreach (var net in course.Nets)
            scene.Stage<MS606_Stage>(stage => AddNet(stage, net));
        scene.Stage<MS606_ParadeStage>(stage => AddParade(stage, course, course.Closing, closes: true));
    }

    /// <summary>Where paper lies: a mat or a blanket in this colour.</summary>
    protected virtual void AddPlace(Node stage, Color color) => PaperTable.Add(stage, color);

    private void AddParade(MS606_ParadeStage stage, PaperCourse course, (string, string) lines, bool closes)
    {
        AddPlace(stage.Node, Colors.Yellow);
        // The models keep the order of the nets. The opening parade unfolds them in this order,
        // the closing one folds them in reverse; with five nets the third is the same one both
        // ways.
        stage.models = [.. course.Nets.Zip(Arrange.Rows(course.Nets.Length, 2, new(440, 430)), (net, at) =>
            new Node("model", stage.Node) { LocalPosition = new(at, 0), LocalScale = new(ParadeSize) }.Add<SolidRenderer>(model =>
                (model.Solid, model.SortingLayer, model.SortingOrder) = (net.Make(Net.Row), SortingLayers.Object, 10)))];
        (stage.lines, stage.closes) = (lines, closes);
    }

    private void AddNet(MS606_Stage stage, PaperNet net)
    {
        AddPlace(stage.Node, net.Mat);
        // The stage walks through solids, cards and tasks with one index, so the three must agree
        // in order and length: Row goes with Task, Star with Again.
        stage.solids = [net.Make(Net.Row), net.Make(Net.Star)];
        // Both nets are measured fully open and share one scale, so the size doesn't jump when the
        // second net replaces the first. If the longest side is 800, the scale is 620 / 800 =
        // 0.775.
        var largest = stage.solids.Select(static solid => solid.ToPicture(Quaternion.Identity, 1).Size).Max(static size => MathF.Max(size.X, size.Y));
        stage.model = TurningSolid.Add(stage.Node, stage.solids[0], s_middle, order: 10, hasRing: false);
        stage.model.Node.LocalScale = new(NetRoom / largest);
        stage.slider = NetSlider.Add(stage.Node, Pictures.Get(net.Walker), new(0, -405), order: 20);
        stage.slider.Model = stage.model.Look;
        stage.cards = [.. new[] { 235f, 15 }.Select(y => stage.Node.Picture(NetCard.Question, new(-555, y), order: 10))];
        // The stage hides it in OnCreate and shows it only after the last net is folded.
        stage.thing = stage.Node.Picture(net.Thing, new(510, 90), 300, order: 10).Node;
        stage.success = stage.Node.Effect(Particles.Clear, order: 40);
        (stage.tasks, stage.closing) = ([net.Task, net.Again], net.Closing);
    }
}
