namespace Tovana.Contents.Math.MS404;

/// <summary>A card with a thing on one side, and its shape on the other.</summary>
public sealed class MS404_ClickItem : Component
{
    private const float HalfTurnSeconds = 0.27f;

    public Form form;

    /// <summary>What turns over, and its two sides.</summary>
    public Node card = null!, thing = null!, shape = null!;

    /// <summary>Whether its shape has been seen.</summary>
    public bool clickEventOn;

    public void TurnOver()
    {
        clickEventOn = true;
        card.ScaleTo(new Vector3(0, 1, 1), HalfTurnSeconds).OnComplete(() =>
        {
            (thing.IsSwitchedOn, shape.IsSwitchedOn) = (false, true);
            card.ScaleTo(1, HalfTurnSeconds);
        });
    }
}
