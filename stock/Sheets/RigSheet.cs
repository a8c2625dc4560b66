namespace Tovana.Stock;

/// <summary>One of each kind of figure that is made of a picture, in its animations.</summary>
internal static class RigSheet
{
    private const int Moments = 5;

    public static IReadOnlyList<(string Kind, SkeletonData Figure)> All { get; } =
    [
        ("prop", Rigs.Prop(Pictures.Get("teapot"))),
        ("vehicle", Rigs.Vehicle(Pictures.Get("automobile"))),
        ("animal", Rigs.Animal(Pictures.Get("snail"))),
        ("die", Rigs.Die()),
        ("candle", Things.CandleFigure),
        ("microphone", Things.MicrophoneFigure),
        ("record-button", Things.RecordButtonFigure),
        ("recording", Things.RecordingFigure),
        ("opener", Rigs.Opener(Things.Chest(), Things.Chest(isOpen: true))),
    ];

    public static Picture Draw(string[] words) => PictureSheet.Grid(
        [.. All.Where(rig => words.Length == 0 || words.Contains(rig.Kind)).SelectMany(static rig => rig.Figure.Animations.Select(movement => (rig.Kind, rig.Figure, Movement: movement))).SelectMany(
            static one => Enumerable.Range(0, Moments).Select(i => (one.Kind, one.Figure, one.Movement, Time: one.Movement.Length * (i + 0.5f) / Moments)))],
        static (p, moment, area) => CastSheet.Pose(p, moment.Figure, moment.Movement.Name, moment.Time, new(area.X + 20, area.Y, area.Width - 40, area.Height - 40)),
        static moment => $"{moment.Kind}: {moment.Movement.Name}",
        columns: Moments * 4,
        cell: 160);
}
