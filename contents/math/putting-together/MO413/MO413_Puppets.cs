/*
 * Draws the puppets, the front of the booth and the tickets from simple shapes. All coordinates
 * count from the middle of the picture, and what is drawn later covers what came before, so the
 * order of the calls is part of the look. The sizes are shared with MO413Scene, which places the
 * pictures and sets the areas for touching by them.
 */
namespace Tovana.Contents.Math.MO413;

/// <summary>What is drawn for the theatre.</summary>
internal static class MO413_Puppets
{
    /// <summary>
    /// The sizes follow from the shapes: a puppet's hands end at 47 + 16 = 63, half of 126, and its
    /// head and hem at 100 and -100, just within 204.
    /// </summary>
    public const float Width = 126, Height = 204, BoothHeight = 250, TicketWidth = 240;

    /// <summary>A head on a little felt dress, open below for a finger.</summary>
    public static Picture Puppet(string head, Color felt) => Picture.Draw($"puppet {head}", Width, Height, p =>
    {
        // The hands come before the dress, so that it covers their inner part.
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Circle(new(side * 47, -28), 16), felt.Darker(0.12f));
        p.Fill(Shape.Draw(static o => o.Move(-34, 12).Line(-48, -100).Line(48, -100).Line(34, 12).Close()), felt);
        p.Fill(Shape.Box(new(-48, -100, 96, 16), 5), felt.Lighter(0.45f));
        foreach (var y in new[] { -42, -66 })
            p.Fill(Shape.Circle(new(0, y), 6), Color.White);
        // The head comes last and reaches from -20 to 100, so it hides the collar at 12 but
        // neither of the buttons at -42 and -66.
        p.Draw(Pictures.Get(head), Rect.Around(new(0, 40), new(120)));
    });

    /// <summary>The front of the booth, behind which the hands are, with a shelf for puppets and tickets.</summary>
    public static Picture Booth(Color color) => Picture.Draw($"booth {color}", 2400, BoothHeight, p =>
    {
        p.Fill(Shape.Box(new(-1200, -125, 2400, 235)), color);
        // Stripes of 60 at every 120 leave equal gaps; the last begins at 1080.
        for (var x = -1200; x < 1200; x += 120)
            p.Fill(Shape.Box(new(x, -125, 60, 235)), color.Darker(0.08f));
        p.Fill(Shape.Box(new(-560, -116, 1120, 200), 34), color.Darker(0.3f));
        // Smaller than the box before it by 8 at the sides and below and by 4 above, which leaves
        // a darker frame.
        p.Fill(Shape.Box(new(-552, -108, 1104, 188), 28), color.Lighter(0.72f));
        // The board runs from 92 to 125, the top of the picture, and covers the edge of the cloth,
        // which ends at 110.
        p.Solid(Shape.Box(new(-1200, 92, 2400, 33)), Colors.Wood, 10);
    });

    public static Picture Ticket(int number) => Picture.Draw($"ticket {number}", TicketWidth + 10, 160, p =>
    {
        // Circles around the middle of both short edges cut half-round notches, 20 deep. The frame
        // drawn below begins 34 from the edge and so stays clear of them.
        var paper = Shape.Box(new(-TicketWidth / 2, -72, TicketWidth, 144), 18).Cut(Shape.Circle(new(-TicketWidth / 2, 0), 20)).Cut(Shape.Circle(new(TicketWidth / 2, 0), 20));
        p.Solid(paper, Color.Rgb(0xFFD166), 8);
        p.Stroke(Shape.Box(new((-TicketWidth / 2) + 34, -54, TicketWidth - 68, 112), 12), Color.Rgb(0xE0932F), 5);
        p.Text($"{number}", Rect.Around(new(0, 2), new(130, 120)), new TextStyle { Font = Fonts.Letters, Size = 120, Color = Colors.Ink, Align = new(0.5f) });
    });
}
