namespace Tovana.Contents.Exp.E0861;

/// <summary>The pages of the ticket machine.</summary>
public enum ScreenStep
{
    Start,
    Age,
    Positon,
    Color,
}
