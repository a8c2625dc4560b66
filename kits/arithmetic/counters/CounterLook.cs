namespace Tovana.Modules.Common.Trovik._7th.MathOperation.Visual;

/// <summary>What is counted beside a sum: pearls in shells, coins in bags.</summary>
/// <param name="One">A single one.</param>
/// <param name="Pack">The colour of the tray in which ten lie.</param>
/// <param name="Box">Draws what holds those of a term, for the room that they need.</param>
/// <param name="AnswerBox">Draws what all come into.</param>
/// <param name="Cell">How far they lie apart.</param>
/// <param name="Fill">How much of that they are wide.</param>
public sealed record CounterLook(Picture One, Color Pack, Func<Vector2, Picture> Box, Func<Vector2, Picture> AnswerBox, float Cell = 78, float Fill = 0.86f)
{
    public const int Ten = 10, Five = 5;

    private const float Between = 0.35f, Padding = 30;

    public Picture Tens => Things.PackOfTen(One, Pack, Cell);

    /// <summary>How large a picture of one is.</summary>
    public float Size => Cell * Fill;

    /// <summary>Where a single one lies: each block has two rows of five.</summary>
    public Vector2 PlaceOfOne(int block, int index) => new((block * (Five + Between) * Cell) + ((index % Five) * Cell), (0.5f - (index / Five)) * Cell);

    /// <summary>Where a pack lies.</summary>
    public Vector2 PlaceOfTen(int block) => new((block * (Five + Between) * Cell) + (2 * Cell), 0);

    /// <summary>The room for a number, as seen from the middle of its first one.</summary>
    public Rect Room(int number)
    {
        var (tens, ones) = System.Math.DivRem(number, Ten);
        var columns = (tens * (Five + Between)) + System.Math.Min(ones, Five) - (ones == 0 ? Between : 0);
        return new(-Cell / 2, -Cell, columns * Cell, 2 * Cell);
    }

    /// <summary>The same with the rim of the box.</summary>
    public Vector2 SizeOfBox(int number) => Room(number).Size + new Vector2(2 * Padding);
}
