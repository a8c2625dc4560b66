namespace Tovana.Contents.Math.MO441;

/// <summary>The child finds pairs of cards that make four.</summary>
public sealed class MO441_Stage : WishStage
{
    protected override bool ClapsFirst => true;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var card in cards)
            card.OnClick += (_, _) => card.Node.PunchScale(-0.2f, 0.5f, swings: 1);
    }
}
