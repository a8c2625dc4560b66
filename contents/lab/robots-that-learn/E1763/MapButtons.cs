namespace Tovana.Contents.Exp.E1763;

/// <summary>What is pressed on the map and on its sheets.</summary>
internal static class MapButtons
{
    public const float Size = 170;

    private static readonly Picture s_ground = Picture.Draw("button of the search", Size, Size, static p =>
    {
        p.Solid(Shape.Circle((Size / 2) - 4), Colors.Yellow, 10);
        p.Fill(Shape.Circle(66), Color.Rgb(0xA9DDF2));
    });

    /// <summary>It comes when its time has come.</summary>
    /// <param name="caption">What is written below it, if anything.</param>
    public static Node Add(Node parent, Picture icon, Vector2 at, int order, string caption = "")
    {
        var button = parent.Picture(icon.On(s_ground, new(94)), at, order: order).Node;
        button.Area(new(Size));
        if (caption.Length > 0)
            button.Words(Game.Current.Locales.Text(caption), new(0, (-Size / 2) - 22), 34, Colors.Ink, order);
        button.IsSwitchedOn = false;
        return button;
    }

    public static void Come(this Node button)
    {
        if (button.IsSwitchedOn)
            return;
        button.IsSwitchedOn = true;
        button.PopUp();
    }
}
