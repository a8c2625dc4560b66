/*
 * Paints a plain shape as a thick piece with a darker lower edge. Fill stacks darkened copies
 * upwards and lays the face on top, all of them painted by Draw. Draw takes the outline from Of,
 * in units, and scales it so that two units become one size.
 */
namespace Tovana.Stock;

/// <summary>The outlines of plain shapes, each about two units large around the origin.</summary>
internal static class Forms
{
    private const float Rounding = 0.12f, Thickness = 0.07f;
    private const int Layers = 6;

    public static void Fill(Painter p, Form form, float size, Color color)
    {
        // Offsets run from 0 to five sixths of the thickness, which closes the gap below the face.
        // These copies come first, or they would cover it.
        for (var layer = 0; layer < Layers; layer++)
            p.At(0, size * Thickness * layer / Layers, p => Draw(p, form, size, color.Darker(0.17f)));
        p.At(0, size * Thickness, p => Draw(p, form, size, color));
    }

    /// <summary>Corners are rounded by an edge of the same colour.</summary>
    private static void Draw(Painter p, Form form, float size, Color color)
    {
        var shape = Of(form).Transform(Matrix3x2.CreateScale(size / 2));
        p.Fill(shape, color);
        if (form is not (Form.Circle or Form.Oval))
            p.Stroke(shape, color, size * Rounding);
    }

    /// <summary>
    /// Cornered outlines leave room for the stroke in Draw, which is 0.24 units wide: a square of
    /// 1.52 grows to about 1.76, close to the circle's 1.8. The last arm is the arrow, and also
    /// catches a form without an arm of its own.
    /// </summary>
    private static Shape Of(Form form) => form switch
    {
        Form.Circle => Shape.Circle(0.9f),
        Form.Triangle => Shape.Polygon(new(0, 0.78f), new(-0.88f, -0.74f), new(0.88f, -0.74f)),
        Form.Square => Craft.Box(0, 0, 1.52f, 1.52f),
        Form.Rectangle => Craft.Box(0, 0, 1.76f, 1.06f),
        Form.Oval => Shape.Ellipse(new(-0.92f, -0.64f, 1.84f, 1.28f)),
        Form.Diamond => Shape.Polygon(new(0, 0.86f), new(-0.66f, 0), new(0, -0.86f), new(0.66f, 0)),
        Form.Pentagon => Shape.Regular(5, 0.86f),
        Form.Hexagon => Shape.Regular(6, 0.86f),
        Form.Star => Shape.Star(5, 0.9f, 0.45f).Move(0, -0.05f),
        Form.Heart => Shape.Draw(static o => o.Move(0, -0.8f).Curve(-0.5f, -0.42f, -0.86f, -0.1f, -0.86f, 0.28f).Curve(-0.86f, 0.82f, -0.2f, 0.92f, 0, 0.42f).Curve(0.2f, 0.92f, 0.86f, 0.82f, 0.86f, 0.28f).Curve(0.86f, -0.1f, 0.5f, -0.42f, 0, -0.8f).Close()),
        Form.HalfCircle => Shape.Pie(new(0, -0.42f), 0.88f, 0, 180),
        Form.Moon => Shape.Circle(0.86f).Cut(Shape.Circle(new(0.42f, 0.16f), 0.7f)),
        Form.Cross => Craft.Box(0, 0, 1.64f, 0.56f).Add(Craft.Box(0, 0, 0.56f, 1.64f)),
        _ => Shape.Polygon(new(0.86f, 0), new(0.1f, 0.74f), new(0.1f, 0.3f), new(-0.84f, 0.3f), new(-0.84f, -0.3f), new(0.1f, -0.3f), new(0.1f, -0.74f)),
    };
}
