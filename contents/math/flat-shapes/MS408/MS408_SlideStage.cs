/*
 * Plays the units one after the other on the same slide. Play shows the shapes of a unit, shuts
 * the bar, waits for a touch on it, and then sends every shape off at once: RollDown for those
 * without corners, GetStuck for the others. Both must end before the closing line is said and the
 * next unit begins.
 */
using Slide = Tovana.Common.Script.BaseFramework.Lecture.Scenes.Slide;

namespace Tovana.Contents.Math.MS408;

/// <summary>Shapes wait on a slide until the child opens the bar. What is round rolls down, and the others get stuck.</summary>
public sealed class MS408_SlideStage : StageBase
{
    private const float FadeSeconds = 0.8f, RollSeconds = 2.2f, FarthestAt = 885, Gap = 14, Ground = 6, Over = 26, Tilt = -13, SlipSeconds = 1.2f, StuckSeconds = 0.6f;
    private const int Before = 10;

    public Slide slide = null!;
    public MS408_SafetyBar safetyBar = null!;
    public List<MS408_UnitStage> unitStages = [];

    protected override bool RingsAtEnd => true;

    protected override async Task Run()
    {
        foreach (var unit in unitStages)
            await Play(unit);
        await CompleteStage(MS408_SoundKey.mo617_xylophone_2);
    }

    protected override void OnCreate()
    {
        // Only the first unit is in sight at the start; Play fades in each later one when its turn
        // comes.
        foreach (var shape in unitStages.Skip(1).SelectMany(static unit => unit.SlideShapes))
            shape.Node.IsSwitchedOn = false;
    }

    private async Task Play(MS408_UnitStage unit)
    {
        foreach (var shape in unit.SlideShapes)
            shape.Node.ExFadeActive(true, FadeSeconds);
        // The bar was opened in the round before, and has to be back before it can be touched
        // again.
        if (!safetyBar.Node.IsSwitchedOn)
            await safetyBar.Shut();
        // The second time the child knows what to do, and hears it only when it waits.
        if (unit == unitStages[0])
            TellAndAsk(unit.Opening, unit.Task, safetyBar.Node);
        await Touch(safetyBar.Node, unit.Task);
        await Task.WhenAll(safetyBar.Open(), Pause(SoundLoader.PlaySfxFromKey(MS408_SoundKey.mm625_whistle)));
        // Round shapes queue up from here to the left, in the order of SlideShapes. With two
        // circles 100 wide, the first stops at 835 and the second at 721, which leaves the gap of
        // 14 between them.
        var stop = FarthestAt;
        // The first one that has corners gets over the edge with one of them; the others come after it.
        var edge = unit.SlideShapes.Where(static shape => shape.Friend.Corners.Count > 0).Select(shape => slide.Look.Edge.X + Over - shape.Node.LocalPosition.X - shape.Area.Right).FirstOrDefault();
        foreach (var sound in unit.SlideShapes.Select(static shape => shape.Friend.Corners.Count == 0 ? MS408_SoundKey.Rolls : MS408_SoundKey.c0162_04_boing).Distinct())
            SoundLoader.PlaySfxFromKey(sound);
        await Task.WhenAll(unit.SlideShapes.Select(shape =>
        {
            // The goal is taken before stop moves on. WhenAll starts the shapes one by one, so
            // each reads the value its forerunner has left.
            var (width, goal) = (shape.Area.Width, stop - (shape.Area.Width / 2));
            var isRound = shape.Friend.Corners.Count == 0;
            if (isRound)
                stop -= width + Gap;
            return isRound ? RollDown(shape, goal) : GetStuck(shape, edge);
        }));
        SoundLoader.PlaySfxFromKey(MS408_SoundKey.mm412_03_complete_02);
        Burst(unit.SlideShapes[0].Node);
        await Say(unit.Ending);
        await Pause(SoundLoader.PlaySfxFromKey(MS408_SoundKey.d0262_04_smalldown));
        // The last unit stays in view for the end of the stage.
        if (unit == unitStages[^1])
            return;
        foreach (var shape in unit.SlideShapes)
            shape.Node.ExFadeActive(false, FadeSeconds);
    }

    private async Task RollDown(LivingShape circle, float stop)
    {
        var (look, radius) = (slide.Look, circle.Area.Height / 2);
        var way = Route.Bent(new(look.End, 0), new(look.Bend.Upper, 0), new(look.Bend.Lower, 0)).From(new(look.Edge, 0));
        // Its middle keeps its distance from the slide.
        var middle = Enumerable.Range(0, 25).Select(i => way.At(way.Length * i / 24)).Select(step => step.Place + (new Vector3(-step.Heading.Y, step.Heading.X, 0) * radius));
        // The path is that of the middle: 25 evenly spread points of the slide, each pushed out by
        // the radius at right angles to the heading, then level ground up to the stop. A heading
        // of (1, 0) pushes straight up.
        await circle.Node.Roll(radius, Route.Straight([.. middle, new(look.End.X + radius, radius + Ground, 0), new(stop, radius + Ground, 0)]), RollSeconds).Ease(Ease.InOutSine).Finished(Visit);
        // Rolling may end at any angle, so the face is set upright.
        circle.Node.TurnLocalTo(0, 0.3f);
        circle.Figure.SortingOrder += Before;
        circle.Figure.State.Set(0, "correct", loop: true);
    }

    /// <summary>It slips as far as the edge, and stops on its corners.</summary>
    private async Task GetStuck(LivingShape shape, float way)
    {
        // All move by the same way and keep their distances. The first ends 26 past the edge and
        // tilts; one behind it tilts only if its right side has passed the edge, too.
        await shape.Node.MoveBy(new(way, 0), SlipSeconds).Ease(Ease.InOutSine).Finished(Visit);
        if (shape.Node.LocalPosition.X + shape.Area.Right > slide.Look.Edge.X)
            shape.Node.TurnLocalTo(Tilt, StuckSeconds / 2);
        shape.Figure.State.Set(0, "wrong", loop: true);
        await Pause(StuckSeconds);
    }
}
