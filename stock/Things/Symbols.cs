/*
 * Draws one symbol per call, choosing its shapes by a switch and leaving position and size to the
 * painter it is given. Coordinates are centred on zero with y upwards, and the shapes stay within
 * 50 units of it. A value without a case of its own ends in the default, so a new symbol appears
 * as the menu's three bars until it gets one.
 */
namespace Tovana.Stock;

/// <summary>Draws the symbols of buttons in a square of 100 units: thick and round, so that they are seen at a glance.</summary>
internal static class Symbols
{
    private const float Line = 15;

    public static void Draw(Painter p, Symbol symbol, Color color)
    {
        switch (symbol)
        {
            case Symbol.Left or Symbol.Right or Symbol.Up or Symbol.Down:
                // One arrow to the right serves all four directions, turned anticlockwise in
                // degrees; what remains for the last arm is Down, at 270.
                var turn = symbol switch { Symbol.Right => 0, Symbol.Up => 90, Symbol.Left => 180, _ => 270 };
                p.At(Craft.Turned(0, 0, turn), p =>
                {
                    p.Stroke(Shape.Draw(static o => o.Move(-30, 0).Line(30, 0)), color, Line);
                    p.Stroke(Shape.Draw(static o => o.Move(4, 27).Line(31, 0).Line(4, -27)), color, Line);
                });
                break;
            case Symbol.Play:
                p.Board(color, 7, new(-17, 25), new(26, 0), new(-17, -25));
                break;
            case Symbol.Pause:
                p.Fill(Craft.Box(-16, 0, 18, 60, 8).Add(Craft.Box(16, 0, 18, 60, 8)), color);
                break;
            case Symbol.Stop:
                p.Fill(Craft.Box(0, 0, 54, 54, 12), color);
                break;
            case Symbol.Again:
                // The arc starts at 50 degrees and sweeps 275, leaving 85 open on the right. The
                // arrowhead below sits at its starting end, so both must be changed together.
                p.Stroke(Shape.Draw(static o => o.Arc(new(-27, -27, 54, 54), 50, 275)), color, Line - 2);
                p.Board(color, 5, new(8, 6), new(36, 8), new(30, 34));
                break;
            case Symbol.Check:
                p.Stroke(Shape.Draw(static o => o.Move(-29, 0).Line(-9, -22).Line(29, 24)), color, Line + 2);
                break;
            case Symbol.Close:
                // The second Move begins a new line, so the two strokes cross without being joined
                // at their ends.
                p.Stroke(Shape.Draw(static o => o.Move(-22, 22).Line(22, -22).Move(-22, -22).Line(22, 22)), color, Line);
                break;
            case Symbol.Ring:
                p.Stroke(Shape.Circle(27), color, Line);
                break;
            case Symbol.Plus:
                p.Stroke(Shape.Draw(static o => o.Move(-28, 0).Line(28, 0).Move(0, -28).Line(0, 28)), color, Line);
                break;
            case Symbol.Minus:
                p.Stroke(Shape.Draw(static o => o.Move(-28, 0).Line(28, 0)), color, Line);
                break;
            case Symbol.Home:
                p.Board(color, 6, new(0, 32), new(-34, 2), new(34, 2));
                // The door is cut out, so the button shows through. The cut reaches to -35, past
                // the wall's edge at -33, and leaves no strip below.
                p.Fill(Craft.Box(0, -13, 48, 40, 8).Cut(Craft.Box(0, -22, 15, 26, 5)), color);
                break;
            case Symbol.Sound:
                p.Board(color, 5, new(-34, 10), new(-20, 10), new(-3, 25), new(-3, -25), new(-20, -10), new(-34, -10));
                // Starting at -48 and sweeping 96 keeps both waves even above and below the
                // middle.
                p.Stroke(Shape.Draw(static o => o.Arc(new(-15, -15, 30, 30), -48, 96)), color, 8);
                p.Stroke(Shape.Draw(static o => o.Arc(new(-32, -32, 64, 64), -48, 96)), color, 8);
                break;
            case Symbol.Eraser:
                p.At(Craft.Turned(0, 2, 40), p =>
                {
                    p.Fill(Craft.Box(0, 0, 74, 38, 9), color);
                    p.Fill(Craft.Box(-12, 0, 6, 38), Color.Black.WithAlpha(0.25f));
                });
                // Drawn outside the turned part, so the line under the eraser stays level.
                p.Stroke(Shape.Draw(static o => o.Move(-14, -36).Line(34, -36)), color, 8);
                break;
            case Symbol.Hint:
                // Bulb and neck overlap and are filled as one shape; the base below starts 2 units
                // lower, which leaves a thin gap.
                p.Fill(Shape.Circle(new(0, 8), 27).Add(Craft.Box(0, -20, 24, 20, 4)), color);
                p.Fill(Craft.Box(0, -36, 24, 8, 4), color);
                break;
            default:
                // The bars lie at -21, 0 and 21 and are 12 high, so 9 units stay free between
                // them.
                for (var i = -1; i <= 1; i++)
                    p.Fill(Craft.Box(0, i * 21, 60, 12, 6), color);
                break;
        }
    }
}
