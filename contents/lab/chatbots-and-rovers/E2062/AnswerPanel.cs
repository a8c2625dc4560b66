namespace Tovana.Contents.Exp.E2062;

/// <summary>A picture that opens the answers for one moment, and these answers. The one that was chosen is bright, the others are pale.</summary>
public sealed class AnswerPanel : Component
{
    private static readonly Color s_pale = Color.White.WithAlpha(0.55f);

    /// <summary>Lies over the picture until its turn comes.</summary>
    public Node cover = null!;

    /// <summary>Shows that an answer is chosen.</summary>
    public Node mark = null!;

    /// <summary>The keys of the question for the child, and of each answer.</summary>
    public string prompt = "";
    public IReadOnlyList<string> lines = [];
    public Node[] cards = [];

    /// <summary>Which answer was chosen, counted from 0; -1 as long as there is none.</summary>
    public int Chosen { get; private set; } = -1;

    public bool IsShown
    {
        set
        {
            foreach (var card in cards)
            {
                card.IsSwitchedOn = value;
                if (value && Chosen < 0)
                    card.PopUp();
            }
        }
    }

    public bool IsChosen(Node card) => Chosen >= 0 && cards[Chosen] == card;

    /// <summary>Answers the key of what the robot says then.</summary>
    public string Choose(Node card)
    {
        Chosen = Array.IndexOf(cards, card);
        mark.IsSwitchedOn = true;
        foreach (var other in cards)
            other.Get<SpriteRenderer>()!.Color = other == card ? Color.White : s_pale;
        return lines[Chosen];
    }

    protected override void OnCreate() => IsShown = mark.IsSwitchedOn = false;
}
