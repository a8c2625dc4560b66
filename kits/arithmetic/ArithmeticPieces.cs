namespace Tovana.Modules.Common.Trovik._7th.MathOperation;

/// <summary>Puts sums into a scene, each in one line.</summary>
public static class ArithmeticPieces
{
    /// <summary>A sum in a line, such as "12 + 5 = 17", held by its middle.</summary>
    /// <param name="splitsAnswer">Whether each digit of the answer is found by itself.</param>
    public static TrovikNumberFormula SumLine(this Node parent, string sum, Vector2 at, float size = 1, bool splitsAnswer = false, int order = 100, bool stands = true)
    {
        var formula = TrovikNumberFormula.Make(parent, sum, at, splitsAnswer, order);
        formula.Node.LocalScale = new(size);
        if (stands)
            formula.Board.OnPosts();
        return formula;
    }

    /// <summary>The same sum with its numbers below each other: ones below ones, tens below tens.</summary>
    /// <param name="isEmpty">Whether its terms are still to be brought.</param>
    public static ColumnFormula SumColumn(this Node parent, string sum, Vector2 at, float size = 1, bool isEmpty = false, int order = 100)
    {
        var column = ColumnFormula.Make(parent, sum, at, isEmpty, order);
        column.Node.LocalScale = new(size);
        return column;
    }

    /// <summary>The terms of a sum as cards to carry, with the signs between them.</summary>
    public static (IReadOnlyList<TrovikNumberDragBox> Cards, IReadOnlyList<Node> Signs) SumCards(this Node parent, string sum, Vector2 at, float size = 1, int order = 110)
    {
        const float SignRoom = 100, SignHeight = 104;
        var parts = sum.Split(' ').TakeWhile(static part => part != "=").ToArray();
        var widths = parts.Select(static part => char.IsAsciiDigit(part[0]) ? NumberBox.WidthOf(part) : SignRoom).ToArray();
        var row = new Node("cards", parent) { LocalPosition = new(at, 0), LocalScale = new(size) };
        var (cards, signs, x) = (new List<TrovikNumberDragBox>(), new List<Node>(), -widths.Sum() / 2);
        for (var i = 0; i < parts.Length; x += widths[i++])
            if (char.IsAsciiDigit(parts[i][0]))
                cards.Add(TrovikNumberDragBox.Make(row, parts[i], new(x + (widths[i] / 2), 0), order));
            else
                signs.Add(row.Sign(parts[i], new(x + (widths[i] / 2), 0), SignHeight, order));
        return (cards, signs);
    }

    /// <summary>A box of things to count for each term, and below them the one where they come together.</summary>
    /// <param name="isLoose">Whether tens lie there as ten single ones.</param>
    public static TrovikVisualFormula SumThings(this Node parent, CounterLook look, IReadOnlyList<int> terms, int answer, Vector2 at, bool isLoose = false, int order = 50) =>
        TrovikVisualFormula.Make(parent, look, terms, answer, at, isLoose, order);

    /// <summary>A box with as many things as a number says.</summary>
    public static TrovikVisualQuestionBox SomeThings(this Node parent, CounterLook look, int number, Vector2 at, int order = 50) =>
        TrovikVisualQuestionBox.Make(parent, look, number, at, isLoose: false, order);

    /// <summary>Two numbers of things on trays with ten places, so that one sees what is missing to ten.</summary>
    /// <param name="cell">How far the things lie apart.</param>
    /// <param name="isStacked">Whether the second tray lies below the first, and not beside it.</param>
    public static TenTrays TenTrays(this Node parent, (int Count, Picture Thing) first, (int Count, Picture Thing) second, Vector2 at, Color color, float cell = 76, bool isStacked = false, int order = 50) =>
        Visual.TenTrays.Add(parent, first, second, at, color, cell, isStacked, order);

    /// <summary>A plus or a minus of this height.</summary>
    public static Node Sign(this Node parent, string sign, Vector2 at, float height, int order, Color? color = null) =>
        parent.Picture(Things.Numeral(sign == "-" ? "\u2212" : sign, color ?? Colors.Purple), at, height, order).Node;
}
