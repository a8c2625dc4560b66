namespace Tovana.Contents.Exp.E0661;

/// <summary>An animal behind a coral. As soon as it is found it comes out, and is ticked off.</summary>
public sealed class E0661QuizItem : Component
{
    private const int InFront = 40;
    private const float TickSize = 62, FadeSeconds = 0.5f;

    public SkeletonRenderer figure = null!;

    /// <summary>Its picture among those who have to be found.</summary>
    public Node card = null!;

    /// <summary>The key of what is said about it.</summary>
    public string remark = "";

    public void Clear()
    {
        figure.SortingOrder = InFront;
        Node.ExFadeTo(0, 0);
        Node.ExFadeTo(1, FadeSeconds);
        figure.State.PlayOnce("clear");
        card.Picture(Things.Button(Symbol.Check, Colors.Green, TickSize), new(44, -44), TickSize, order: 55).Node.PopUp(FadeSeconds);
    }
}
