namespace Tovana.Modules.PairCards;

/// <summary>A card with a number, and with as many things.</summary>
public class PairCard : ClickableObject
{
    private const float Raised = 1.05f;

    protected const float Seconds = 0.2f;

    public int cardVal;

    /// <summary>As many things as its number says.</summary>
    public Node[] things = [];

    /// <summary>The light around a card that is picked.</summary>
    public Node cardSelectedImage = null!;

    /// <summary>Whether the child has picked it, or it has found its partner.</summary>
    public bool IsPicked { get; private set; }

    public void Select() => Show(true);

    public void Deselect() => Show(false);

    /// <summary>Lies in the shade as long as it can't be chosen.</summary>
    public virtual void Shade(bool isShaded) => Node.Shade(isShaded);

    protected override void OnCreate() => cardSelectedImage.IsSwitchedOn = false;

    /// <summary>Shows more than the light that it is picked.</summary>
    protected virtual void Raise(bool isPicked) => Node.ScaleTo(isPicked ? Raised : 1, Seconds);

    private void Show(bool isPicked)
    {
        IsPicked = isPicked;
        cardSelectedImage.IsSwitchedOn = isPicked;
        Raise(isPicked);
    }
}
