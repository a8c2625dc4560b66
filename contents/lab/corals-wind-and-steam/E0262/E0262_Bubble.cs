namespace Tovana.Contents.Exp.E0262;

/// <summary>Something that a phone or a watch knows. One sees it on the screen; when the bubble beside that pops, the puppy tells what it is.</summary>
/// <param name="Button">The bubble.</param>
/// <param name="Screen">What is on the screen meanwhile.</param>
/// <param name="Task">The key of what asks for the bubble.</param>
/// <param name="Tales">What the puppy tells of it.</param>
public sealed record E0262_Bubble(FilmButton Button, Node Screen, string Task, params IReadOnlyList<string> Tales)
{
    private const float Size = 290;

    /// <summary>Puts the bubble beside the device.</summary>
    public static E0262_Bubble Add(Node stage, Picture sign, Vector2 at, Node screen, string task, params IReadOnlyList<string> tales)
    {
        screen.IsSwitchedOn = false;
        return new(FilmButton.Add(stage, sign.On(s_soap, new(150)), at, Size, E0262_SoundKey.BubbleTouch, order: 40), screen, task, tales);
    }

    private static readonly Picture s_soap = Picture.Draw("bubble with a sign", Size, Size, static p =>
    {
        p.Fill(Shape.Circle((Size / 2) - 6), Color.Rgb(0xDDF4FF).WithAlpha(0.88f));
        p.Stroke(Shape.Circle((Size / 2) - 8), Color.White, 10);
        p.Stroke(Shape.Circle((Size / 2) - 18), Color.Rgb(0x7CCBF0).WithAlpha(0.7f), 6);
        p.Fill(Shape.Ellipse(Rect.Around(new(-62, 82), new(64, 34))), Color.White);
    });
}
