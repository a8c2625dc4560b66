namespace Tovana.Modules.Common.Trovik._7th.MathOperation.Visual;

/// <summary>A sum as things to count: a box for each term, and below them the one where all come together.</summary>
public sealed class TrovikVisualFormula : Component
{
    private const float Gap = 70, Below = 330, ShelfDepth = 34;

    public IReadOnlyList<TrovikVisualQuestionBox> Questions { get; private set; } = [];

    public TrovikVisualAnswerBox Answer { get; private set; } = null!;

    internal static TrovikVisualFormula Make(Node parent, CounterLook look, IReadOnlyList<int> terms, int answer, Vector2 at, bool isLoose, int order)
    {
        var formula = new Node("things to count", parent) { LocalPosition = new(at, 0) }.Add<TrovikVisualFormula>();
        var widths = terms.Select(term => look.SizeOfBox(term).X).ToArray();
        var x = -(widths.Sum() + (Gap * (terms.Count - 1))) / 2;
        var boxes = new List<TrovikVisualQuestionBox>();
        for (var i = 0; i < terms.Count; x += widths[i++] + Gap)
            boxes.Add(TrovikVisualQuestionBox.Make(formula.Node, look, terms[i], new(x + (widths[i] / 2), 0), isLoose, order));
        formula.Questions = boxes;
        // They stand on a shelf, since the box where all come together is below them. Its posts are seen beside that box.
        var shelf = Things.Shelf(widths.Sum() + (Gap * terms.Count), isOnWall: false);
        formula.Node.Picture(shelf, new(0, -(look.SizeOfBox(1).Y / 2) - ShelfDepth), order: order - 3).OnPosts(side: 0.47f);
        formula.Answer = TrovikVisualAnswerBox.Make(formula.Node, look, answer, new(0, -Below), order);
        return formula;
    }
}
