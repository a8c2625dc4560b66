/*
 * Draws a ring for each finger slot, made once at the start and then moved and switched by the
 * slot's focus each frame.
 */
namespace Tovana.SchoolDebug.Pieces;

/// <summary>Shows where each finger rests on the screen.</summary>
public sealed class FingerMarks : Component
{
    private const float Size = 220;
    private const int Order = 500;

    /// <summary>
    /// The radius is 96; half the stroke adds 9, and 105 still fits into the picture's 110.
    /// </summary>
    private static readonly Picture s_ring = Picture.Draw("finger mark", Size, Size, static p => p.Stroke(Shape.Circle((Size / 2) - 14), Colors.Orange, 18));

    private Node[] _marks = [];

    protected override void OnStart() => _marks = [.. Enumerable.Range(0, PabboPlay.Slots).Select(_ => Node.Picture(s_ring, default, order: Order).Node)];

    protected override void OnUpdate()
    {
        foreach (var (finger, mark) in _marks.Index())
        {
            var focus = PabboPlay.GetFocus(finger)!.Value;
            mark.IsSwitchedOn = focus.IsDown;
            mark.Position = new(focus.Position, 0);
        }
    }
}
